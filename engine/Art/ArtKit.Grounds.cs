/*
 * Paints what everything else stands on: screen grounds and framed tables. Ground and Veil clip to
 * their area, let Cover lay the pattern, then put Light over it, so the marks are shaded too.
 * Cover hands over to Rays, Stripes or Marks, which draw past the area's edges and rely on that
 * clip. Board builds a frame from ink, side and top, and leaves the playing surface to the
 * caller's action.
 */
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
        Cover(area, pattern, scale, color.Tint(strength));
        Light(area, color.Tint(.4f).Alpha(.45f), color.Alpha(0), color.Shade(.3f).Alpha(.5f));
        canvas.Restore();
    }

    /// <summary>Pattern and light of a ground without its colour, to lie over one that changes.</summary>
    public void Veil(SKRect area, Pattern pattern = Pattern.Plain, float scale = 120, float strength = .22f)
    {
        canvas.Save();
        canvas.ClipRect(area);
        Cover(area, pattern, scale, Palette.White.Alpha(strength));
        Light(area, Palette.Cream.Alpha(.2f), Palette.Cream.Alpha(0), Palette.Night.Alpha(.22f));
        canvas.Restore();
    }

    /// <summary>
    /// A table: a raised frame around a sunken playing surface. The action draws the surface inside the path it is given. Returns the
    /// surface's area.
    /// </summary>
    public SKRect Board(SKRect box, Material frame, Action<SKPath> surface, float edge = 44, float radius = 56)
    {
        const float Thickness = 18, Line = 14;
        SKRect inner = SKRect.Inflate(box, -edge, -edge);
        // The hole's corners are tighter than the rim's: 56 - 44 * .7 gives about 25, and never
        // less than 12.
        SKPath rim = Shape.Box(box, radius), hole = Shape.Box(inner, MathF.Max(radius - edge * .7f, 12));
        SKColor c = ColorOf(frame);
        Shadow(rim.Move(0, 14), 30, .34f);
        Stroke(rim, Palette.Ink, Line);
        Stroke(rim.Move(0, Thickness), Palette.Ink, Line);
        // Both contours are inked before this fill, and the top goes on last, so ink remains only
        // around the whole block and not between side and top.
        Fill(rim.Move(0, Thickness), c.Shade(.5f));
        Surface(rim, frame);
        Inside(rim, () => Outside(rim, 5, c.Tint(.6f).Alpha(.8f)));
        Fill(hole.Move(0, 5), c.Tint(.5f));
        Stroke(hole, c.Shade(.55f), 10);
        // No clip is set for the action, so it has to keep to the path itself. The path is used
        // again below and must come back unchanged and undisposed.
        surface(hole);
        Inside(hole, () => Outside(hole, 16, Palette.Ink.Alpha(.22f)));
        return inner;
    }

    /// <summary>
    /// Scale has no effect on Plain and Rays.
    /// </summary>
    private void Cover(SKRect area, Pattern pattern, float scale, SKColor mark)
    {
        switch (pattern)
        {
            case Pattern.Plain: break;
            case Pattern.Rays: Rays(area, mark); break;
            case Pattern.Stripes: Stripes(area, mark, scale); break;
            default: Marks(area, mark, pattern, scale); break;
        }
    }

    private void Light(SKRect area, SKColor middle, SKColor between, SKColor rim)
    {
        // Dithering hides the bands that such a faint gradient would show over a large area.
        using var light = new SKPaint { IsDither = true };
        light.Shader = SKShader.CreateRadialGradient(
            new(area.MidX, area.MidY - area.Height * .08f), MathF.Max(area.Width, area.Height) * .68f, [middle, between, rim], [0, .5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(area, light);
    }

    private void Rays(SKRect area, SKColor mark)
    {
        // No corner is farther from the middle than .71 of the longer side, so rays of that full
        // length reach past the rim.
        float far = MathF.Max(area.Width, area.Height);
        SKPath ray = Shape.Poly(0, 0, 0, far * .1f, -far, -far * .1f, -far);
        for (int i = 0; i < 16; i++) Fill(ray.Turn(i * 22.5f).Move(area.MidX, area.MidY), mark);
    }

    private void Stripes(SKRect area, SKColor mark, float scale)
    {
        // The stripe leans by the area's height, 45 degrees. The loop therefore starts that far to
        // the left, or the lower left corner would stay bare.
        SKPath stripe = Shape.Poly(0, 0, 0, scale / 2, 0, scale / 2 + area.Height, area.Height, area.Height, area.Height);
        for (float x = -area.Height; x < area.Width; x += scale) Fill(stripe.Move(area.Left + x, area.Top), mark);
    }

    /// <summary>Marks in rows, every other row moved by half a step.</summary>
    private void Marks(SKRect area, SKColor mark, Pattern pattern, float scale)
    {
        for (int row = 0; row * scale * .5f < area.Height + scale; row++)
            for (int column = 0; column * scale < area.Width + scale * 2; column++)
            {
                // At scale 120 rows are 60 apart; even rows start at -30, odd ones at 30. Checks
                // of 60 then meet at their corners like a chessboard.
                float x = area.Left + (column + row % 2 * .5f - .25f) * scale, y = area.Top + row * scale * .5f;
                switch (pattern)
                {
                    case Pattern.Dots: Fill(Shape.Circle(x, y, scale * .11f), mark); break;
                    case Pattern.Checks: Fill(Shape.Box(x, y, scale * .5f, scale * .5f, 0), mark); break;
                    // One wave is exactly a step wide, so neighbours join into a line. Odd rows
                    // stay empty.
                    case Pattern.Waves when row % 2 == 0: Stroke(Shape.Svg("M-.5 0 Q-.25 -.28 0 0 T.5 0").Scale(scale).Move(x, y), mark, scale * .07f); break;
                    // Kind and turn come from row and column, not from chance, so a redraw looks
                    // the same. Row 1, column 2 gives kind 1, turned by 90 degrees.
                    case Pattern.Shapes: Stroke(Sign((row * 7 + column * 3) % 4).Scale(scale).Turn(row * 40 + column * 25).Move(x, y), mark, scale * .055f); break;
                }
            }
    }

    /// <summary>The four shapes that stand for the collection: ring, cross, square, triangle.</summary>
    private static SKPath Sign(int kind) => kind switch
    {
        0 => Shape.Circle(0, 0, .11f),
        1 => Shape.Svg("M-.09 -.09 L.09 .09 M.09 -.09 L-.09 .09"),
        2 => Shape.Box(0, 0, .19f, .19f, .02f),
        _ => Shape.Poly(0, 0, -.12f, .12f, .09f, -.12f, .09f),
    };
}
