/*
 * Fills a list of new tiles up to a limit given at construction, in steps that run from the most
 * to the least needed. Each tile is tried out on the real level: it is added at a random floor
 * position, falls down, and stays only if validation finds it accessible. Later tiles are
 * therefore checked against earlier ones. At the end the whole batch is marked removed and
 * returned. The list and the count last as long as the object, so a second run would count the
 * tiles of the first.
 */
using System.Globalization;

namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>
/// Gets a stuck board going by adding tiles: partners for lonely ones first, then pairs for tiles that lie on
/// their own partner, then random pairs.
/// </summary>
public sealed class LevelUnsolvableSpawner(Level level, int totalTilesToSpawnCount)
{
    private const int MAX_TRIES = 11;
    private const int BOOSTER_PAIR_PERCENT = 30;

    private readonly List<Tile> spawnedTiles = [];
    private readonly List<FloorTile> floorTiles = [];

    /// <summary>
    /// With a limit of 5, a pair still fits after 3 tiles but not after 4, so an odd remainder can
    /// stay unused.
    /// </summary>
    private bool HasRoomForPair => spawnedTiles.Count + 2 <= totalTilesToSpawnCount;

    /// <summary>Adds the tiles and returns them marked removed, for the caller to bring onto the board.</summary>
    public List<Tile> Spawn()
    {
        double startTime = ModelHost.Current.Services.RealTime();
        ModelLog.Debug("LevelUnsolableSpawner SPAWN!!");
        AddTiles();
        if (spawnedTiles.Count == 0)
            throw new InvalidOperationException("No tiles spawned!");
        // The marking waits until the batch is complete, because the tiles must take part in
        // validation while others are being placed.
        foreach (Tile tile in spawnedTiles)
            tile.removed = true;
        level.Validate();
        ModelLog.Debug($"TOOK {(ModelHost.Current.Services.RealTime() - startTime) * 1000:0}ms");
        return spawnedTiles;
    }

    private void AddTiles()
    {
        List<PairTile> remaining = [.. level.remainingTiles.OfType<PairTile>().Where(LonelyTilesFinder.IsPairTileSearchingPartner)];
        // The lookups and the list below are filled at once, so they describe the board before any
        // tile was added.
        ILookup<string, PairTile> remainingByPairId = remaining.ToLookup(tile => tile.pairId);
        ILookup<string, PairTile> freeByPairId = remaining.Where(tile => tile.isAccessible).ToLookup(tile => tile.pairId);
        ILookup<string, PairTile> hiddenByPairId = remaining.Where(tile => !tile.isAccessible).ToLookup(tile => tile.pairId);
        List<PairTile> loneFreeTiles = [.. freeByPairId.Where(group => group.Count() == 1).Select(group => group.Single())];

        // One free tile and no hidden ones of its id. Such an id cannot turn up in the uneven ones
        // below, which need a hidden tile, so no id is served by both steps.
        IEnumerable<string> partnerless = loneFreeTiles.Select(tile => tile.pairId).Where(pairId => remainingByPairId[pairId].Count() == 1);
        if (!AddTilesFor(partnerless, "Add partner for accessible pair tile without partner"))
            return;
        IEnumerable<string> uneven = hiddenByPairId.Select(group => group.Key).Where(pairId => remainingByPairId[pairId].Count() % 2 != 0);
        // Checked after the first step, whose partners may have made tiles solvable. One free and
        // two hidden tiles of an id make 3, so that id gets one more.
        if (level.solvableTiles.Count > 0 && !AddTilesFor([.. uneven], "Add partner for inaccessible pair tile"))
            return;

        foreach (PairTile tile in loneFreeTiles)
        {
            if (!HasRoomForPair || !TileOnTopOfPartner(tile))
                continue;
            ModelLog.Debug($"Add pair for accessible tile on top of inaccessible partner: {tile.pairId}");
            // Two tiles are added, one for the free tile and one for the covered partner, which
            // keeps the count of the id even.
            AddPair(tile.pairId, tile.pairId);
        }
        // Each round adds two tiles or throws, so the loop ends.
        while (HasRoomForPair)
            AddRandomPair();
    }

    /// <summary>False when no more tiles may be added.</summary>
    private bool AddTilesFor(IEnumerable<string> pairIds, string reason)
    {
        foreach (string pairId in pairIds)
        {
            ModelLog.Debug($"{reason}: {pairId}");
            if (!AddTile(pairId))
                return false;
        }
        return true;
    }

    private void AddPair(string pairId1, string pairId2)
    {
        AddTile(pairId1);
        AddTile(pairId2);
    }

    private void AddRandomPair()
    {
        List<PairTile> free = level.accessiblePairTiles;
        // Draws from 70 to 99 count, which is 30 of 100. With fewer than two free tiles a booster
        // is the only source.
        bool wantsBooster = free.Count < 2 || ModelHost.Current.Services.Random.Next(100) >= 100 - BOOSTER_PAIR_PERCENT;
        if (wantsBooster && level.booster is { } booster)
        {
            ModelLog.Debug($"Add random booster pair: {booster.spawnBoosterTileTypeName}");
            AddPair(booster.spawnBoosterTileTypeName, booster.spawnBoosterTileTypeName);
        }
        else if (free.Count >= 2)
        {
            (string first, string second) = (ListUtil.RemoveRandomItem(free).pairId, ListUtil.RemoveRandomItem(free).pairId);
            ModelLog.Debug($"Add random tiles: {first}, {second}");
            AddPair(first, second);
        }
        else
            throw new InvalidOperationException("Neither free tiles nor a booster to spawn a pair from!");
    }

    /// <summary>Adds a tile where it is free, not over its own kind. True while more tiles may be added.</summary>
    private bool AddTile(string pairId)
    {
        Tile tile = CreateTile(pairId);
        // A layer that is set means the tile found its place. Rejected positions use up a try too.
        for (int tries = 0; tries < MAX_TRIES && tile.layer is null; tries++)
        {
            FloorTile place = TakeRandomFloorTile();
            if (LevelHasPairIdAtPosition(place.x, place.y, pairId) || spawnedTiles.Exists(other => other.x == place.x && other.y == place.y))
                continue;
            PlaceIfFree(tile, place);
        }
        // A tile that found no place is listed as well, without a layer, and counts toward the
        // limit.
        spawnedTiles.Add(tile);
        return spawnedTiles.Count < totalTilesToSpawnCount;
    }

    private Tile CreateTile(string pairId)
    {
        // An id with the icon prefix carries the icon number after it, so a rest of 12 gives icon
        // 12. Any other id is taken as a type name for the factory.
        Tile tile = pairId.StartsWith(IconTile.PAIR_ID_PREFIX, StringComparison.Ordinal)
            ? new StandardTile { iconNumber = int.Parse(pairId.AsSpan(IconTile.PAIR_ID_PREFIX.Length), CultureInfo.InvariantCulture) }
            : TileFactory.NewInstance(pairId);
        tile.level = level;
        return tile;
    }

    private void PlaceIfFree(Tile tile, FloorTile place)
    {
        int number = ModelHost.Current.NextNumber("LUS");
        tile.name = $"LUS_{number}";
        tile.x = place.x;
        tile.y = place.y;
        tile.layer = level.GetFirstEmptyLayer();
        level.allTiles.Add(tile);
        tile.FallDownAfterAdd();
        level.Validate();
        // Accessibility is known only after the fall and the validation. On failure the layer is
        // cleared, which tells the caller to try again, and the second validation brings the
        // level's state up to date without the tile.
        if (tile.isAccessible)
            return;
        tile.layer = null;
        level.allTiles.Remove(tile);
        level.Validate();
    }

    /// <summary>Draws without putting back until every floor tile has had its turn.</summary>
    private FloorTile TakeRandomFloorTile()
    {
        // The pool outlives a single tile, so successive tiles are spread over different floor
        // positions before any repeats.
        if (floorTiles.Count == 0)
            floorTiles.AddRange(level.allFloorTiles);
        return ListUtil.RemoveRandomItem(floorTiles);
    }

    private bool LevelHasPairIdAtPosition(int x, int y, string pairId) =>
        level.layers.Exists(layer => LayerHasPairIdAtPosition(layer, x, y, pairId));

    private static bool LayerHasPairIdAtPosition(Layer layer, int x, int y, string pairId) =>
        layer.GetTileAtPosition(x, y) is PairTile { solved: false } tile && tile.pairId == pairId;

    private static bool TileOnTopOfPartner(PairTile tile)
    {
        // Looks through all lower layers, not just the next one, and needs a tile that is on a
        // layer.
        for (Layer? layer = tile.layer!.GetPrevious(); layer is not null; layer = layer.GetPrevious())
        {
            // Walks the tile's square row by row, so a partner that is only partly covered is
            // found too. With a size of 2, cell 3 would be x + 1, y + 1.
            for (int cell = 0; cell < Level.TILE_SIZE * Level.TILE_SIZE; cell++)
            {
                if (LayerHasPairIdAtPosition(layer, tile.x + cell % Level.TILE_SIZE, tile.y + cell / Level.TILE_SIZE, tile.pairId))
                    return true;
            }
        }
        return false;
    }
}
