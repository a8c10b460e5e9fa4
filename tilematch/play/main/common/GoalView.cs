/*
 * Shows one goal of a level, picked by its number, in a centred row with the others. Refresh with
 * a level switches the view off if the level has fewer goals, else names and places it and hands
 * the goal to the inner Refresh. That one sets count, picture and tick, and subclasses may extend
 * it.
 */
namespace Quillster.Mahjong.Main.View.Common;

/// <summary>One goal: its picture, what is left to do, and a tick.</summary>
public class GoalView : BaseView
{
    /// <summary>Which of the level's goals it shows.</summary>
    public required int goalNumber { get; init; }
    public required Image iconChild { get; init; }
    public required Label textChild { get; init; }
    public required GameObject checkChild { get; init; }
    public int distanceBetweenIcons { get; init; } = 160;

    public void Refresh(Level? level)
    {
        if (level is null) return;
        bool isUsed = goalNumber < level.goals.Count;
        GameObject.SetActive(isUsed);
        GameObject.Name = isUsed ? level.goals[goalNumber].name : FormattableString.Invariant($"Goal{goalNumber}");
        if (!isUsed) return;
        // Centres the row: at a distance of 160, three goals stand at -160, 0 and 160, two at -80
        // and 80.
        GameObject.Need<UiBox>().Offset = new(distanceBetweenIcons * goalNumber - distanceBetweenIcons * (level.goals.Count - 1) / 2, 0);
        Refresh(level.goals[goalNumber]);
    }

    public void PlaySolveAnimation() => VelmaroTween.Punch(GameObject, 1.3f, 1, .3f);

    protected virtual void Refresh(Goal goal)
    {
        // A goal that requires 0 shows no number, and a reached one shows its tick instead.
        bool showsCount = goal.requiredCount != 0 && !goal.reached;
        textChild.GameObject.SetActive(showsCount);
        if (showsCount) textChild.Text = FormattableString.Invariant($"{goal.remainingCount}");
        iconChild.Picture = GetSpriteForGoal(goal);
        checkChild.SetActive(goal.reached);
    }

    /// <summary>
    /// A new kind of goal needs a line here, or Refresh throws.
    /// </summary>
    private static Picture GetSpriteForGoal(Goal goal) => goal switch
    {
        KeyGoal => SpecialArt.Key,
        ClearGoal clear => SpecialArt.FloorItem(clear.number, isAwake: true),
        TilesGoal => TileArt.Free,
        _ => throw new ArgumentException($"Unknown goal: {goal.GetType().Name}"),
    };
}
