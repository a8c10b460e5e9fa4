using SkiaSharp;

namespace Quillster.Mahjong.Game.View.MapScreen;

/// <summary>The way is paved with tiles.</summary>
internal static class MapArt
{
    public static readonly Picture
        Open = Tile("open", Palette.Green), Current = Tile("current", Palette.Orange), Shut = Tile("shut", Palette.Slate),
        Stone = new("mahjong/stone", 30, 22, k =>
        {
            k.Fill(Shape.Oval(0, 2, 14, 9), Palette.Ink.Alpha(.35f));
            k.Fill(Shape.Oval(0, 0, 14, 9), Palette.Lilac);
        }, 4),
        Lock = Picture.Glyph(Glyph.Lock, Palette.Steel),
        Tick = new("mahjong/tick", 100, 100, k => k.Badge(0, 0, 44, Palette.Aqua, Glyph.Check), 12),
        Crown = Picture.Figure("mahjong/map crown", k => k.Crown()),
        Marker = Picture.Figure("mahjong/marker", k => k.Cat(mood: Mood.Joy));

    private static Picture Tile(string name, SKColor color) => new($"mahjong/map {name}", TileArt.Width, TileArt.Height, k => TileArt.DrawSlab(k, color, color.Shade(.45f)), 34);
}
