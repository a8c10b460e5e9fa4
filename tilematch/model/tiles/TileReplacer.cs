namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A prepared replacement of a tile. Without an existing tile, the new one is to be added to the board.</summary>
public sealed class TileReplacer(Tile? existingTile, Tile newTile)
{
    public Tile? existingTile { get; } = existingTile;

    public Tile newTile { get; } = newTile;

    public void Replace(bool triggerEvent)
    {
        Tile existing = existingTile ?? throw new InvalidOperationException("No tile to replace!");
        newTile.level = existing.level;
        newTile.ReplaceAtPosition(existing, triggerEvent);
    }
}
