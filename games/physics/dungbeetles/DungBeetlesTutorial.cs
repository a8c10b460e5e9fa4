/*
 * Draws the header and the steps with the same beetle and ball art, so a change to that art shows
 * here too. Steps holds callbacks in the order of play: steer, let the ball grow, push it home.
 * Each draws only when it is handed an ArtKit.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>The game's card, and the game in three pictures.</summary>
internal static class DungBeetlesTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // Turned by 180 degrees to face the ball, which lies at the larger Y.
            k.Figure(-34, -6, 62, () => DungBeetlesArt.DrawBeetle(k, Giocatore.ROSSO), 180);
            k.Figure(-34, 36, 40, () => DungBeetlesArt.DrawBall(k));
            k.Figure(36, 6, 62, () =>
            {
                k.Body(Shape.Circle(0, 0, 46), Palette.Clay.Shade(.3f), 4);
                k.Body(Shape.Circle(0, 16, 26), Palette.Red, 6);
            });
            k.Tap(42, 20, 34);
        },
        k =>
        {
            k.Figure(-44, 2, 30, () => DungBeetlesArt.DrawBall(k));
            k.Arrow(-24, 2, -4, 2);
            // The same ball at 80 instead of 30: the size alone tells that rolling makes it grow.
            k.Figure(36, 2, 80, () => DungBeetlesArt.DrawBall(k));
        },
        k =>
        {
            k.Fill(Shape.Box(0, 40, 200, 44, 0), Palette.Clay.Mix(Palette.Red, .5f));
            // Odd negative numbers leave -1, not 0, so the colours alternate across the middle
            // too.
            for (int i = -3; i <= 3; i++) k.Fill(Shape.Oval(i * 26, 19, 12, 7), i % 2 == 0 ? Palette.Red : Palette.Cream);
            k.Figure(0, -30, 56, () => DungBeetlesArt.DrawBeetle(k, Giocatore.ROSSO), 180);
            k.Figure(0, 12, 46, () => DungBeetlesArt.DrawBall(k));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-48, 12, 92, () => DungBeetlesArt.DrawBeetle(k, Giocatore.ROSSO), 38);
        k.Figure(48, 12, 92, () => DungBeetlesArt.DrawBeetle(k, Giocatore.BLU), -38);
        k.Figure(0, -24, 56, () => DungBeetlesArt.DrawBall(k));
    }
}
