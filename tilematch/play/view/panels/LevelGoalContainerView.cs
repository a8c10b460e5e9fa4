namespace Quillster.Mahjong.Game.View;

/// <summary>The row of goals above the board.</summary>
public sealed class LevelGoalContainerView : SingletonBaseView<LevelGoalContainerView>
{
    public required LevelGoalView[] goalViews { get; init; }

    public LevelGoalView? GetGoalView(string goalName) => Array.Find(goalViews, view => view.GameObject.ActiveSelf && view.Name == goalName);

    protected override void Created()
    {
        base.Created();
        LevelViewEvents.instance.OnLevelLoaded += OnLevelLoaded;
    }

    /// <summary>The counter shows the tiles already: a goal that asks for all of them says nothing new.</summary>
    private void OnLevelLoaded(Level level)
    {
        bool isOnlyTiles = level.goals.TrueForAll(static goal => goal is TilesGoal { requiredCount: <= 0 });
        foreach (LevelGoalView view in goalViews)
            if (isOnlyTiles) view.GameObject.SetActive(false);
            else view.Refresh(level);
    }
}
