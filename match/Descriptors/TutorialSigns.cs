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
        k.Figure(x + size * .3f, y + size * .42f, size, () =>
        {
            foreach (int finger in new[] { 0, 1, 2 }) k.Body(Shape.Limb(15, 2 + finger * 13, 14, 2 + finger * 13, 4 + finger * 3), Palette.White, 3);
            k.Body(Shape.Limb(15, -26, 14, -14, 24), Palette.White, 3);
            k.Body(Shape.Box(12, 26, 46, 36, 15), Palette.White, 4);
            k.Body(Shape.Limb(16, -10, 16, -10, -34), Palette.White, 3);
        }, turn: -18);
    }

    /// <summary>A thick arrow from one place to another.</summary>
    public static void Arrow(this ArtKit k, float fromX, float fromY, float toX, float toY, SKColor? color = null, float width = 9)
    {
        float length = MathF.Sqrt((toX - fromX) * (toX - fromX) + (toY - fromY) * (toY - fromY)), w = width / 2, head = width * 1.5f;
        SKPath arrow = Shape.Poly(1.2f, 0, -w, length - head, -w, length - head, -w * 2.2f, length, 0, length - head, w * 2.2f, length - head, w, 0, w)
            .Turn(MathF.Atan2(toY - fromY, toX - fromX) * 180 / MathF.PI).Move(fromX, fromY);
        k.Figure(0, 0, 100, () => k.Body(arrow, color ?? Palette.Sun, 2));
    }
}
