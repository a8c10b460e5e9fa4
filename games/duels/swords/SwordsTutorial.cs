/*
 * Draws the game's card and its three tutorial steps with the same art as the game: taking a
 * sword, throwing it at a jug, and two swords breaking each other. Every scene places its swords
 * through the one helper at the end.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class SwordsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Trail(14, -26, -26, 32, 18, Palette.Sun);
            Sword(k, 16, -16, 74, Giocatore.ROSSO, 36, Mood.Angry);
            k.Tap(-32, 18, 42);
        },
        k =>
        {
            k.Figure(24, 0, 66, () => k.Jug(Palette.Blue, Mood.Shocked));
            Sword(k, -38, 6, 72, Giocatore.ROSSO, 80, Mood.Angry);
        },
        k =>
        {
            k.Burst(0, -12, 26, Palette.Sun);
            // With isWhole false only the hilts are drawn.
            Sword(k, -36, 6, 66, Giocatore.ROSSO, 60, Mood.Shocked, false);
            Sword(k, 36, 6, 66, Giocatore.BLU, -60, Mood.Shocked, false);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(58, -2, 90, () => k.Jug(Palette.Blue, Mood.Shocked));
        k.Trail(-10, -10, -80, 30, 26, Palette.Sun);
        Sword(k, -24, -4, 122, Giocatore.ROSSO, 66, Mood.Angry);
    }

    private static void Sword(ArtKit k, float x, float y, float size, Giocatore side, float turn, Mood mood, bool isWhole = true) => k.Figure(x, y, size, () =>
    {
        k.At(0, 0, 100, () =>
        {
            if (isWhole) k.DrawBlade();
            k.Hilt(side.ToColor());
        }, turn);
        (float sin, float cos) = MathF.SinCos(turn * MathF.PI / 180);
        // The eyes are drawn outside the turned part, so they stay upright. Their place, 18 below
        // the middle, is turned by hand: at 90 degrees it becomes (-18, 0).
        k.Eyes(-18 * sin, 18 * cos, 17, mood, turn > 0 ? .6f : -.6f, 0, side.ToColor());
    }, spins: true);
}
