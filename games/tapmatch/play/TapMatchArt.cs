/*
 * Draws the game's pictures in code and builds the labels and buttons that share its translated
 * texts. The static pictures hold drawing functions for an ArtKit, and the tile and face functions
 * also serve the header. The sizes of the rack are constants here because the scene layout spaces
 * the stacked tiles by the same step.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.View;
using SkiaSharp;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>Biscuit tiles, and the rack that swallows them.</summary>
internal static class TapMatchArt
{
    /// <summary>
    /// A step is a slot of 136 and a gap of 7. Seven slots span 6 * 143 + 136 = 994, which leaves
    /// 25 at either end of the rack.
    /// </summary>
    public const float RackWidth = 1044, RackHeight = 176, Slot = 136, SlotStep = 143;
    /// <summary>
    /// These must stand above Crumbs: static fields are set in textual order, and Crumbs reads both
    /// colours at once.
    /// </summary>
    private static readonly SKColor biscuit = Palette.Hex(0xFFEFD0), crust = Palette.Hex(0xE2A65E);

    public static readonly Picture Rack = new("tapmatch/rack", RackWidth, RackHeight, k =>
    {
        var box = new SKRect(-RackWidth / 2, -RackHeight / 2, RackWidth / 2, RackHeight / 2);
        k.Stroke(Shape.Box(box, 46), Palette.Ink, 12);
        k.Panel(box, Palette.Grape, 46, 14);
        // The wells sit 7 above the middle, from -75 to 61, so the rack shows 13 over them and 27
        // under them as its front edge.
        for (int i = -3; i <= 3; i++) k.Well(SKRect.Create(i * SlotStep - Slot / 2, -Slot / 2 - 7, Slot, Slot), Palette.Plum, 28);
    }, 40);

    public static readonly Picture Drop =
        Picture.Figure("tapmatch/drop", k => k.Body(Shape.Circle(0, 14, 30).Plus(Shape.Poly(4, -25, 0, 0, -46, 25, 0)), Palette.Frost, 6), spins: true);

    public static readonly Picture Flash = new("tapmatch/flash", 100, 100, k => k.Burst(0, 0, 46, Palette.Sun), 40);

    public static readonly Picture[] Crumbs =
    [
        Crumb("large", biscuit, -34, 20, -20, -30, 26, -26, 38, 12, 4, 36),
        Crumb("small", crust, -26, 22, 0, -32, 30, 18),
    ];

    public static Picture Tile(Picture icon) => new($"tapmatch/tile/{icon.Name}", 100, 100, k => Tile(k, icon), 20, icon.Draw);

    public static Picture Face(Mood mood) => Picture.Figure($"tapmatch/face/{mood}", k => DrawFace(k, mood));

    public static void Header(ArtKit k)
    {
        // Later tiles cover earlier ones, so the middle one is laid last and the face goes over
        // them all. Icon 10 appears three times, as a triple.
        IReadOnlyList<Picture> icons = IconSets.TapMatch[0];
        Lay(-64, 20, 42, icons[1], -14);
        Lay(64, 20, 42, icons[15], 14);
        Lay(-44, -20, 46, icons[10], -10);
        Lay(44, -20, 46, icons[10], 10);
        Lay(0, -32, 52, icons[10], 0);
        k.Figure(0, 19, 58, () => DrawFace(k, Mood.Cheeky));

        void Lay(float x, float y, float size, Picture icon, float turn) => k.At(x, y, size, () => Tile(k, icon), turn);
    }

    /// <summary>A slab with a thick baked edge. The icon lies on it without a shadow of its own.</summary>
    public static void Tile(ArtKit k, Picture icon)
    {
        SKPath slab = Shape.Box(0, 0, 97, 97, 19);
        k.Shadow(slab, 5, .3f);
        k.Fill(slab, Palette.Ink);
        k.Fill(Shape.Box(0, 0, 91, 91, 16), crust);
        // Crust and biscuit share their top at -45.5, but the biscuit ends at 38.5 and the crust
        // at 45.5, so 7 units of baked edge show below.
        k.Fill(Shape.Box(0, -3.5f, 91, 84, 16), biscuit);
        k.Stroke(Shape.Box(0, -3.5f, 86, 79, 13), Palette.White.Alpha(.7f), 2.5f);
        k.At(0, -4, 74, () => icon.Draw(k));
    }

    public static void AddRackFace(UiBox parent, Vector2 place, float size) =>
        parent.Child("face", new() { Offset = place, Size = new(size) }).GameObject.Add(new Image { Picture = Face(Mood.Dizzy) });

    /// <summary>
    /// The translation key also names the child object. A title is put in capitals and kept on one
    /// line; other styles wrap within the parent's width less 90.
    /// </summary>
    public static Label Write(UiBox parent, string key, Vector2 place, float size, TextStyle style)
    {
        string text = TapMatchGame.Gioco.TextOf(key).GetStringaTradotta();
        return parent.Child(key, new() { Offset = place, Size = new(parent.Extent.X - 90, size * 2.4f) }).GameObject
            .Add(new Label { Text = style == TextStyle.Title ? text.ToUpperInvariant() : text, Size = size, Style = style, Wraps = style != TextStyle.Title });
    }

    public static Bottone AddButton(UiBox parent, UiBox box, SKColor color, string key, Glyph? glyph, Action onTap)
    {
        Bottone button = UiButtons.Crea(parent, box, color, TapMatchGame.Gioco.TextOf(key).GetStringaTradotta().ToUpperInvariant(), glyph, onTap);
        button.GameObject.Add(new ButtonExtension());
        return button;
    }

    private static Picture Crumb(string name, SKColor color, params float[] corners) =>
        Picture.Figure("tapmatch/crumb " + name, k => k.Body(Shape.Poly(8, corners), color, 6), spins: true);

    /// <summary>The rack's head, which looks up over its edge.</summary>
    public static void DrawFace(ArtKit k, Mood mood)
    {
        // The feelers start at -28, inside the head whose top is at -32, so they must be drawn
        // before it to have their lower ends covered.
        k.Body(Shape.Limb(9, -20, -28, -26, -44).Plus(Shape.Limb(9, 20, -28, 26, -44)), Palette.Grape, 3);
        k.Body(Shape.Circle(-26, -44, 7).Plus(Shape.Circle(26, -44, 7)), Palette.Sun, 3);
        k.Body(Shape.Box(0, 6, 92, 76, 34), Palette.Grape, 6);
        k.Face(0, 0, 62, mood, lid: Palette.Grape);
    }
}
