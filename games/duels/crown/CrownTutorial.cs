/*
 * Draws the game's card and its explaining steps straight onto an ArtKit, with the same runner,
 * crown, can and mower shapes that the game shows. CrownGame hands both to the engine.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class CrownTutorial
{
    /// <summary>
    /// The order tells the story: steer with the crown on, knock the wearer to take it, then what
    /// else is in the garden.
    /// </summary>
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-42, 12, 64, () => k.Runner(Outfit.Pyjamas, Palette.Red, .7f, Mood.Joy), 30);
            k.Figure(-32, -28, 40, () => k.Crown(), 12);
            k.Steer(24, 10);
        },
        k =>
        {
            k.Figure(-38, 10, 62, () => k.Runner(Outfit.Pyjamas, Palette.Blue, .7f, Mood.Angry), 80);
            k.Figure(42, 10, 62, () => k.Runner(Outfit.Pyjamas, Palette.Red, 0, Mood.Dizzy), 110);
            k.Burst(4, 12, 15, Palette.Sun);
            k.Figure(4, -30, 38, () => k.Crown(), 40);
        },
        k =>
        {
            k.Figure(-46, 2, 56, k.DrawCan);
            k.Figure(28, 0, 74, k.DrawMower, -70);
        },
    ];

    /// <summary>
    /// Red chases angrily while blue, with the crown above its head, runs off happily.
    /// </summary>
    public static void Header(ArtKit k)
    {
        k.Figure(-44, 8, 92, () => k.Runner(Outfit.Pyjamas, Palette.Red, .8f, Mood.Angry), 52);
        k.Figure(46, 10, 92, () => k.Runner(Outfit.Pyjamas, Palette.Blue, -.8f, Mood.Happy), 32);
        k.Figure(40, -28, 58, () => k.Crown(), 16);
    }
}
