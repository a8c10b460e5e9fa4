/*
 * Draws the game's pictures on an art kit: a header card with a tower and a soldier for each side,
 * and a list of steps, each a callback that paints one scene when it is called. Soldiers in the
 * header and in the steps come from one helper, which nests body, helmet and ladle in a single
 * figure so that they move and scale together. Within a picture later calls paint over earlier
 * ones, so the order of the lines is also the order of depth.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class CastlesTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Fill(Shape.Ring(6, -28, 22, 18), Palette.Red);
            // The angle here tilts the whole cannon, which draws itself upright.
            k.Figure(-14, 18, 56, () => k.CannonFromAbove(Palette.Red), 12);
            k.Trail(5, -26, -8, -4, 14, Palette.Sun);
            k.Figure(6, -28, 20, () => k.Ball(0, 0, 46, Palette.Coal));
            k.Tap(42, 22, 40);
        },
        k =>
        {
            Soldier(k, -40, -12, 44, Giocatore.BLU, Mood.Shocked, 1);
            k.Burst(6, 0, 26, Palette.Sun);
            k.Figure(44, -16, 44, () => CastlesArt.Wear(k, Giocatore.BLU, 0), 40);
            k.Figure(36, 26, 44, () => CastlesArt.Wear(k, Giocatore.BLU, 1), -30);
        },
        k =>
        {
            k.Figure(-34, 6, 74, () => k.Tower(Giocatore.ROSSO, true, Mood.Shocked));
            Soldier(k, 22, 10, 56, Giocatore.BLU, Mood.Angry, 2);
            k.Burst(-4, -6, 13, Palette.Sun);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-49, -6, 78, () => k.Tower(Giocatore.ROSSO, true, Mood.Angry));
        k.Figure(49, -8, 78, () => k.Tower(Giocatore.BLU, false, Mood.Shocked));
        Soldier(k, 27, 12, 64, Giocatore.BLU, Mood.Shocked, 1);
        Soldier(k, -21, 12, 70, Giocatore.ROSSO, Mood.Angry, 0);
    }

    private static void Soldier(ArtKit k, float x, float y, float size, Giocatore side, Mood mood, int helmet) => k.Figure(x, y, size, () =>
    {
        k.Soldier(side, mood);
        CastlesArt.Wear(k, side, helmet);
        k.At(32, 20, 100, k.DrawLadle, 20);
    });
}
