using SkiaSharp;

namespace Quillster.Mahjong.Game.View.Art;

/// <summary>The tiles: thick slabs seen from the upper left, so that a pile shows its height. An art unit is a unit of the board.</summary>
internal static class TileArt
{
    public const float Width = 96, Height = 116;

    // By how much a slab is thick: just as far as the next layer is shifted.
    private const float ThickX = 9, ThickY = 10;
    private const float Radius = 17, Line = 5;

    public static readonly SKColor Ivory = Palette.Cream, Back = Palette.Felt;

    public static readonly Picture Free = Slab("free", Ivory), Selected = Slab("selected", Palette.Sun.Tint(.35f)), Activated = Slab("activated", Palette.Lime.Tint(.35f));

    /// <summary>A frame around a tile that is worth a look.</summary>
    public static readonly Picture Hint = new("mahjong/hint", Width, Height, k =>
    {
        SKPath frame = Shape.Box(0, 0, Width + 8, Height + 8, Radius + 4);
        k.Stroke(frame, Palette.Ink, 13);
        k.Stroke(frame, Palette.Sun, 8);
    }, 16);

    /// <summary>In the shade: what cannot be taken now.</summary>
    public static readonly Color Shade = Palette.Hex(0x8F83BE), DeepShade = Palette.Hex(0x75699F);

    /// <summary>A slab of one colour, with anything drawn on its face in a box of 100 units.</summary>
    public static Picture Slab(string name, SKColor face, SKColor? back = null, Action<ArtKit>? mark = null) => new($"mahjong/slab/{name}", Width, Height, k =>
    {
        DrawSlab(k, face, back ?? Back);
        mark?.Invoke(k);
    }, 34);

    public static void DrawSlab(ArtKit k, SKColor face, SKColor back)
    {
        SKPath top = Shape.Box(0, 0, Width - 3, Height - 3, Radius), body = top, lid = top;
        for (int i = 1; i <= 5; i++) body = body.Plus(top.Move(ThickX * i / 5, ThickY * i / 5));
        for (int i = 1; i <= 3; i++) lid = lid.Plus(top.Move(ThickX * i / 6, ThickY * i / 6));
        // The shadow falls where lower tiles lie: neighbours of the same layer cover it.
        k.Shadow(body.Move(7, 4), 12, .42f);
        k.Stroke(body, Palette.Ink, Line * 2);
        k.Fill(body, back.Shade(.12f));
        k.Fill(lid, face.Shade(.3f));
        k.Body(top, face, 5, line: 1.2f);
    }
}
