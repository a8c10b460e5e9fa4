using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    /// <summary>The ground of a screen: one colour, a tone-on-tone pattern, more light in the middle than at the rim.</summary>
    public void Ground(SKRect area, SKColor color, Pattern pattern = Pattern.Plain, float scale = 120, float strength = .22f)
    {
        canvas.Save();
        canvas.ClipRect(area);
        Fill(Shape.Box(area, 0), color);
        SKColor mark = color.Tint(strength);
        float far = MathF.Max(area.Width, area.Height);
        if (pattern == Pattern.Rays)
            for (int i = 0; i < 16; i++) Fill(Shape.Poly(0, 0, 0, far * .1f, -far, -far * .1f, -far).Turn(i * 22.5f).Move(area.MidX, area.MidY), mark);
        else if (pattern == Pattern.Stripes)
            for (float d = -area.Height; d < area.Width; d += scale) Fill(Shape.Poly(0, 0, 0, scale / 2, 0, scale / 2 + area.Height, area.Height, area.Height, area.Height).Move(area.Left + d, area.Top), mark);
        else if (pattern != Pattern.Plain)
            for (int row = 0; row * scale * .5f < area.Height + scale; row++)
                for (int col = 0; col * scale < area.Width + scale * 2; col++)
                {
                    float x = area.Left + (col + row % 2 * .5f - .25f) * scale, y = area.Top + row * scale * .5f;
                    if (pattern == Pattern.Dots) Fill(Shape.Circle(x, y, scale * .11f), mark);
                    else if (pattern == Pattern.Checks) Fill(Shape.Box(x, y, scale * .5f, scale * .5f, 0), mark);
                    else if (pattern == Pattern.Waves) { if (row % 2 == 0) Stroke(Shape.Svg("M-.5 0 Q-.25 -.28 0 0 T.5 0").Scale(scale).Move(x, y), mark, scale * .07f); }
                    else if ((row * 7 + col * 3) % 4 is var kind) // the four shapes that stand for the collection: ring, cross, square, triangle
                        Stroke((kind switch { 0 => Shape.Circle(0, 0, .11f), 1 => Shape.Svg("M-.09 -.09 L.09 .09 M.09 -.09 L-.09 .09"), 2 => Shape.Box(0, 0, .19f, .19f, .02f), _ => Shape.Poly(0, 0, -.12f, .12f, .09f, -.12f, .09f) }).Scale(scale).Turn(row * 40 + col * 25).Move(x, y), mark, scale * .055f);
                }
        using var light = new SKPaint { IsDither = true, Shader = SKShader.CreateRadialGradient(new(area.MidX, area.MidY - area.Height * .08f), far * .68f, [color.Tint(.4f).Alpha(.45f), color.Alpha(0), color.Shade(.3f).Alpha(.5f)], [0, .5f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawRect(area, light);
        canvas.Restore();
    }

    /// <summary>Fills a shape with a material. Scale 1 suits a surface seen at 1080 pixels wide.</summary>
    public void Surface(SKPath path, Material material, float scale = 1)
    {
        SKColor c = Base(material);
        SKRect b = path.TightBounds;
        var random = new Random(7);
        float R(float from, float to) => from + random.NextSingle() * (to - from);
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        using (var p = new SKPaint { Shader = Down(b.Top, b.Bottom, c.Tint(.12f), c, c.Shade(.06f)) }) canvas.DrawRect(b, p);
        switch (material)
        {
            case Material.Wood or Material.DarkWood:
                for (float y = b.Top; y < b.Bottom + 60 * scale; y += R(9, 20) * scale)
                {
                    float x = R(b.Left - 300 * scale, b.Right), l = R(140, 620) * scale, bend = R(-7, 7) * scale;
                    Stroke(Shape.Svg(FormattableString.Invariant($"M{x} {y} q{l / 4} {bend} {l / 2} 0 t{l / 2} 0")), c.Shade(R(.08f, .2f)).Alpha(.55f), R(2, 5) * scale);
                }
                break;
            case Material.Grass:
                for (int i = 0; b.Top + i * 120 * scale < b.Bottom; i += 2) Fill(Shape.Box(new SKRect(b.Left, b.Top + i * 120 * scale, b.Right, b.Top + (i + 1) * 120 * scale), 0), c.Tint(.13f));
                break;
            case Material.Ice or Material.Metal:
                for (float d = b.Left - b.Height * .5f; d < b.Right; d += R(180, 420) * scale)
                    Fill(Shape.Poly(0, b.Height * .5f, 0, b.Height * .5f + R(20, 120) * scale, 0, R(20, 120) * scale, b.Height, 0, b.Height).Move(d, b.Top), Palette.White.Alpha(material == Material.Ice ? .26f : .16f));
                break;
            case Material.Water:
                for (int i = 0; i < b.Width * b.Height / (17000 * scale * scale); i++)
                    Stroke(Shape.Svg("M-1 0 Q-.5 -.5 0 0 T1 0").Scale(R(16, 34) * scale).Move(R(b.Left, b.Right), R(b.Top, b.Bottom)), c.Tint(.42f).Alpha(.7f), 5 * scale);
                break;
            default: // sand and felt: fine specks
                for (int i = 0; i < b.Width * b.Height / (700 * scale * scale); i++)
                    Fill(Shape.Circle(R(b.Left, b.Right), R(b.Top, b.Bottom), R(1.2f, material == Material.Sand ? 3.6f : 2.2f) * scale), (i % 2 == 0 ? c.Tint(.3f) : c.Shade(.2f)).Alpha(.3f));
                break;
        }
        canvas.Restore();
    }

    public static SKColor Base(Material m) => m switch { Material.Wood => Palette.Hex(0xDB9A5B), Material.DarkWood => Palette.Hex(0x8E5337), Material.Felt => Palette.Felt, Material.Ice => Palette.Frost, Material.Sand => Palette.Sand, Material.Metal => Palette.Steel, Material.Grass => Palette.Meadow, _ => Palette.Lagoon };

    /// <summary>A table: a raised frame around a sunken playing surface. The action draws the surface inside the path it is given. Returns the surface's area.</summary>
    public SKRect Board(SKRect box, Material frame, Action<SKPath> surface, float edge = 44, float radius = 56)
    {
        SKRect inner = SKRect.Inflate(box, -edge, -edge);
        SKPath rim = Shape.Box(box, radius), hole = Shape.Box(inner, MathF.Max(radius - edge * .7f, 12));
        SKColor c = Base(frame);
        Shadow(rim.Move(0, 14), 30, .34f);
        Stroke(rim, Palette.Ink, 14);
        Stroke(rim.Move(0, 18), Palette.Ink, 14);
        Fill(rim.Move(0, 18), c.Shade(.5f));
        Surface(rim, frame);
        canvas.Save();
        canvas.ClipPath(rim, antialias: true);
        Outside(rim, 0, 5, c.Tint(.6f).Alpha(.8f));
        canvas.Restore();
        Fill(hole.Move(0, 5), c.Tint(.5f));
        Stroke(hole, c.Shade(.55f), 10);
        surface(hole);
        canvas.Save();
        canvas.ClipPath(hole, antialias: true);
        Outside(hole, 0, 16, Palette.Ink.Alpha(.22f));
        canvas.Restore();
        return inner;
    }
}
