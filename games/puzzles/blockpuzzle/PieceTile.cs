/*
 * Draws one tile of a piece as a jelly over its shadow. Create builds both sprites under the
 * piece's object; afterwards PieceView passes on availability, highlight and lift. The first two
 * are kept as flags from which Show picks the picture anew, so they may change in either order,
 * while lift only moves and fades the shadow.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>One jelly of a piece. The pivot has eyes, and speaks for all of them.</summary>
public sealed class PieceTile : Component
{
    private static readonly Vector3 offsetSmall = new(0, -5, 0), offsetBig = new(0, -26, 0);
    private static readonly Color colorSmall = ((Color)Palette.Ink).WithAlpha(.3f), colorBig = ((Color)Palette.Ink).WithAlpha(.2f);
    private SpriteRenderer body = null!, shadow = null!;
    private int flavour;
    private bool isAvailable = true, isHighlighted;

    /// <summary>From the pivot.</summary>
    public (int x, int y) Offset { get; private init; }

    /// <summary>
    /// The pictures to expect, each paired with the sprite that wears it: plain, highlighted and
    /// unavailable. PieceView gathers them from its tiles.
    /// </summary>
    internal IEnumerable<(SpriteRenderer Sprite, Picture Picture)> Looks =>
        new[] { Look(true, false), Look(true, true), Look(false, false) }.Select(look => (body, look));

    internal static PieceTile Create(GameObject piece, (int x, int y) offset, Vector2 place, int flavour)
    {
        GameObject thing = piece.Child("Tile");
        thing.Transform.LocalPosition = new(place, 0);
        var tile = new PieceTile
        {
            Offset = offset,
            flavour = flavour,
            shadow = thing.Child("Shadow").Add(new SpriteRenderer { Picture = BlockPuzzleArt.Shade, Size = 100, Color = colorSmall }),
            body = thing.Child("Jelly").Add(new SpriteRenderer { Size = 100, Order = 1 }),
        };
        // This and Show need the sprites made above; the body has no picture until Show gives it
        // one.
        tile.SetLift(0);
        tile.Show();
        return thing.Add(tile);
    }

    public void SetAvailable(bool state)
    {
        isAvailable = state;
        Show();
    }

    /// <summary>It would complete something here.</summary>
    public void SetHighlight(bool state)
    {
        if (isHighlighted == state) return;
        isHighlighted = state;
        Show();
    }

    public void SetLift(float lifted)
    {
        // Halfway up, at .5, the shadow lies 15.5 below the tile.
        shadow.Transform.LocalPosition = Vector3.Lerp(offsetSmall, offsetBig, lifted);
        shadow.Color = Color.Lerp(colorSmall, colorBig, lifted);
    }

    private void Show() => body.Picture = Look(isAvailable, isHighlighted);

    private Picture Look(bool available, bool highlighted)
    {
        // Only the pivot gets a mood, and being unavailable outweighs a highlight.
        Mood? mood = Offset != (0, 0) ? null : !available ? Mood.Sad : highlighted ? Mood.Joy : Mood.Happy;
        return BlockPuzzleArt.Jelly(available ? flavour : BlockPuzzleArt.Stale, highlighted, mood);
    }
}
