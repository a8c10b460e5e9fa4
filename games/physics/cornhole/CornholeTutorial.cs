/*
 * Holds the help pictures as a list of drawing functions, one for each step and in the order of
 * the list: swinging a bag, the hole, the board, and knocking a rival's bag away. Each paints on
 * the ArtKit that it is given.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>The game in four pictures.</summary>
internal static class CornholeTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Arrow(6, 12, 6, -44);
            k.Figure(-24, 16, 56, () => CornholeArt.DrawBag(k, Giocatore.ROSSO, Mood.Sleepy));
            k.Tap(-14, 26, 44);
        },
        k =>
        {
            CornholeArt.DrawMouth(k, 0, -8, 72);
            k.Figure(2, -10, 40, () => CornholeArt.DrawBag(k, Giocatore.ROSSO, Mood.Shocked));
            // The 3 here and the 1 in the next picture are typed by hand, so they have to follow
            // HolePoints and BoardPoints in CornholeTemplate.
            k.Figure(54, 18, 30, () => k.Badge(0, 0, 48, Palette.Sun, text: "3"));
        },
        k =>
        {
            k.Figure(-8, 4, 96, () => k.Body(Shape.Box(0, 0, 92, 66, 8), Palette.Tan));
            k.Figure(-12, 2, 50, () => CornholeArt.DrawBag(k, Giocatore.ROSSO, Mood.Sleepy));
            k.Figure(54, 18, 30, () => k.Badge(0, 0, 48, Palette.Sun, text: "1"));
        },
        k =>
        {
            k.Figure(-34, 4, 84, () => k.Body(Shape.Box(0, 0, 92, 74, 8), Palette.Tan));
            k.Trail(-14, 2, -60, 10, 24, Palette.Red, .6f);
            k.Figure(-10, 0, 46, () => CornholeArt.DrawBag(k, Giocatore.ROSSO, Mood.Shocked));
            k.Figure(42, -6, 46, () => CornholeArt.DrawBag(k, Giocatore.BLU, Mood.Dizzy), 24);
        },
    ];
}
