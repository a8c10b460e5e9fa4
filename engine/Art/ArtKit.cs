using SkiaSharp;

namespace Doravix.Engine;

/// <summary>
/// Draws in the house style on a canvas. Everything that plays gets an ink contour (<see cref="Figure"/>); everything it stands on does not.
/// </summary>
/// <param name="unit">Units of the logical screen in one unit of the canvas: contours keep a readable width on small pieces.</param>
public sealed partial class ArtKit(SKCanvas canvas, float unit = 1)
{
    private float unit = unit;
    private bool turning;

    // Set during the pass that draws a figure's contour.
    private SKColor? inking;
    private float inkWidth;

    public SKCanvas Canvas => canvas;

    /// <summary>
    /// Places a drawing made in a box of 100 units, and wraps all of it in one ink contour, heavier at the bottom, and one soft shadow.
    /// The drawing runs once for each layer, so it must give the same picture every time.
    /// With <paramref name="spins"/> the contour is even and there is no shadow, so that the sprite may turn; give such a sprite a
    /// <see cref="Shadow"/> of its own.
    /// </summary>
    /// <param name="reach">How far from its middle the drawing goes. What lies further out has no contour.</param>
    public void Figure(
        float x, float y, float size, Action draw, float turn = 0, float line = 3.6f, bool spins = false, SKColor? contour = null, bool flip = false, float reach = 90)
    {
        float pixels = unit * size / 100;
        line = Math.Clamp(line, 2.6f / pixels, MathF.Max(8 / pixels, 2.6f));
        At(x, y, size, () =>
        {
            var before = (turning, inking, inkWidth);
            (turning, inking, inkWidth) = (spins, contour ?? Palette.Ink, canvas.TotalMatrix.MapRadius(line));
            using (var shade = new SKPaint { ImageFilter = spins ? null : SKImageFilter.CreateDropShadow(0, 5, 2.2f, 2.2f, Palette.Ink.Alpha(.32f)) })
            {
                canvas.SaveLayer(new SKRect(-reach, -reach, reach, reach), shade);
                Pass(0);
                if (!spins) Pass(line * .75f);
                canvas.Restore();
            }
            inking = null;
            Pass(0);
            (turning, inking, inkWidth) = before;
        });

        void Pass(float lower)
        {
            canvas.Save();
            canvas.Translate(0, lower);
            if (flip) canvas.Scale(-1, 1);
            canvas.RotateDegrees(flip ? -turn : turn);
            draw();
            canvas.Restore();
        }
    }

    /// <summary>Moves to a place and makes <paramref name="size"/> pixels out of 100 units, for effects and parts without a contour.</summary>
    public void At(float x, float y, float size, Action draw, float turn = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(size / 100);
        float before = unit;
        unit *= size / 100;
        draw();
        unit = before;
        canvas.Restore();
    }

    /// <summary>Everything drawn inside is turned to face the player at the top edge.</summary>
    public void Opposite(float x, float y, Action draw)
    {
        canvas.Save();
        canvas.RotateDegrees(180, x, y);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws only within the path.</summary>
    public void Inside(SKPath path, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        draw();
        canvas.Restore();
    }

    /// <summary>The main primitive: a moulded piece, lit from above, with a shaded underside, a lit rim and a thin line in its own dark.</summary>
    public void Body(SKPath path, SKColor color, float depth = -1, float gloss = 0, float line = 1.6f)
    {
        SKRect box = path.TightBounds;
        if (depth < 0) depth = MathF.Min(MathF.Min(box.Width, box.Height) * .13f, 6);
        if (line > 0) Stroke(path, color.Shade(.62f), line * 2);
        if (Inked(path, color)) return;
        FillDown(path, box, color.Tint(.16f), color, color.Shade(.1f));
        Inside(path, () =>
        {
            if (turning) Stroke(path, color.Shade(.28f), depth * 1.3f);
            else
            {
                Outside(path, -depth, color.Shade(.3f).Alpha(.85f));
                Outside(path, MathF.Min(depth * .34f, 1.7f), color.Tint(.62f).Alpha(.8f));
            }
            if (gloss > 0) Shine(box.MidX - box.Width * .2f, box.Top + box.Height * .23f, box.Width * .15f, box.Height * .085f, -24, gloss);
        });
    }

    /// <summary>A flat marking on a body: bellies, spots, stripes, windows.</summary>
    public void Fill(SKPath path, SKColor color)
    {
        if (Inked(path, color)) return;
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawPath(path, paint);
    }

    public void Stroke(SKPath path, SKColor color, float width)
    {
        if (Inked(path, color, width)) return;
        using SKPaint pen = Pen(color, width);
        canvas.DrawPath(path, pen);
    }

    /// <summary>A glossy ball with light bounced back from the floor.</summary>
    public void Ball(float x, float y, float r, SKColor color, float gloss = .85f)
    {
        SKPath ball = Shape.Circle(x, y, r);
        if (Inked(ball, color)) return;
        Stroke(ball, color.Shade(.62f), r * .06f);
        using (var paint = new SKPaint { IsAntialias = true })
        {
            paint.Shader = SKShader.CreateRadialGradient(
                new(x - r * .15f, y - r * .35f), r * 1.4f, [color.Tint(.38f), color, color.Shade(.36f)], [0, .5f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPath(ball, paint);
        }
        Inside(ball, () => Stroke(Shape.Circle(x, y - r * .1f, r * .98f), color.Tint(.5f).Alpha(.35f), r * .09f));
        Shine(x - r * .32f, y - r * .48f, r * .3f, r * .17f, -28, gloss);
        Fill(Shape.Circle(x - r * .66f, y - r * .12f, r * .07f), Palette.White.Alpha(gloss * .8f));
    }

    /// <summary>The soft shadow of a thing that floats at some distance over the ground.</summary>
    public void Shadow(SKPath path, float distance, float strength = .3f)
    {
        if (inking is not null) return;
        using var paint = new SKPaint { IsAntialias = true, Color = Palette.Ink.Alpha(strength) };
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, distance * .5f);
        canvas.DrawPath(path.Move(0, distance), paint);
    }

    /// <summary>While a figure's contour is being inked, every path only leaves its own shape, grown by the contour's width.</summary>
    private bool Inked(SKPath path, SKColor color, float stroke = 0)
    {
        if (inking is not { } ink) return false;
        if (color.Alpha < 128) return true;
        using SKPaint pen = Pen(ink, stroke + 2 * inkWidth / canvas.TotalMatrix.MapRadius(1));
        canvas.DrawPath(path, pen);
        if (stroke > 0) return true;
        pen.Style = SKPaintStyle.Fill;
        canvas.DrawPath(path, pen);
        return true;
    }

    private void Shine(float x, float y, float rx, float ry, float turn, float strength) =>
        Fill(Shape.Oval(x, y, rx, ry).Turn(turn, x, y), Palette.White.Alpha(strength));

    /// <summary>Fills what a copy of the path, moved down, leaves uncovered: the lit or shaded rim of a piece. Use it inside the path.</summary>
    private void Outside(SKPath path, float down, SKColor color)
    {
        using SKPath rest = path.Move(0, down);
        rest.FillType = rest.FillType == SKPathFillType.EvenOdd ? SKPathFillType.InverseEvenOdd : SKPathFillType.InverseWinding;
        Fill(rest, color);
    }

    /// <summary>Fills a path with colours from the top of a box to its bottom.</summary>
    private void FillDown(SKPath path, SKRect box, params SKColor[] colors)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), colors, SKShaderTileMode.Clamp);
        canvas.DrawPath(path, paint);
    }

    private static SKPaint Pen(SKColor color, float width) => new()
    {
        IsAntialias = true,
        Color = color,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };
}
