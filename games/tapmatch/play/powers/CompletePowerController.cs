using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.TapMatch.Levels.Controllers;

/// <summary>Fetches what one icon in the stack needs, from wherever it lies, or a whole triple.</summary>
public sealed class CompletePowerController(LevelView levelView)
{
    private const int Triple = 3;
    private const float FlightSeconds = LevelStackController.DISTANCE_DURATION_FACTOR * 10, ContinuePause = .5f;

    /// <summary>False if there was nothing to fetch.</summary>
    public bool PerformComplete()
    {
        Level level = levelView.level!;
        if (Choose(level) is not var (icon, count)) return false;
        Tile[] tiles = [.. level.allTiles.Where(tile => tile.iconNumber == icon && !tile.stacking)
            .OrderByDescending(tile => (tile.isAccessible ? 100 : 0) + tile.layer!.index).Take(count).OrderBy(tile => tile.x)];
        foreach (Tile tile in tiles) levelView.levelStackController.PerformStacked(tile, true, FlightSeconds);
        return tiles.Length > 0;
    }

    /// <summary>Frees the full stack of a lost level from one icon, and lets the level go on.</summary>
    public void Continue() => levelView.StartFinishableCoroutine(ContinueCo());

    /// <summary>An icon that is nearest to its triple, and how many tiles it lacks.</summary>
    private static (int Icon, int Count)? Choose(Level level)
    {
        if (level.stack.isEmpty)
            return level.accessibleTiles.Count > 0 ? (ListUtil.GetRandomItem(level.accessibleTiles).iconNumber, Triple) : null;
        IGrouping<int, Tile>[] groups = [.. level.stack.tiles.Where(tile => !tile.solved).GroupBy(tile => tile.iconNumber)];
        int most = groups.Max(group => group.Count());
        return (ListUtil.GetRandomItem(groups.Where(group => group.Count() == most).ToArray()).Key, Triple - most);
    }

    private IEnumerator ContinueCo()
    {
        levelView.BlockInput();
        yield return Wait.Seconds(ContinuePause);
        PerformComplete();
        levelView.Continue();
    }
}
