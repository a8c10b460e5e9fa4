/*
 * Paints light and motion for impacts and moving things. Burst lays a Glow first and stacks four
 * filled stars on it, while Glow and Trail paint straight on the canvas with their own gradients.
 */
using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    public void Glow(float x, float y, float r, SKColor color, float strength = .8f)
    {
        // While inking is set no glow is drawn, so a Burst is then made of its stars alone.
        if (inking is not null) return;
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(
                new(x, y), r, [color.Alpha(strength), color.Alpha(strength * .35f), color.Alpha(0)], [0, .45f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, r, paint);
    }

    /// <summary>The flash of an impact: a spiked star in layers that grow lighter towards the middle.</summary>
    public void Burst(float x, float y, float r, SKColor color, int spikes = 12, float turn = 8)
    {
        // Widest first: each smaller layer covers the middle of the last and leaves a ring of it.
        Glow(x, y, r * 1.7f, color, .5f);
        Layer(1, Palette.Ink);
        Layer(.9f, color);
        Layer(.62f, color.Tint(.6f));
        Layer(.38f, Palette.White);

        void Layer(float size, SKColor c) => Fill(Shape.Star(0, 0, r * size, .6f, spikes, r * .03f).Turn(turn).Move(x, y), c);
    }

    /// <summary>A fading tail from a thing's place back to where it came from.</summary>
    public void Trail(float x, float y, float fromX, float fromY, float width, SKColor color, float strength = .7f)
    {
        float length = MathF.Sqrt((fromX - x) * (fromX - x) + (fromY - y) * (fromY - y)), w = width / 2;
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(length, 0), [color.Alpha(strength), color.Alpha(0)], SKShaderTileMode.Clamp),
        };
        // From here the x axis points back along the tail, so path and gradient can both be drawn
        // level.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(MathF.Atan2(fromY - y, fromX - x) * 180 / MathF.PI);
        // Invariant formatting keeps decimal commas out of the path data. The arc rounds the head.
        string tail = FormattableString.Invariant($"M0 {-w} L{length} {-w * .1f} L{length} {w * .1f} L0 {w} A{w} {w} 0 0 1 0 {-w}Z");
        canvas.DrawPath(Shape.Svg(tail), paint);
        canvas.Restore();
    }
}
