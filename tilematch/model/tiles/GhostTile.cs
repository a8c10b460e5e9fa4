namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>An invisible placeholder that neither blocks nor covers.</summary>
public sealed class GhostTile : BlockingTile
{
    public GhostTile() => opaque = false;
}
