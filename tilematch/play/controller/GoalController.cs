/*
 * Reacts to goal events while a board is being watched. A solved floor tile sends a star to its
 * widget and is counted only after that, whereas an unsolved one changes the goals at once. The
 * star flights share runningFloorTileSolvedAnimations, which staggers those that start close
 * together. The first open sleeper of a level also brings up a hint, once input is free.
 */
using Quillster.Mahjong.Main.View.Common;

namespace Quillster.Mahjong.Game.Controller;

/// <summary>Brings uncovered stars to their goal in the panel, and keeps the panel's goals up to date.</summary>
public sealed class GoalController : BaseController
{
    private int runningFloorTileSolvedAnimations;

    /// <summary>The level whose first sleeper has said what wakes it.</summary>
    private Level? told;

    public void OnFloorTileSolved(FloorTile floorTile)
    {
        if (IsWatched) LevelView.StartFinishableCoroutine(OnFloorTileSolvedCo(floorTile));
    }

    public void OnFloorTileUnsolved(FloorTile floorTile)
    {
        if (!IsWatched) return;
        // The flag goes first, then Validate and UpdateGoals work from it, and the widget is
        // refreshed last to show the result.
        floorTile.solved = false;
        floorTile.level.Validate();
        floorTile.level.UpdateGoals();
        WidgetOf($"ClearGoal_{floorTile.goalNumber}")?.Refresh(floorTile.level);
    }

    public void OnKeyGoalChanged(Goal goal) => Progress(goal);
    public void OnTilesGoalChanged(Goal goal) => Progress(goal);

    /// <summary>A sleeper lies open in its bubble.</summary>
    public void OnSleeperMet(StarFloorTileView sleeper)
    {
        // A second sleeper of the same level stops here; another Level object gets its hint anew.
        if (!IsWatched || told == Level) return;
        told = Level;
        Run(TellSleeperCo(sleeper));
    }

    public override void Clear()
    {
        base.Clear();
        // A flight that is cut short does not reach its own decrement, and a leftover count would
        // delay the stars that come later.
        runningFloorTileSolvedAnimations = 0;
    }

    /// <summary>What a reshuffle tries out is not for the panel.</summary>
    private static bool IsWatched => LevelView.instance is { performTileViewUpdate: true, level: not null };

    private static GoalView? WidgetOf(string goalName) => LevelGoalContainerView.instance?.GetGoalView(goalName);

    private static void Progress(Goal goal)
    {
        if (!IsWatched || WidgetOf(goal.name) is not { } widget) return;
        widget.Refresh(Level);
        widget.PlaySolveAnimation();
    }

    /// <summary>A sleeper may lie open from the start, when the goals are still being told.</summary>
    private static IEnumerator TellSleeperCo(StarFloorTileView sleeper)
    {
        while (LevelView.inputBlocked) yield return null;
        // The sleeper's view may have gone during the wait.
        if (sleeper.Exists()) InfoHintView.instance?.Show(sleeper, "tellSleeper");
    }

    private IEnumerator OnFloorTileSolvedCo(FloorTile floorTile)
    {
        Level level = floorTile.level;
        GoalView? widget = WidgetOf($"ClearGoal_{floorTile.goalNumber}");
        // Without a view or a widget the flight is skipped, but the tile is still counted below.
        if (TileView.FindByTile(floorTile) is StarFloorTileView view && widget is not null) yield return SolveToPositionCo(view, widget);
        widget?.PlaySolveAnimation();
        MahjongSounds.Star.Play();
        floorTile.CountForGoal();
        level.Validate();
        level.UpdateGoals();
        widget?.Refresh(level);
    }

    private IEnumerator SolveToPositionCo(StarFloorTileView view, GoalView widget)
    {
        if (view.bubbleChild.Enabled) view.PlayAnimation(Effects.FogLifts, 1);
        int order = ++runningFloorTileSolvedAnimations;
        // Later stars wait in line but fly faster. The first waits .375 seconds and flies .75, the
        // fourth waits 1.2 and flies .6; from the twelfth on the flight stays at .2.
        float seconds = MathF.Max(.2f, .8f - .05f * order);
        yield return Wait.Seconds(seconds * .5f * order);
        // The copy flies while the original is switched off, so the view itself keeps its place.
        GameObject star = Flight.Copy(view.itemChild, LevelView);
        view.itemChild.Enabled = false;
        Vector3 goal = LevelView.Transform.ToLocal(widget.PlaceInWorld()) with { Z = -90 };
        Flight.To(star.Need<SpriteRenderer>(), goal, seconds, 40, Ease.In);
        if (view.floorTile.goalNumber == 0) VelmaroTween.Valore(star, 0, -900, seconds).SetOnUpdate((float angle) => star.Transform.LocalAngle = angle);
        yield return Wait.Seconds(seconds);
        runningFloorTileSolvedAnimations--;
        star.Destroy();
    }
}
