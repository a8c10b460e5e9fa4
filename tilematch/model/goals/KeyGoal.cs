namespace Quillster.Mahjong.Game.Model.Goals;

/// <summary>Use a number of keys.</summary>
public sealed class KeyGoal : Goal
{
    /// <summary>A solved pair of key tiles is one used key. Surplus keys do no harm.</summary>
    public override void Update(Level level) =>
        remainingCount = Math.Max(0, requiredCount - level.allTiles.Count(tile => tile is KeyTile { removed: true }) / 2);
}
