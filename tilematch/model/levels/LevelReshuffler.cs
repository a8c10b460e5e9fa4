/*
 * Repeats whole tries until the board is good enough or the tries run out. Each try shuffles the
 * tiles in place, validates the level, reinitializes it and compares its solvable tiles with a
 * target that sinks from try to try. No try is undone, so the next one starts from its result and
 * the last one stands, even if it missed the target. Two static predicates decide which tiles take
 * part and which of those stay where they are.
 */
namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>
/// Gets a stuck board going again: tiles change places, those that must stay trade icons, and the board gets
/// new icons until enough free tiles can be solved.
/// </summary>
public sealed class LevelReshuffler(Level level)
{
    /// <summary>Each try asks for this much less of a solvable tile.</summary>
    private const float TARGET_STEP = 0.33333334f;

    private static Random Random => ModelHost.Current.Services.Random;

    public void Reshuffle()
    {
        double startTime = ModelHost.Current.Services.RealTime();
        float target = level.accessibleTiles.Count;
        // Small boards get more tries: 20 tiles give 60 / 20 + 5 = 8, more than 60 give 5. The
        // check for 0 avoids a division by zero.
        int maxTries = (level.remainingTiles.Count > 0 ? 60 / level.remainingTiles.Count : 0) + 5;
        ModelLog.Debug($"Reshuffle: starting to find {target} sovlable tiles");

        int tries = 0;
        int uninitialized;
        do
        {
            MoveTiles();
            level.Validate();
            // With 9 free tiles the first try needs more than 8 solvable ones, as the target is
            // about 8.67. Uninitialized tiles force another try whatever the target.
            target -= TARGET_STEP;
            uninitialized = level.ReInitialize(false, true);
            level.Validate();
            tries++;
        }
        while (tries < maxTries && (uninitialized != 0 || target > level.solvableTiles.Count));

        level.ClearSelectedTile();
        level.reshufflesCount++;
        foreach (Tile tile in level.remainingTiles)
            tile.TriggerUpdated();
        double milliseconds = (ModelHost.Current.Services.RealTime() - startTime) * 1000;
        ModelLog.Debug($"{tries}/{maxTries} reshuffle tries with {uninitialized} uninitialized tiles "
            + $"took {milliseconds:0}ms - now {level.solvableTiles.Count} solvable tiles");
    }

    public static bool IsTileToReshuffle(Tile? tile) => tile is PairTile and not (ViralSpawnTile or BoosterTile);

    /// <summary>Keeps its place and only trades its icon.</summary>
    public static bool IsPersistentIconTile(Tile? tile) =>
        tile is MultiTile or IceTile or MovesChangerTile or IconTile { addOn: FogAddOn or ViralAddOn or EnclosedAddOn or MoveAddOn or TimeAddOn };

    private void MoveTiles()
    {
        List<Tile> toMove = level.remainingTiles.FindAll(IsTileToReshuffle);
        // This list does not shrink below, so a tile that has moved can be moved again.
        List<Tile> movable = toMove.FindAll(tile => !IsPersistentIconTile(tile));
        List<IconTile> iconTiles = [.. level.remainingTiles.OfType<IconTile>()];
        while (toMove.Count > 1)
        {
            Tile tile = ListUtil.RemoveRandomItem(toMove);
            Tile other;
            if (IsPersistentIconTile(tile))
            {
                var iconTile = (IconTile)tile;
                // The draw may hit the tile itself, which changes nothing. A trade keeps the
                // number of tiles per icon.
                IconTile otherIconTile = ListUtil.GetRandomItem(iconTiles);
                (iconTile.iconNumber, otherIconTile.iconNumber) = (otherIconTile.iconNumber, iconTile.iconNumber);
                other = otherIconTile;
            }
            else
            {
                other = ListUtil.GetRandomItem(movable);
                toMove.Remove(other);
                SwapPlaces(tile, other);
            }
            tile.TriggerUpdated();
            other.TriggerUpdated();
        }
    }

    private static void SwapPlaces(Tile tile, Tile other)
    {
        if (tile == other)
            return;
        (int x, int y, Layer? layer) = (tile.x, tile.y, tile.layer);
        (int otherX, int otherY, Layer? otherLayer) = (other.x, other.y, other.layer);
        // Both layers are cleared first, so the two tiles never hold the same position on the same
        // layer.
        tile.layer = null;
        other.layer = null;
        Place(tile, otherX, otherY, otherLayer);
        Place(other, x, y, layer);
    }

    private static void Place(Tile tile, int x, int y, Layer? layer)
    {
        tile.x = x;
        tile.y = y;
        tile.layer = layer;
    }
}
