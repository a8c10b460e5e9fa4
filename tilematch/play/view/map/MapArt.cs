/*
 * Draws the pictures of the level map: those with a fixed look are static fields, while Hills
 * makes a crest for whatever colour it is given.
 */
using SkiaSharp;

namespace Quillster.Mahjong.Game.View.MapScreen;

/// <summary>The way is paved with tiles.</summary>
internal static class MapArt
{
    public static readonly Picture
        Open = Tile("open", Palette.Green), Current = Tile("current", Palette.Orange), Shut = Tile("shut", Palette.Lilac.Shade(.3f)),
        Stone = new("mahjong/stone", 30, 22, k =>
        {
            k.Fill(Shape.Oval(0, 2, 14, 9), Palette.Ink.Alpha(.35f));
            k.Fill(Shape.Oval(0, 0, 14, 9), Palette.Lilac);
        }, 4),
        Lock = Picture.Glyph(Glyph.Lock, Palette.Steel),
        Tick = new("mahjong/tick", 100, 100, k => k.Badge(0, 0, 44, Palette.Aqua, Glyph.Check), 12),
        Crown = Picture.Figure("mahjong/map crown", k => k.Crown()),
        Marker = Picture.Figure("mahjong/marker", k => k.Cat(mood: Mood.Joy));

    public const float HillHeight = 110;

    /// <summary>The upper edge of a land.</summary>
    public static Picture Hills(SKColor color) => new($"mahjong/hills {color}", 1080, HillHeight, k =>
    {
        // The path runs from -560 to 560, 20 past each side of the 1080 wide picture, so the
        // bright line along its sides falls outside. Its left end lies at 10 and its right end at
        // -10, so two crests side by side meet only if one is mirrored.
        SKPath hills = Shape.Svg("M-560 56 V10 H-540 Q-430 -70 -300 -8 Q-200 34 -90 -14 Q60 -84 200 -6 Q300 40 390 -12 Q470 -50 540 -10 H560 V56Z");
        k.Fill(hills, color);
        k.Inside(hills, () => k.Stroke(hills, color.Tint(.18f), 12));
        // Covers the bright line along the foot, so that the crest runs into the plain ground
        // below it.
        k.Fill(Shape.Box(0, 50, 1080, 14, 0), color);
    });

    private static Picture Tile(string name, SKColor color) => new($"mahjong/map {name}", TileArt.Width, TileArt.Height, k => TileArt.DrawSlab(k, color, color.Shade(.45f)), 34);
}
