using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>What the pictures that explain a game point with. Sizes are units of the stage, which is 100 high.</summary>
public static class TutorialSigns
{
    /// <summary>A hand that taps a place.</summary>
    public static void Tap(this ArtKit k, float x, float y, float size = 40)
    {
        for (int ring = 1; ring <= 2; ring++) k.Stroke(Shape.Circle(x, y, size * .2f * ring), Palette.Sun.Alpha(1.1f - ring * .35f), size * .06f);
        Hand(k, x, y, size);
    }

    /// <summary>A stick that a finger holds and pulls.</summary>
    /// <param name="way">Where it is pulled, in degrees clockwise from the right.</param>
    public static void Steer(this ArtKit k, float x, float y, float size = 56, float way = -35)
    {
        (float sin, float cos) = MathF.SinCos(way * MathF.PI / 180);
        float radius = size * .5f;
        (float knobX, float knobY) = (x + cos * radius * .75f, y + sin * radius * .75f);
        k.Fill(Shape.Circle(x, y, radius), Palette.Ink.Alpha(.3f));
        k.Stroke(Shape.Circle(x, y, radius), Palette.White.Alpha(.85f), size * .05f);
        k.Arrow(x, y, x + cos * radius * 1.7f, y + sin * radius * 1.7f, width: size * .12f);
        k.Figure(knobX, knobY, size * .5f, () => k.Body(Shape.Circle(0, 0, 46), Palette.Red, 8));
        Hand(k, knobX, knobY, size * .7f);
    }

    /// <summary>A thick arrow from one place to another.</summary>
    public static void Arrow(this ArtKit k, float fromX, float fromY, float toX, float toY, SKColor? color = null, float width = 9)
    {
        float length = MathF.Sqrt((toX - fromX) * (toX - fromX) + (toY - fromY) * (toY - fromY)), w = width / 2, head = width * 1.5f;
        SKPath arrow = Shape.Poly(1.2f, 0, -w, length - head, -w, length - head, -w * 2.2f, length, 0, length - head, w * 2.2f, length - head, w, 0, w)
            .Turn(MathF.Atan2(toY - fromY, toX - fromX) * 180 / MathF.PI).Move(fromX, fromY);
        k.Figure(0, 0, 100, () => k.Body(arrow, color ?? Palette.Sun, 2));
    }

    private static void Hand(ArtKit k, float x, float y, float size) =>
        k.Figure(x + size * .3f, y + size * .42f, size, () =>
        {
            foreach (int finger in new[] { 0, 1, 2 }) k.Body(Shape.Limb(15, 2 + finger * 13, 14, 2 + finger * 13, 4 + finger * 3), Palette.White, 3);
            k.Body(Shape.Limb(15, -26, 14, -14, 24), Palette.White, 3);
            k.Body(Shape.Box(12, 26, 46, 36, 15), Palette.White, 4);
            k.Body(Shape.Limb(16, -10, 16, -10, -34), Palette.White, 3);
        }, turn: -18);
}
