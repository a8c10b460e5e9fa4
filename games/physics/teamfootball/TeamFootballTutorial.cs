/*
 * Draws the football game's card and its three tutorial pictures. Steps holds one drawing routine
 * per picture, in the order of the list, and nothing is painted until a routine is called with an
 * ArtKit. Both Steps and Header take their players and egg from TeamFootballArt, so a change there
 * shows in the card and the tutorial alike.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>The game's card, and the game in three pictures.</summary>
internal static class TeamFootballTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The same offsets give parallel arrows: the player at (-50, -14) gets one from (-34,
            // -10) to (-20, -20).
            foreach ((float x, float y) in ((float, float)[])[(-50, -14), (-20, -24), (-28, 16)])
            {
                k.Figure(x, y, 42, () => TeamFootballArt.DrawPlayer(k, Giocatore.ROSSO));
                k.Arrow(x + 16, y + 4, x + 30, y - 6, Palette.Sun, 6);
            }
            k.Figure(40, 6, 62, () =>
            {
                k.Body(Shape.Circle(0, 0, 46), Palette.Felt.Shade(.3f), 4);
                k.Body(Shape.Circle(14, -10, 26), Palette.Red, 6);
            });
            k.Tap(48, 8, 34);
        },
        k =>
        {
            k.Trail(20, -16, -30, 18, 30, Palette.Sun, .8f);
            k.Figure(-44, 16, 66, () => TeamFootballArt.DrawPlayer(k, Giocatore.ROSSO, Mood.Joy));
            k.Figure(18, -14, 40, () => TeamFootballArt.DrawEgg(k));
            k.Figure(50, 10, 54, () => TeamFootballArt.DrawPlayer(k, Giocatore.BLU, Mood.Shocked));
        },
        k =>
        {
            k.Title("60", -36, 14, 46, Palette.Sun);
            k.Figure(28, 2, 84, () => TeamFootballArt.DrawHatchling(k, Palette.Red));
        },
    ];

    public static void Header(ArtKit k)
    {
        // Painted from back to front: the pair of size 66, the pair of 92 that overlaps it, and
        // the egg last so that no player covers it.
        k.Figure(-62, -16, 66, () => TeamFootballArt.DrawPlayer(k, Giocatore.ROSSO, Mood.Cheeky), -6);
        k.Figure(62, -16, 66, () => TeamFootballArt.DrawPlayer(k, Giocatore.BLU, Mood.Happy), 6);
        k.Figure(-34, 10, 92, () => TeamFootballArt.DrawPlayer(k, Giocatore.ROSSO, Mood.Angry), 10);
        k.Figure(34, 10, 92, () => TeamFootballArt.DrawPlayer(k, Giocatore.BLU, Mood.Angry), -10);
        k.Figure(0, -14, 44, () => TeamFootballArt.DrawEgg(k));
    }
}
