/*
 * Explains the game in three drawings: take the paddle, shoot the puck into the goal, and collect
 * enough goals. Each step is a function that draws when it is called, using the mallets and puck
 * of the game.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>The game in three pictures.</summary>
internal static class AirHockeyTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Trail(14, 0, -62, 22, 50, Palette.Red, .5f);
            k.Figure(14, 0, 72, () => k.Mallet(Palette.Red, Mood.Cheeky, .8f, -.3f));
            k.Tap(20, 10, 44);
        },
        k =>
        {
            k.Figure(38, -36, 100, () =>
            {
                k.Body(Shape.Box(0, 0, 76, 20, 9), Palette.Blue, 2);
                k.Fill(Shape.Box(0, 0, 64, 10, 5), Palette.Ink);
            });
            k.Trail(-14, 2, -50, 24, 26, Palette.Orange, .8f);
            k.Figure(-56, 22, 56, () => k.Mallet(Palette.Red, Mood.Cheeky, .8f, -.6f));
            k.Figure(-14, 2, 30, () => k.Puck());
            k.Arrow(4, -8, 32, -24);
            k.Figure(60, 14, 56, () => k.Mallet(Palette.Blue, Mood.Shocked, -.8f, -.6f));
        },
        k =>
        {
            k.Figure(0, -8, 84, () => k.Mallet(Palette.Red, Mood.Joy));
            // Centres the row for any number of goals. With 7, the pucks stand 21 units apart,
            // from (0 - 3) * 21 = -63 to 63.
            for (int i = 0; i < AirHockeyTemplate.GoalsToWin; i++) k.Figure((i - (AirHockeyTemplate.GoalsToWin - 1) / 2f) * 21, 38, 21, () => k.Puck());
        },
    ];
}
