namespace Quillster.Mahjong.Game.View;

/// <summary>Tells the panels around the board about the level that it shows.</summary>
public sealed class LevelViewEvents : SingletonBase<LevelViewEvents>
{
    /// <summary>The level has its icons, but no tile is shown yet.</summary>
    public event Action<Level>? OnLevelLoaded;

    /// <summary>The board stands.</summary>
    public event Action<Level>? OnLevelLoadedViewInitialized;

    public void TriggerLevelLoaded(Level level) => OnLevelLoaded?.Invoke(level);
    public void TriggerLevelLoadedViewInitialized(Level level) => OnLevelLoadedViewInitialized?.Invoke(level);
}
