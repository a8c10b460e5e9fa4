namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A place of the floor under the tiles. The first look at it counts, on the level that the player has reached.</summary>
public class FloorTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    private bool giveCoinsOnReveal;

    public FloorTile floorTile => (FloorTile)tile;

    protected override Effect solveAnimation => Effects.FloorRevealed;

    protected override void AfterInitialize() => giveCoinsOnReveal = tile.level.isCurrentMapLevelNumberUncapped;

    protected override void PerformUpdate()
    {
        if (!giveCoinsOnReveal || !tile.isFullyVisible) return;
        giveCoinsOnReveal = false;
        tile.level.floorTilesRevealedCount++;
        PlayAnimation(solveAnimation, 1);
    }
}
