/*
 * Counts the remaining tiles anew at each Update, so a level file cannot set a number: Initialize
 * throws unless it is -1.
 */
namespace Quillster.Mahjong.Game.Model.Goals;

/// <summary>Clear every tile; single tiles go by themselves.</summary>
public sealed class TilesGoal : Goal
{
    public override void Initialize(Level level)
    {
        if (requiredCount != -1)
            throw new InvalidOperationException("required count must be -1 (auto)");
    }

    public override void Update(Level level) => remainingCount = level.remainingTiles.Count(tile => tile is not SingleTile);
}
