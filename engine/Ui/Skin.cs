/*
 * Describes the pictures of buttons, panels, sliders and switches as drawing steps for an ArtKit,
 * bundled with a name and a size into a Picture. Most go through Make, which completes the name
 * and hands the drawing a box centred on the origin. The knobs build their Picture directly, as
 * they have a fixed size of 100 units. Names carry the values that the drawing depends on, so a
 * new parameter belongs in the name too.
 */
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>Pictures of the interface's parts, made for one size each, so that corners and edges are the same everywhere.</summary>
public static class Skin
{
    /// <summary>
    /// Given to each Picture unless the caller chooses another, as Keycap does with 100.
    /// </summary>
    private const float Overhang = 36;

    public static Picture Button(float width, float height, SKColor color, string caption = "", Glyph? glyph = null, bool pressed = false, float radius = 40) =>
        Make($"button {color}/{caption}/{glyph}/{pressed}/{radius}", width, height, (k, box) => k.Button(box, color, caption, glyph, pressed, radius));

    public static Picture Panel(float width, float height, SKColor color, float radius = 40, float lip = 14) =>
        Make($"panel {color}/{radius}/{lip}", width, height, (k, box) =>
        {
            // Comes first, so that the panel is painted over the line.
            k.Stroke(Shape.Box(box, radius), Palette.Ink, 12);
            k.Panel(box, color, radius, lip);
        });

    public static Picture Well(float width, float height, SKColor color, float radius = 24) =>
        Make($"well {color}/{radius}", width, height, (k, box) => k.Well(box, color, radius));

    /// <summary>A key of the keyboard, in a box of 100 units.</summary>
    public static Picture Keycap(string label, SKColor? color = null) => Make($"key {label}{color}", 100, 100, (k, _) => k.Keycap(0, 0, 100, label, color), 100);

    /// <summary>The empty groove of a slider, with marks for its steps.</summary>
    public static Picture Rail(float width, float height, int steps = 0) => Make($"rail {steps}", width, height, (k, box) =>
    {
        // Half the height as radius makes the ends round, and the line grows with the height: 6.4
        // units at 40.
        k.Stroke(Shape.Box(box, height / 2), Palette.Ink, height * .16f);
        k.Well(box, Palette.Hex(0xDCD2EC), height / 2);
        Steps(k, box, steps);
    });

    /// <summary>What fills the groove up to the knob.</summary>
    public static Picture Filling(float width, float height, SKColor color, int steps = 0) => Make($"filling {color}/{steps}", width, height, (k, box) =>
    {
        k.Panel(box, color, height / 2, height * .16f, shadow: false);
        // The same marks as in Rail: with equal width, height and steps they coincide when the
        // filling lies over the rail.
        Steps(k, box, steps);
    });

    /// <summary>A slider's knob that feels something about its value.</summary>
    public static Picture Knob(SKColor color, Mood mood = Mood.Happy) => new($"skin/knob {color}/{mood}", 100, 100, k => k.Figure(0, 0, 100, () =>
    {
        k.Body(Shape.Circle(0, 0, 46), color, 6);
        k.Face(0, -6, 36, mood, lid: color);
    }, line: 4.5f), Overhang);

    /// <summary>The groove of a switch.</summary>
    public static Picture Switch(float width, float height, bool on) => Make($"switch {on}", width, height, (k, box) =>
    {
        k.Stroke(Shape.Box(box, height / 2), Palette.Ink, height * .16f);
        k.Well(box, on ? Palette.Green : Palette.Steel, height / 2);
    });

    /// <summary>
    /// Made once and shared, as nothing about it varies, whereas the methods build a new Picture at
    /// each call.
    /// </summary>
    public static Picture SwitchKnob { get; } = new(
        "skin/switch knob", 100, 100, k => k.Figure(0, 0, 100, () => k.Body(Shape.Circle(0, 0, 46), Palette.White, 8), line: 7), Overhang);

    /// <summary>
    /// Taking the name as a FormattableString leaves its numbers unformatted until here, where the
    /// invariant culture writes 4.5 the same way on every device. Switch(120, 60, true) is named
    /// "skin/switch True/120x60".
    /// </summary>
    private static Picture Make(FormattableString name, float width, float height, Action<ArtKit, SKRect> draw, float overhang = Overhang) =>
        new(FormattableString.Invariant($"skin/{FormattableString.Invariant(name)}/{width}x{height}"),
            width, height, k => draw(k, SKRect.Create(-width / 2, -height / 2, width, height)), overhang);

    /// <summary>
    /// The first and last marks lie half a height from the ends, where Slider puts its knob at the
    /// lowest and highest value. A box 500 wide and 40 high with 5 steps has them at 20, 135, 250,
    /// 365 and 480 from the left. Zero steps draw nothing.
    /// </summary>
    private static void Steps(ArtKit k, SKRect box, int steps)
    {
        float h = box.Height;
        for (int i = 0; i < steps; i++)
            k.Fill(Shape.Circle(box.Left + h / 2 + (box.Width - h) * i / (steps - 1), box.MidY - h * .04f, h * .11f), Palette.Ink.Alpha(.3f));
    }
}
