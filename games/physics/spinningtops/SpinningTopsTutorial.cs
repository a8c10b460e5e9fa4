/*
 * Draws the header card and the three tutorial steps with the ArtKit it is given. The tops come
 * from SpinningTopsArt.DrawTop, and their moods tell who is winning.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>The game's card, and the game in three pictures.</summary>
internal static class SpinningTopsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Trail(-34, -8, -58, 36, 34, Palette.Red, .6f);
            k.Figure(-34, -8, 58, () => SpinningTopsArt.DrawTop(k, Giocatore.ROSSO, Mood.Angry));
            k.Figure(36, 4, 62, () =>
            {
                k.Body(Shape.Circle(0, 0, 46), Palette.Plum.Shade(.4f), 4);
                // The knob is off the middle by (10, -14), right and towards negative y, as the
                // top moves along its trail.
                k.Body(Shape.Circle(10, -14, 26), Palette.Red, 6);
            });
            k.Tap(44, 0, 34);
        },
        k =>
        {
            // The burst sits about midway between the two tops: (-30 + 38) / 2 = 4.
            k.Burst(4, 2, 26, Palette.Sun, 12);
            k.Figure(-30, 6, 62, () => SpinningTopsArt.DrawTop(k, Giocatore.ROSSO, Mood.Angry), -12);
            k.Figure(38, -4, 62, () => SpinningTopsArt.DrawTop(k, Giocatore.BLU, Mood.Shocked), 16);
        },
        k =>
        {
            // The rim reaches 84 from (-60, 20). Red is about 29 away and still inside; blue, at
            // about 112, is out.
            k.Stroke(Shape.Circle(-60, 20, 84), Palette.Steel.Tint(.4f), 9);
            k.Figure(-34, 8, 60, () => SpinningTopsArt.DrawTop(k, Giocatore.ROSSO, Mood.Joy));
            k.Figure(48, -8, 44, () => SpinningTopsArt.DrawTop(k, Giocatore.BLU, Mood.Dizzy), 30);
            k.Arrow(34, 26, 56, 38);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Burst(0, -8, 40, Palette.Sun, 13);
        k.Figure(-44, 2, 100, () => SpinningTopsArt.DrawTop(k, Giocatore.ROSSO, Mood.Angry), 12);
        k.Figure(44, 2, 100, () => SpinningTopsArt.DrawTop(k, Giocatore.BLU, Mood.Shocked), -12);
    }
}
