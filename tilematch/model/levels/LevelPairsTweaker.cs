namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Rebuilds the partnerships of the board: a tile that lacks partners gets them from covered tiles.</summary>
public sealed class LevelPairsTweaker(Level level)
{
    /// <summary>Tiles still to give partners.</summary>
    private List<PairTile> todos = [];

    /// <summary>Tiles that may be replaced by a partner, best first.</summary>
    private List<PairTile> candidates = [];

    /// <summary>Tiles that may serve as partners as they are.</summary>
    private List<PairTile> searchTiles = [];

    public void TweakAll()
    {
        List<PairTile> tiles = [.. level.remainingTiles.OfType<PairTile>()];
        candidates = [.. tiles.Where(tile => tile.requiredSolveCount == 1).OrderByDescending(tile => tile.isFullyCovered).ThenByDescending(tile => tile.layer!.index)];
        todos = MoveCandidatesToEnd(tiles.OrderBy(tile => tile.isFullyCovered).ThenByDescending(tile => tile.requiredSolveCount));
        searchTiles = MoveCandidatesToEnd(tiles.OrderByDescending(tile => tile.requiredSolveCount));

        while (todos.Count > 0)
        {
            PairTile todo = todos[0];
            TakeOut(todo);
            CreatePartnersWithCandidates(todo, RetrieveRequiredPartnersCount(todo));
        }
        ModelLog.Debug("Done creating partners");
        level.Validate();
        ModelLog.Debug("TweakAll done");
    }

    private List<PairTile> MoveCandidatesToEnd(IEnumerable<PairTile> tiles) => [.. tiles.Except(candidates), .. candidates];

    /// <summary>Finds the partners that the tile already has and returns how many are missing.</summary>
    private int RetrieveRequiredPartnersCount(PairTile todo)
    {
        int missing = todo.requiredSolveCount;
        foreach (PairTile tile in searchTiles.FindAll(tile => tile.pairId == todo.pairId))
        {
            if (missing == 0)
                break;
            if (tile.requiredSolveCount > missing)
                continue;
            missing -= tile.requiredSolveCount;
            TakeOut(tile);
        }
        return missing;
    }

    private void CreatePartnersWithCandidates(PairTile todo, int requiredPartnersCount)
    {
        for (int i = 0; i < requiredPartnersCount; i++)
        {
            if (candidates.Count == 0)
            {
                ModelLog.Debug($"Cannot create partner for {todo}");
                return;
            }
            PairTile candidate = candidates[0];
            TakeOut(candidate);
            Tile partner = todo.CreatePartner(true);
            partner.level = level;
            partner.ReplaceAtPosition(candidate, true);
            ModelLog.Debug($"Created partner for {todo}");
        }
    }

    private void TakeOut(PairTile tile)
    {
        todos.Remove(tile);
        candidates.Remove(tile);
        searchTiles.Remove(tile);
    }
}
