/*
 * Counts down the floor tiles still to uncover and reports through two events when one is newly
 * free or covered again. Initialize fixes the required count and has to run before Update, since a
 * count left at 0 would make the goal reached at once.
 */
namespace Quillster.Mahjong.Game.Model.Goals;

/// <summary>Uncover the floor tiles of one goal number.</summary>
public sealed class ClearGoal : Goal
{
    private int calculatedRequiredCount;

    /// <summary>A floor tile was uncovered; its clear animation is due.</summary>
    public event Action<FloorTile>? OnFloorTileSolved;

    /// <summary>A tile covers a solved floor tile again.</summary>
    public event Action<FloorTile>? OnFloorTileUnsolved;

    public int number { get; set; }

    public override string name => $"ClearGoal_{number}";

    public override void Initialize(Level level)
    {
        if (requiredCount != -1)
            calculatedRequiredCount = requiredCount;
        else if (number != 0)
            calculatedRequiredCount = level.allFloorTiles.Count(tile => tile.goalNumber == number);
        else
            calculatedRequiredCount = level.layers.Count < 2 ? 0 : level.layers[1].allTiles.Count;
    }

    public override void Update(Level level)
    {
        int remaining = calculatedRequiredCount;
        foreach (FloorTile tile in level.allFloorTiles.FindAll(tile => tile.goalNumber == number))
        {
            remaining -= tile.solvedCount;
            if (tile.solved && !tile.isFullyVisible)
            {
                OnFloorTileUnsolved?.Invoke(tile);
            }
            else if (tile is { solved: false, solving: false, blocked: false, isFullyVisible: true })
            {
                // Set before the event, so that another Update does not announce the same tile
                // twice.
                tile.solving = true;
                OnFloorTileSolved?.Invoke(tile);
            }
        }
        // Surplus is cut off: 3 required and 5 solved give 0, not -2, because reached tests for
        // exactly 0.
        remainingCount = Math.Max(0, remaining);
    }
}
