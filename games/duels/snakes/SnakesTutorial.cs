/*
 * Draws the game's card and its three steps with the very beads and heads that the game uses.
 * Header and Steps only place snakes, arrows and bursts; the local Snake turns a list of places
 * into a body with its head.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class SnakesTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Snake(k, Giocatore.ROSSO, 30, 60, Mood.Happy, (-28, -16), (-48, 0), (-66, 12), (-88, 16));
            k.Steer(22, 8);
        },
        k =>
        {
            // One joint before the arrow and three after it: the snake has grown.
            Snake(k, Giocatore.ROSSO, 30, 90, Mood.Happy, (-60, -4), (-86, -4));
            Snake(k, Giocatore.ROSSO, 30, 90, Mood.Happy, (96, -4), (74, -4), (50, -4), (26, -4));
            k.Arrow(-40, 30, 40, 30);
        },
        k =>
        {
            Snake(k, Giocatore.BLU, 30, 0, Mood.Joy, (30, -34), (32, -10), (30, 14), (34, 38));
            Snake(k, Giocatore.ROSSO, 30, 90, Mood.Dizzy, (4, 0), (-20, 4), (-44, -2), (-66, 4));
            k.Burst(17, -8, 9, Palette.Sun);
        },
    ];

    public static void Header(ArtKit k)
    {
        Snake(k, Giocatore.BLU, 46, -78, Mood.Happy, (20, -20), (52, -12), (80, 8), (92, 38));
        Snake(k, Giocatore.ROSSO, 52, 62, Mood.Happy, (-24, 8), (-50, 32), (-80, 26), (-92, -6));
    }

    /// <param name="places">Of the head and all joints.</param>
    private static void Snake(ArtKit k, Giocatore side, float size, float turn, Mood mood, params (float X, float Y)[] places)
    {
        // Goes from the tail to the neck so that each joint overlaps the one behind it, and the
        // head comes last. Odd joints are plain, so the one next to the head looks like the game's
        // neck.
        for (int i = places.Length - 1; i > 0; i--) k.Figure(places[i].X, places[i].Y, size, () => k.SnakeJoint(side, i % 2 == 1));
        // 1.3 is also the game's ratio of head to joint, 1.95 / 1.5. The tongue is out only in a
        // happy mood.
        k.Figure(places[0].X, places[0].Y, size * 1.3f, () => k.SnakeHead(side, mood, mood == Mood.Happy), turn);
    }
}
