using SkiaSharp;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Lays out what a tutorial speaks of: tiles as they look on the board, and signs between them.</summary>
internal sealed class TutorialStage(UiBox box)
{
    private const float Scale = 1.5f, IconSize = 76, MarkerSize = 42, SignSize = 56;
    private static readonly Vector2 corner = new(28, 36);
    private readonly List<Image> last = [];
    private Vector2 place;

    /// <summary>A tile that shows one of the board's pictures, or whatever is put on it afterwards.</summary>
    public TutorialStage Tile(float x, int icon = -1, TileFaces? faces = null, float y = 0)
    {
        last.Clear();
        place = new(x, y);
        Put((faces ?? TileFaces.Plain).Accessible, 100);
        return icon < 0 ? this : On(IconSets.Mahjong[icon]);
    }

    public TutorialStage On(Picture thing, float size = IconSize) => Put(thing, size);

    /// <summary>Something that covers the whole tile.</summary>
    public TutorialStage Over(Picture thing) => Put(thing, 100);

    /// <summary>A marker at the tile's corner.</summary>
    public TutorialStage Marked(Picture marker) => Put(marker, MarkerSize, corner);

    /// <summary>The tile cannot be taken.</summary>
    public TutorialStage InShade()
    {
        foreach (Image part in last) part.Color = TileArt.Shade;
        return this;
    }

    public TutorialStage Thing(float x, Picture thing, float size = 130)
    {
        place = new(x, 0);
        return Put(thing, size);
    }

    public TutorialStage Sign(float x, Glyph glyph, SKColor color, float y = 0)
    {
        place = new(x, y);
        return Put(Picture.Glyph(glyph, color), SignSize);
    }

    private TutorialStage Put(Picture picture, float size, Vector2 aside = default)
    {
        UiBox part = Ui.Art(box, picture, place + aside * Scale, new Vector2(picture.Width, picture.Height) * size / 100 * Scale);
        last.Add(part.GameObject.Need<Image>());
        return this;
    }
}
