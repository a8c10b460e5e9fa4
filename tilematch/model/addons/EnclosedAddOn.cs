namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>Encloses the tile until one of its sides is free of ice and of other enclosed tiles.</summary>
public sealed class EnclosedAddOn(Tile carrier) : AddOn(carrier)
{
    public override bool IsCompatibleWith(Tile? tile) => tile is StandardTile or MovesChangerTile or KeyTile or SingleTile;

    public bool CanReveal() => !BlockedAt(-1) || !BlockedAt(Level.TILE_SIZE);

    /// <summary>Whether ice or an enclosed tile stands in the column this many cells from the tile.</summary>
    private bool BlockedAt(int deltaX) => IsBlocker(deltaX, 0) || IsBlocker(deltaX, 1);

    private bool IsBlocker(int deltaX, int deltaY) =>
        tile.layer!.GetTileAtPosition(tile.x + deltaX, tile.y + deltaY) is IceTile or { addOn: EnclosedAddOn };
}
