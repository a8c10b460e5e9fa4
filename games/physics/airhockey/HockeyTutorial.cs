/*
 * Draws the help pictures of air hockey as a list of actions, each of which paints one picture
 * into the ArtKit it is given; nothing is painted before such an action is called.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>The game in three pictures.</summary>
internal static class HockeyTutorial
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
            k.Trail(8, -14, -40, 16, 26, Palette.Orange, .8f);
            k.Figure(-48, 18, 66, () => k.Mallet(Palette.Red, Mood.Cheeky, .8f, -.6f));
            k.Figure(8, -14, 32, () => k.Puck());
            k.Arrow(28, -22, 62, -36);
            k.Figure(58, 20, 58, () => k.Mallet(Palette.Blue, Mood.Shocked, -.8f, -.6f));
        },
        k =>
        {
            k.Figure(0, -8, 84, () => k.Mallet(Palette.Red, Mood.Joy));
            // One puck for each goal that wins, 21 apart and centred on x = 0: five of them would
            // stand at -42, -21, 0, 21 and 42.
            for (int i = 0; i < HockeyTemplate.GoalsToWin; i++) k.Figure((i - (HockeyTemplate.GoalsToWin - 1) / 2f) * 21, 38, 21, () => k.Puck());
        },
    ];
}
