/*
 * Connects a shown goal to the goal controller: once the base class has refreshed the view, the
 * kind of goal decides which of the controller's handlers follow it.
 */
using Quillster.Mahjong.Main.View.Common;

namespace Quillster.Mahjong.Game.View;

/// <summary>A goal in the panel above the board, which the goal controller keeps alive.</summary>
public sealed class LevelGoalView : GoalView
{
    protected override void Refresh(Goal goal)
    {
        base.Refresh(goal);
        GoalController controller = ControllerSingletons.Instance<GoalController>();
        switch (goal)
        {
            case TilesGoal:
                // Taking the handler off first leaves exactly one subscription, however often the
                // view is refreshed; with none there yet, the removal does nothing. Without it,
                // one change would be handled several times. The cases below keep the same rule.
                goal.OnRemainingCountChanged -= controller.OnTilesGoalChanged;
                goal.OnRemainingCountChanged += controller.OnTilesGoalChanged;
                break;
            case KeyGoal:
                goal.OnRemainingCountChanged -= controller.OnKeyGoalChanged;
                goal.OnRemainingCountChanged += controller.OnKeyGoalChanged;
                break;
            case ClearGoal clear:
                clear.OnFloorTileSolved -= controller.OnFloorTileSolved;
                clear.OnFloorTileSolved += controller.OnFloorTileSolved;
                clear.OnFloorTileUnsolved -= controller.OnFloorTileUnsolved;
                clear.OnFloorTileUnsolved += controller.OnFloorTileUnsolved;
                break;
        }
    }
}
