using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    private const float FrameLine = 12;

    /// <summary>A slab with a thick lower edge. Pressed slabs sink by that edge. Returns the area of the top face.</summary>
    public SKRect Panel(SKRect box, SKColor color, float radius = 36, float lip = 12, bool pressed = false, bool shadow = true)
    {
        if (shadow) Shadow(Shape.Box(box, radius), lip * (pressed ? .6f : 1.5f), .26f);
        SKRect face = new(box.Left, box.Top + (pressed ? lip * .75f : 0), box.Right, box.Bottom - (pressed ? lip * .25f : lip));
        Fill(Shape.Box(new SKRect(box.Left, face.Top, box.Right, box.Bottom), radius), color.Shade(.36f));
        SKPath top = Shape.Box(face, radius);
        FillDown(top, face, color.Tint(.1f), color, color);
        Inside(top, () => Outside(top, 4, color.Tint(.6f).Alpha(.75f)));
        return face;
    }

    /// <summary>Something to press: a panel inside an ink contour, with a glyph, a caption, or both.</summary>
    public void Button(SKRect box, SKColor color, string caption = "", Glyph? glyph = null, bool pressed = false, float radius = 40)
    {
        radius = MathF.Min(radius, box.Height / 2);
        Shadow(Shape.Box(box, radius), pressed ? 5 : 12, .3f);
        Stroke(Shape.Box(box, radius), Palette.Ink, FrameLine);
        Caption(Panel(box, color, radius, ButtonLip(box.Height), pressed, false), caption, glyph);
    }

    /// <summary>The height of a button's lower edge, by which it can sink.</summary>
    public static float ButtonLip(float height) => MathF.Min(height * .11f, 16);

    /// <summary>What stands on a button's face.</summary>
    public void Caption(SKRect face, string caption, Glyph? glyph)
    {
        float height = face.Height;
        if (caption == "")
        {
            if (glyph is { } only) Icon(only, face.MidX, face.MidY, height * .74f);
            return;
        }
        float size = height * .44f, forGlyph = glyph is null ? 0 : height * .74f, margins = height * (glyph is null ? .5f : .6f);
        float width = MathF.Min(Lettering.Width(caption, TextStyle.Bold, size) * 1.06f, face.Width - margins - forGlyph);
        float left = face.MidX - (width + forGlyph) / 2;
        if (glyph is { } sign) Icon(sign, left + height * .24f, face.MidY, height * .66f);
        Title(caption, left + forGlyph + width / 2, face.MidY, size, maxWidth: width);
    }

    /// <summary>A sunken groove: slider tracks, score slots, empty places.</summary>
    public void Well(SKRect box, SKColor color, float radius = 24)
    {
        SKPath hole = Shape.Box(box, radius);
        Fill(hole.Move(0, 4), color.Tint(.55f).Alpha(.6f));
        Fill(hole, color.Shade(.12f));
        Inside(hole, () => Outside(hole, MathF.Min(10, box.Height * .16f), color.Shade(.36f)));
    }

    /// <summary>A round token with a rim: counts, medals, avatars, turn marks.</summary>
    public void Badge(float x, float y, float r, SKColor color, Glyph? glyph = null, string text = "") => Figure(x, y, r * 2, () =>
    {
        Body(Shape.Circle(0, 0, 50), color, 6, line: 0);
        Stroke(Shape.Circle(0, -2, 38), color.Shade(.2f), 4);
        if (glyph is { } sign) Icon(sign, 0, -2, 52);
        if (text != "") Title(text, 0, -2, 46, maxWidth: 66);
    }, line: 5);

    /// <summary>A key of the keyboard. Long labels make it wider.</summary>
    public void Keycap(float x, float y, float size, string label, SKColor? color = null)
    {
        float width = MathF.Max(size, Lettering.Width(label, TextStyle.Bold, size * .44f) + size * .56f);
        SKColor c = color ?? Palette.Cream;
        SKRect box = SKRect.Create(x - width / 2, y - size / 2, width, size);
        Stroke(Shape.Box(box, size * .24f), Palette.Ink, size * .09f);
        SKRect face = Panel(box, c, size * .24f, size * .15f, shadow: false);
        Text(label, face.MidX, face.MidY, size * .44f, c == Palette.Cream ? Palette.Ink : Palette.White, bold: true);
    }

    /// <summary>An interface glyph: one colour, round corners, outlined like the display lettering unless it sits in running text.</summary>
    public void Icon(Glyph glyph, float x, float y, float size, SKColor? color = null, bool edge = true)
    {
        SKPath shape = GlyphShapes.Of(glyph).Scale(size / 24).Move(x, y);
        if (edge)
            for (int i = 0; i <= 2; i++) Stroke(shape.Move(0, size * .03f * i), Palette.Ink, size * .13f);
        Fill(shape, color ?? Palette.White);
    }
}
