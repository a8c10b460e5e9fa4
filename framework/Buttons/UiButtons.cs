/*
 * Stacks a button out of separate pictures below the parent: a still bed, a face that moves on it,
 * and a greyed look that starts hidden. Crea measures the bed first, since the lip's height
 * follows from its height and the other sizes follow from both. The face and the greyed object
 * then go to a Bottone, which moves the one and has the other as its inactive state.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

/// <summary>The collection's usual buttons, ready to use: they sink by their lower edge, click and grey out.</summary>
public static class UiButtons
{
    /// <summary>Share of the lower edge by which a pressed button sinks.</summary>
    private const float Sinks = .75f;
    private const float Radius = 40, Overhang = 36;

    /// <summary>
    /// Going down takes .06 s and coming up .14 s, so a press answers at once and the release is
    /// seen.
    /// </summary>
    private static readonly ParametriAnimazione sink = new(0, .06f, CurvaAnimazione.Logaritmica()), rise = new(0, .14f, CurvaAnimazione.BackOut());

    public static Bottone Crea(UiBox parent, UiBox box, SKColor color, string caption = "", Glyph? glyph = null, Action? onTap = null)
    {
        UiBox bed = parent.Child(caption == "" ? $"{glyph}" : caption, box);
        (Vector2 size, float lip) = (bed.Extent, ArtKit.ButtonLip(bed.Extent.Y));
        bed.GameObject.Add(new Image { Picture = Bed(size, lip, color) });
        // The face is shorter by the lip and raised by half of it, so both top edges meet. With a
        // bed of 100 and a lip of 12 it is 88 high and 6 up; pressed, it drops by 9 and leaves 3
        // of the lip.
        UiBox face = bed.Child("face", new() { Size = size - new Vector2(0, lip), Offset = new(0, lip / 2) });
        face.GameObject.Add(new Image { Picture = Face(face.Size, color, caption, glyph) });
        UiBox off = bed.Child("off", new() { Size = size });
        off.GameObject.SetActive(false);
        off.GameObject.Add(new Image { Picture = DisabledFace(size, color, caption, glyph) });
        var bottone = new Bottone
        {
            suono = Bottone.Suono.Normal,
            inactiveButtonState = off.GameObject,
            elementi =
            [
                new(face.GameObject)
                {
                    // Switched off, the face rests as low as when pressed, so deactivating uses
                    // the quick sink and activating the rise.
                    movimento = new()
                    {
                        valorePremuto = new(0, -lip * Sinks, 0), valoreDisattivato = new(0, -lip * Sinks, 0),
                        onPress = sink, onRelease = rise, onCancel = rise, onActivate = rise, onDeactivate = sink,
                    },
                },
            ],
        };
        if (onTap is not null) bottone.callback.onTap.Wire(onTap);
        return bed.GameObject.Add(bottone);
    }

    /// <summary>What stays in place: the contour, and the edge that the face sinks into.</summary>
    private static Picture Bed(Vector2 size, float lip, SKColor color) => new(FormattableString.Invariant($"button/bed {color} {size.X}x{size.Y}"), size.X, size.Y, k =>
    {
        SKRect box = SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);
        // Never more than half the height: a button 60 high gets 30 and so has round ends.
        float radius = MathF.Min(Radius, size.Y / 2);
        k.Shadow(Shape.Box(box, radius), 12);
        k.Fill(Shape.Box(SKRect.Inflate(box, 6, 6), radius + 6), Palette.Ink);
        // Starts as far down as the pressed face's top, so the dark contour shows in the gap above
        // a sunken face.
        k.Fill(Shape.Box(new SKRect(box.Left, box.Top + lip * Sinks, box.Right, box.Bottom), radius), color.Shade(.36f));
    }, Overhang);

    private static Picture Face(Vector2 size, SKColor color, string caption, Glyph? glyph) =>
        new(FormattableString.Invariant($"button/face {color} {size.X}x{size.Y} {glyph} {caption}"), size.X, size.Y, k =>
        {
            SKRect face = SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);
            // The bed already casts the shadow; one here would move with the face.
            k.Panel(face, color, MathF.Min(Radius, size.Y / 2), 0, shadow: false);
            k.Caption(face, caption, glyph);
        }, Overhang);

    /// <summary>Sunken, pale and quiet: nobody should try it.</summary>
    private static Picture DisabledFace(Vector2 size, SKColor color, string caption, Glyph? glyph) =>
        new(FormattableString.Invariant($"button/off {color} {size.X}x{size.Y} {glyph} {caption}"), size.X, size.Y, k =>
        {
            SKRect box = SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);
            k.Button(box, color.Mix(Palette.Steel, .75f), caption, glyph, pressed: true, Radius);
            // The veil reaches 6 beyond the box, over the contour too.
            k.Fill(Shape.Box(SKRect.Inflate(box, 6, 6), MathF.Min(Radius, size.Y / 2) + 6), Palette.Steel.Tint(.5f).Alpha(.5f));
        }, Overhang);
}
