/*
 * Draws the controls and signs of the interface from two basic forms: Panel, which is raised, and
 * Well, which is sunken. Button, Slider and Keycap stand on a Panel, and Button and Keycap place
 * their lettering by the face it returns; Slider and Toggle run in a Well. Value, on and pressed
 * come in with each call and nothing is remembered between calls. Contours are inked first and
 * covered by the fill, so about half their width shows.
 */
using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    /// <summary>A slab with a thick lower edge. Pressed slabs sink by that edge. Returns the area of the top face.</summary>
    public SKRect Panel(SKRect box, SKColor color, float radius = 36, float lip = 12, bool pressed = false, bool shadow = true)
    {
        if (shadow) Shadow(Shape.Box(box, radius), lip * (pressed ? .6f : 1.5f), .26f);
        // With a lip of 12 a raised face ends 12 above the box's bottom; a pressed one starts 9
        // lower and ends 3 above it. The height is the same in both, so a caption sized by it
        // doesn't change when pressed.
        SKRect face = new(box.Left, box.Top + (pressed ? lip * .75f : 0), box.Right, box.Bottom - (pressed ? lip * .25f : lip));
        // The side reaches up behind the face, so no gap opens at the rounded corners.
        Fill(Shape.Box(new SKRect(box.Left, face.Top, box.Right, box.Bottom), radius), color.Shade(.36f));
        SKPath top = Shape.Box(face, radius);
        using (var p = new SKPaint { IsAntialias = true, Shader = Down(face.Top, face.Bottom, color.Tint(.1f), color, color) }) canvas.DrawPath(top, p);
        canvas.Save();
        canvas.ClipPath(top, antialias: true);
        Outside(top, 0, 4, color.Tint(.6f).Alpha(.75f));
        canvas.Restore();
        return face;
    }

    /// <summary>Something to press: a panel inside an ink contour, with a glyph, a caption, or both.</summary>
    public void Button(SKRect box, SKColor color, string caption = "", Glyph? glyph = null, bool pressed = false, float radius = 40)
    {
        radius = MathF.Min(radius, box.Height / 2);
        Shadow(Shape.Box(box, radius), pressed ? 5 : 12, .3f);
        Stroke(Shape.Box(box, radius), Palette.Ink, 12);
        // The lip stops growing at 16, for boxes about 145 high. The panel casts no shadow because
        // the button already has.
        SKRect face = Panel(box, color, radius, MathF.Min(box.Height * .11f, 16), pressed, false);
        // Everything is sized by the face: at a height of 100 the text is 44, the glyph 66 and its
        // room 74.
        float h = face.Height, room = caption == "" ? 0 : h * .74f, text = h * .44f;
        // A face 400 by 100 with a glyph leaves 400 - 60 - 74 = 266 for the caption; Title gets
        // the result as its widest.
        float wide = caption == "" ? 0 : MathF.Min(Width(caption, text) * 1.06f, face.Width - (glyph is null ? h * .5f : h * .6f + room));
        float left = face.MidX - (wide + (glyph is null ? 0 : room)) / 2;
        if (glyph is { } g) Icon(g, caption == "" ? face.MidX : left + h * .24f, face.MidY, h * (caption == "" ? .74f : .66f));
        if (caption != "") Title(caption, left + wide / 2 + (glyph is null ? 0 : room), face.MidY, text, maxWidth: wide);
    }

    /// <summary>A sunken groove: slider tracks, score slots, empty places.</summary>
    public void Well(SKRect box, SKColor color, float radius = 24)
    {
        SKPath hole = Shape.Box(box, radius);
        // This pale copy lies 4 lower, so a thin strip of it stays visible under the groove.
        Fill(hole.Move(0, 4), color.Tint(.55f).Alpha(.6f));
        Fill(hole, color.Shade(.12f));
        canvas.Save();
        canvas.ClipPath(hole, antialias: true);
        Outside(hole, 0, MathF.Min(10, box.Height * .16f), color.Shade(.36f));
        canvas.Restore();
    }

    /// <summary>A slider whose knob feels something about its value.</summary>
    public void Slider(SKRect box, float value, SKColor color, Mood mood = Mood.Happy, int steps = 0)
    {
        // The knob's centre keeps half a height from both ends: in a box 400 by 40 a value of .25
        // puts it at 20 + 360 * .25 = 110. Value has to lie between 0 and 1, as it isn't clamped
        // here.
        float h = box.Height, knob = box.Left + h / 2 + (box.Width - h) * value;
        Stroke(Shape.Box(box, h / 2), Palette.Ink, h * .16f);
        Well(box, Palette.Hex(0xDCD2EC), h / 2);
        // The filled part ends half a height past the knob's centre, so at 0 it is still a full
        // round.
        Panel(new SKRect(box.Left, box.Top, knob + h / 2, box.Bottom), color, h / 2, h * .16f, shadow: false);
        // Dots follow the same path as the knob, and the one nearest the value is left out. With
        // one step that is the only dot, so the division by zero is never reached.
        for (int i = 0; i < steps; i++) if (i != (int)MathF.Round(value * (steps - 1))) Fill(Shape.Circle(box.Left + h / 2 + (box.Width - h) * i / (steps - 1), box.MidY - h * .04f, h * .11f), Palette.Ink.Alpha(.3f));
        // Lid takes the slider's colour, so that the eyelids match the knob.
        Figure(knob, box.MidY - h * .05f, h * 1.75f, () => { Body(Shape.Circle(0, 0, 46), color, 6); Face(0, -6, 36, mood, lid: color); }, line: 4.5f);
    }

    /// <summary>
    /// The knob has two places and no way between: right with a check when on, left and bare when
    /// off.
    /// </summary>
    public void Toggle(SKRect box, bool on)
    {
        float h = box.Height;
        Stroke(Shape.Box(box, h / 2), Palette.Ink, h * .16f);
        Well(box, on ? Palette.Green : Palette.Steel, h / 2);
        Figure(on ? box.Right - h / 2 : box.Left + h / 2, box.MidY - h * .04f, h * 1.06f, () => { Body(Shape.Circle(0, 0, 46), Palette.White, 8); if (on) Icon(Glyph.Check, 0, -3, 60, Palette.Green, false); }, line: 7);
    }

    /// <summary>The sign of the collection: red and blue meeting at a slanted seam.</summary>
    public void Duel(SKRect box, float radius = 40, float slant = .16f, float seam = .5f)
    {
        Shadow(Shape.Box(box, radius), 16, .3f);
        Stroke(Shape.Box(box, radius), Palette.Ink, 12);
        canvas.Save();
        canvas.ClipPath(Shape.Box(box, radius), antialias: true);
        // x is the seam at half height and d its lean: a box 400 by 200 gives 200 and 32, so the
        // seam runs from 232 at the top to 168 at the bottom.
        float x = box.Left + box.Width * seam, d = box.Height * slant;
        // Blue fills the whole box and red is laid over its left part, so nothing shows through at
        // the seam. Both get the same box, which makes their rays share one centre.
        Ground(box, Palette.Blue, Pattern.Rays, strength: .12f);
        canvas.Save();
        canvas.ClipPath(Shape.Poly(0, box.Left, box.Top, x + d, box.Top, x - d, box.Bottom, box.Left, box.Bottom), antialias: true);
        Ground(box, Palette.Red, Pattern.Rays, strength: .12f);
        canvas.Restore();
        // The ends run a little past the box for the rounded clip to cut. The white line on top
        // leaves 6 of ink on either side.
        Stroke(Shape.Svg(FormattableString.Invariant($"M{x + d * 1.1f} {box.Top - d * .1f} L{x - d * 1.1f} {box.Bottom + d * .1f}")), Palette.Ink, 22);
        Stroke(Shape.Svg(FormattableString.Invariant($"M{x + d * 1.1f} {box.Top - d * .1f} L{x - d * 1.1f} {box.Bottom + d * .1f}")), Palette.White, 10);
        Fill(Shape.Box(new SKRect(box.Left, box.Bottom - 12, box.Right, box.Bottom), 0), Palette.Ink.Alpha(.25f));
        Outside(Shape.Box(box, radius), 0, 5, Palette.White.Alpha(.5f));
        canvas.Restore();
    }

    /// <summary>
    /// The tails go first, because the band has to cover their inner ends.
    /// </summary>
    public void Ribbon(float x, float y, float width, float height, SKColor color, string text = "")
    {
        float h = height / 2, w = width / 2, tail = height * .62f;
        foreach (int side in new[] { -1, 1 })
        {
            // Drawn for the right side around the origin; scaling by -1 mirrors it, which must
            // happen before the move.
            SKPath end = Shape.Poly(3, w - tail * .7f, -h * .62f, w + tail, -h * .62f, w + tail * .55f, h * .42f, w + tail, h * 1.42f, w - tail * .7f, h * 1.42f).Scale(side, 1).Move(x, y);
            Stroke(end, Palette.Ink, height * .12f);
            Fill(end, color.Shade(.28f));
            // The dark triangle is the fold, between the band's lower edge and the tail behind it.
            Fill(Shape.Poly(0, w - tail * .7f, h, w, h, w - tail * .7f, h * 1.42f).Scale(side, 1).Move(x, y), color.Shade(.55f));
        }
        SKPath band = Shape.Box(x, y, width, height, height * .14f);
        Stroke(band, Palette.Ink, height * .12f);
        Body(band, color, height * .09f, line: 0);
        if (text != "") Title(text, x, y, height * .56f, maxWidth: width - height * .6f);
    }

    /// <summary>A round token with a rim: counts, medals, avatars, turn marks.</summary>
    public void Badge(float x, float y, float r, SKColor color, Glyph? glyph = null, string text = "") => Figure(x, y, r * 2, () =>
    {
        Body(Shape.Circle(0, 0, 50), color, 6, line: 0);
        Stroke(Shape.Circle(0, -2, 38), color.Shade(.2f), 4);
        if (glyph is { } g) Icon(g, 0, -2, 52);
        if (text != "") Title(text, 0, -2, 46, maxWidth: 66);
    }, line: 5);

    /// <summary>
    /// A size of 100 leaves 56 beside the label: one 30 wide keeps the key square, one 120 wide
    /// makes it 176.
    /// </summary>
    public void Keycap(float x, float y, float size, string label, SKColor? color = null)
    {
        float w = MathF.Max(size, Width(label, size * .44f) + size * .56f);
        SKColor c = color ?? Palette.Cream;
        SKRect box = SKRect.Create(x - w / 2, y - size / 2, w, size);
        Stroke(Shape.Box(box, size * .24f), Palette.Ink, size * .09f);
        SKRect face = Panel(box, c, size * .24f, size * .15f, shadow: false);
        Text(label, face.MidX, face.MidY, size * .44f, c == Palette.Cream ? Palette.Ink : Palette.White, bold: true);
    }

    /// <summary>An interface glyph: one colour, round corners, outlined like the display lettering unless it sits in running text.</summary>
    public void Icon(Glyph glyph, float x, float y, float size, SKColor? color = null, bool edge = true)
    {
        SKPath shape = GlyphShapes.Of(glyph).Scale(size / 24).Move(x, y);
        // Three strokes, each .03 of the size lower than the last, make the outline heavier at the
        // bottom.
        if (edge) for (int i = 0; i <= 2; i++) Stroke(shape.Move(0, size * .03f * i), Palette.Ink, size * .13f);
        Fill(shape, color ?? Palette.White);
    }
}
