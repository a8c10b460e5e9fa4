namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Picks the pair of free tiles that the game suggests to the player.</summary>
public sealed class LevelHint(Level level)
{
    private const int KEY_RATING = 10;
    private const int VIRAL_SPAWN_RATING = 10;
    private const int RATING_PER_MOVE = 10;
    private const int VIRAL_ADD_ON_RATING = 5;
    private const int MOVE_ADD_ON_RATING = 10;

    /// <summary>The two best tiles of the best group of matching free tiles, the best first; none when nothing matches.</summary>
    public PairTile[]? GetBestSolvablePair()
    {
        bool hasAccessibleLockTile = level.remainingTiles.Exists(tile => tile is LockTile { originalIsAccessible: true });
        return level.accessiblePairTiles
            .GroupBy(tile => tile.pairId)
            .Select(group => group
                .Select(tile => (Tile: tile, Rating: GetPairTileRating(tile, hasAccessibleLockTile)))
                .OrderByDescending(rated => rated.Rating)
                .Take(2)
                .ToArray())
            .Where(pair => pair.Length == 2)
            .MaxBy(pair => pair[0].Rating + pair[1].Rating)
            ?.Select(rated => rated.Tile)
            .ToArray();
    }

    public int GetPairTileRating(PairTile pairTile, bool hasAccessibleLockTile)
    {
        int kindRating = pairTile switch
        {
            KeyTile => hasAccessibleLockTile ? KEY_RATING : -KEY_RATING,
            ViralSpawnTile => VIRAL_SPAWN_RATING,
            MovesChangerTile movesChanger => RATING_PER_MOVE * movesChanger.movesModifier,
            _ => 0,
        };
        int addOnRating = pairTile.addOn switch
        {
            ViralAddOn => VIRAL_ADD_ON_RATING,
            MoveAddOn => MOVE_ADD_ON_RATING,
            _ => 0,
        };
        // To the right the second cell counts, so a neighbour may stand one cell apart.
        int neighbors = GetNeighborsCount(pairTile, -1) + GetNeighborsCount(pairTile, Level.TILE_SIZE + 1);
        return pairTile.layer!.index + neighbors + kindRating + addOnRating;
    }

    /// <summary>Length of the row of tiles that starts this many cells beside the tile.</summary>
    public int GetNeighborsCount(Tile tile, int delta)
    {
        Layer layer = tile.layer!;
        Tile? neighbor = layer.GetTileAtPosition(tile.x + delta, tile.y) ?? layer.GetTileAtPosition(tile.x + delta, tile.y + 1);
        return neighbor is null ? 0 : 1 + GetNeighborsCount(neighbor, delta);
    }
}
