namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>The level-wide events, shared by all levels played one after another. Listeners detach when they go.</summary>
public sealed class LevelEvents : SingletonBase<LevelEvents>
{
    /// <summary>The new selection, or none.</summary>
    public event Action<Level, Tile?>? OnSelectedTileChanged;

    /// <summary>Tiles remain, but none can be solved.</summary>
    public event Action<Level>? OnUnsolvable;

    /// <summary>A move was counted.</summary>
    public event Action<Level, Level.MoveReason>? OnMove;

    public event Action<Level>? OnTilesSolved;

    /// <summary>The level ended; its finish reason is set.</summary>
    public event Action<Level>? OnFinished;

    /// <summary>A tile took the place of another: old tile, new tile.</summary>
    public event Action<Level, Tile, Tile>? OnTileReplaced;

    public void TriggerSelectedTileChanged(Level level, Tile? tile) => OnSelectedTileChanged?.Invoke(level, tile);

    public void TriggerUnsolvable(Level level) => OnUnsolvable?.Invoke(level);

    public void TriggerMove(Level level, Level.MoveReason moveReason) => OnMove?.Invoke(level, moveReason);

    public void TriggerTilesSolved(Level level) => OnTilesSolved?.Invoke(level);

    public void TriggerFinished(Level level) => OnFinished?.Invoke(level);

    public void TriggerTileReplaced(Level level, Tile oldTile, Tile newTile) => OnTileReplaced?.Invoke(level, oldTile, newTile);
}
