namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>What the slab of a tile looks like in each state.</summary>
public sealed record TileFaces(Picture Accessible, Picture Blocked, Picture Selected, Picture Activated, Picture ActivatedBlocked)
{
    public static readonly TileFaces Plain = Of(TileArt.Free);

    /// <summary>The same look, free or blocked.</summary>
    public static TileFaces Of(Picture face) => new(face, face, TileArt.Selected, TileArt.Activated, TileArt.Activated);
}
