/*
 * Holds five drawing actions, each painting one picture of the explanation onto the ArtKit it is
 * given. Nothing is drawn when the list is built; a caller runs a step to draw it. Within a step
 * later calls lie over earlier ones, so pockets and lines come before the pieces that cover them.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>The game in five pictures.</summary>
internal static class CarromTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Well(SkiaSharp.SKRect.Create(-60, 2, 120, 26), Palette.Plum.Alpha(.55f), 13);
            k.Figure(-6, 15, 34, () => CarromArt.DrawStriker(k, Giocatore.ROSSO));
            k.Arrow(18, 15, 42, 15);
            k.Tap(-4, 18, 44);
        },
        k =>
        {
            k.Stroke(Shape.Svg("M-14 2 L28 -16"), Palette.White.Alpha(.9f), 4);
            // Starts at the same point as the stroke above and runs nearly the opposite way; the
            // striker drawn at (-14, 2) hides the join.
            k.Stroke(Shape.Svg("M-14 2 L-52 18"), Palette.Red, 9);
            k.Figure(42, -22, 34, () => CarromArt.DrawPuck(k, PuckType.RED_PUCK));
            k.Figure(-14, 2, 42, () => CarromArt.DrawStriker(k, Giocatore.ROSSO));
            k.Tap(-50, 20, 44);
        },
        k =>
        {
            DrawPocket(k, 40, -14);
            k.Trail(12, -3, -50, 20, 26, Palette.Red, .7f);
            k.Figure(10, -2, 42, () => CarromArt.DrawPuck(k, PuckType.RED_PUCK));
        },
        k =>
        {
            DrawPocket(k, 0, -10);
            k.Figure(-26, 16, 40, () => CarromArt.DrawPuck(k, PuckType.RED_PUCK));
            k.Figure(12, -8, 44, () => CarromArt.DrawPuck(k, PuckType.QUEEN_PUCK));
            k.Figure(12, -24, 26, k.Crown);
        },
        k =>
        {
            DrawPocket(k, 0, 0);
            k.Figure(0, 0, 40, () => CarromArt.DrawStriker(k, Giocatore.ROSSO));
            k.Icon(Glyph.Close, 34, -22, 30, Palette.Red);
        },
    ];

    private static void DrawPocket(ArtKit k, float x, float y)
    {
        // The smaller circle drawn on top leaves a rim 33 - 29 = 4 wide.
        k.Fill(Shape.Circle(x, y, 33), Palette.Brown.Shade(.25f));
        k.Fill(Shape.Circle(x, y, 29), Palette.Ink);
    }
}
