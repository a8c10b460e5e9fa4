/*
 * Draws the header card and three steps with the same shapes as the game itself, so that a change
 * in StarRaceArt shows here too.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Astronavi;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class StarRaceTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-44, 16, 56, () => k.Saucer(Giocatore.ROSSO, turn: 50, lookX: 1));
            k.Figure(-8, -30, 36, k.LaughingStar);
            k.Steer(24, 10);
        },
        k =>
        {
            k.Figure(-42, 0, 76, () => k.Rock());
            k.Figure(38, 0, 62, () => k.Saucer(Giocatore.ROSSO, Mood.Dizzy, 110));
        },
        k =>
        {
            k.Fill(Shape.Box(84, 0, 4, 120, 0).Plus(Shape.Box(-84, 0, 4, 120, 0)), Palette.Sun.Alpha(.7f));
            // The same saucer twice with the same turn, each close to its bar at x 84 or -84. Keep
            // the two alike, so that they read as one ship at both edges.
            k.Figure(76, 0, 58, () => k.Saucer(Giocatore.BLU, turn: 90, lookX: 1));
            k.Figure(-76, 0, 58, () => k.Saucer(Giocatore.BLU, turn: 90, lookX: 1));
            k.Arrow(-34, 0, 34, 0);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-56, 4, 104, () => k.Saucer(Giocatore.ROSSO, Mood.Joy, 50));
        k.Figure(56, 8, 104, () => k.Saucer(Giocatore.BLU, Mood.Shocked, -50, -1, -.6f));
        // Comes last, for it overlaps both saucers: they end at x -4 and 4, and the star spans -29
        // to 33.
        k.Figure(2, -20, 62, k.LaughingStar, 8);
    }
}
