using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Menus;

/// <summary>Pictures that several pages use.</summary>
internal static class MenuArt
{
    private const float KeyWidth = 150, KeyHeight = 64;

    public static readonly Picture Bot = Picture.Figure("menus/bot", k => k.Robot(Palette.Aqua));

    /// <summary>The keys that steer red, and those that steer blue.</summary>
    public static readonly Picture Letters = Key("WASD");
    public static readonly Picture Arrows = new("menus/arrows", KeyWidth, KeyHeight, k =>
    {
        k.Keycap(0, 0, KeyHeight, "WASD");
        k.Fill(Shape.Box(0, -5, 110, 36, 8), Palette.Cream);
        for (int i = 0; i < 4; i++) k.Fill(Shape.Poly(2, -9, 7, 0, -9, 9, 7).Turn(i * -90).Move((i - 1.5f) * 27, -5), Palette.Ink);
    }, 20);

    /// <summary>The keys that are red's button, and blue's.</summary>
    public static readonly Picture Space = Key("Space"), Enter = Key("Enter");

    public static Picture Duel(float width, float height) =>
        new(FormattableString.Invariant($"menus/duel {width}x{height}"), width, height, k => k.Duel(SKRect.Create(-width / 2, -height / 2, width, height)), 30);

    /// <summary>A friend who cheers.</summary>
    public static Picture Player(SKColor side, bool faces) => Picture.Figure($"menus/player {side}", k => k.Penguin(side, Mood.Joy, true), flip: faces);

    public static Picture FavouriteFace(Vector2 size) => new(FormattableString.Invariant($"menus/favourite {size.X}x{size.Y}"), size.X, size.Y, k =>
    {
        SKRect face = SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);
        k.Panel(face, Palette.Pink, 40, 0, shadow: false);
        k.Caption(face, "", Glyph.Heart);
    });

    private static Picture Key(string name) => new($"menus/key {name}", KeyWidth, KeyHeight, k => k.Keycap(0, 0, KeyHeight, name), 20);
}
