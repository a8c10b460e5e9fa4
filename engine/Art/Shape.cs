using SkiaSharp;

namespace Doravix.Engine;

/// <summary>
/// Paths to hand to the kit. Centre them on 0,0 in a box of 100 units and let <see cref="ArtKit.Figure"/> place and size them.
/// Points are given as x, y, x, y ...
/// </summary>
public static class Shape
{
    private const string HeartData =
        "M0 .95 C-.35 .7 -1.05 .2 -1.05 -.35 C-1.05 -.75 -.78 -.95 -.5 -.95 C-.25 -.95 -.08 -.8 0 -.62 " +
        "C.08 -.8 .25 -.95 .5 -.95 C.78 -.95 1.05 -.75 1.05 -.35 C1.05 .2 .35 .7 0 .95Z";

    public static SKPath Circle(float x, float y, float r) => Oval(x, y, r, r);
    public static SKPath Oval(float x, float y, float rx, float ry) => Build(b => b.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry)));
    public static SKPath Ring(float x, float y, float r, float hole) => Circle(x, y, r).Minus(Circle(x, y, hole));
    public static SKPath Box(float x, float y, float w, float h, float r) => Box(SKRect.Create(x - w / 2, y - h / 2, w, h), r);
    public static SKPath Box(SKRect box, float r) => Build(b => b.AddRoundRect(box, r, r));
    public static SKPath Heart(float x, float y, float r) => Svg(HeartData).Scale(r).Move(x, y);
    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data) ?? throw new ArgumentException($"'{data}' is no path.");
    public static SKPath Svg(PathText data) => Svg(data.Take());

    /// <summary>A polygon with rounded corners.</summary>
    public static SKPath Poly(float corner, params float[] xy) => Build(b =>
    {
        SKPoint[] p = Points(xy);
        b.MoveTo((p[^1].X + p[0].X) / 2, (p[^1].Y + p[0].Y) / 2);
        for (int i = 0; i < p.Length; i++) b.ArcTo(p[i], p[(i + 1) % p.Length], corner);
        b.Close();
    });

    /// <summary>A soft closed outline through the given points.</summary>
    public static SKPath Blob(params float[] xy) => Build(b =>
    {
        SKPoint[] p = Points(xy);
        int n = p.Length;
        b.MoveTo(p[0]);
        for (int i = 0; i < n; i++)
        {
            SKPoint before = p[(i + n - 1) % n], start = p[i], end = p[(i + 1) % n], after = p[(i + 2) % n];
            b.CubicTo(
                start.X + (end.X - before.X) / 6, start.Y + (end.Y - before.Y) / 6,
                end.X - (after.X - start.X) / 6, end.Y - (after.Y - start.Y) / 6,
                end.X, end.Y);
        }
        b.Close();
    });

    /// <summary>A blob mirrored left to right: give only its right half, from top to bottom, beginning and ending on x = 0.</summary>
    public static SKPath Twin(params float[] xy)
    {
        var all = new List<float>(xy);
        for (int i = xy.Length - 4; i >= 2; i -= 2) all.AddRange([-xy[i], xy[i + 1]]);
        return Blob([.. all]);
    }

    /// <summary>A round-ended stroke of the given width, bent softly through the points: arms, legs, tails, ropes, smiles.</summary>
    public static SKPath Limb(float width, params float[] xy)
    {
        SKPoint[] p = Points(xy);
        using SKPath line = Build(b =>
        {
            b.MoveTo(p[0]);
            if (p.Length == 2) b.LineTo(p[1]);
            for (int i = 1; i < p.Length - 1; i++)
            {
                SKPoint end = i == p.Length - 2 ? p[^1] : new((p[i].X + p[i + 1].X) / 2, (p[i].Y + p[i + 1].Y) / 2);
                b.QuadTo(p[i], end);
            }
        });
        return line.Thick(width);
    }

    /// <param name="inner">How far in the notches lie, as a part of the radius.</param>
    public static SKPath Star(float x, float y, float r, float inner = .52f, int points = 5, float? corner = null)
    {
        var xy = new float[points * 4];
        for (int i = 0; i < points * 2; i++)
        {
            float angle = MathF.PI * i / points, distance = i % 2 == 0 ? r : r * inner;
            (xy[i * 2], xy[i * 2 + 1]) = (x + MathF.Sin(angle) * distance, y - MathF.Cos(angle) * distance);
        }
        return Poly(corner ?? r * .09f, xy);
    }

    /// <summary>The outline of a line drawn with a round pen.</summary>
    public static SKPath Thick(this SKPath line, float width)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        return pen.GetFillPath(line)!.Simplify()!;
    }

    public static SKPath Move(this SKPath p, float x, float y) => p.Apply(SKMatrix.CreateTranslation(x, y));
    public static SKPath Scale(this SKPath p, float x, float? y = null) => p.Apply(SKMatrix.CreateScale(x, y ?? x));
    public static SKPath Turn(this SKPath p, float degrees, float x = 0, float y = 0) => p.Apply(SKMatrix.CreateRotationDegrees(degrees, x, y));
    public static SKPath Mirror(this SKPath p) => p.Scale(-1, 1);
    public static SKPath Plus(this SKPath a, SKPath b) => a.Op(b, SKPathOp.Union)!;
    public static SKPath Minus(this SKPath a, SKPath b) => a.Op(b, SKPathOp.Difference)!;
    public static SKPath Within(this SKPath a, SKPath b) => a.Op(b, SKPathOp.Intersect)!;

    private static SKPath Apply(this SKPath p, SKMatrix m)
    {
        var moved = new SKPath();
        p.Transform(m, moved);
        return moved;
    }

    private static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var b = new SKPathBuilder();
        draw(b);
        return b.Detach();
    }

    private static SKPoint[] Points(float[] xy)
    {
        var points = new SKPoint[xy.Length / 2];
        for (int i = 0; i < points.Length; i++) points[i] = new(xy[i * 2], xy[i * 2 + 1]);
        return points;
    }
}
