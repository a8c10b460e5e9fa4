/*
 * Covers both ends of a bonus move: the bomb marks tiles with a MoveAddOn, and a solved mark flies
 * to the moves counter. While a footprint is in the air its count is held in
 * queuedBonusMovesCount, and on landing it passes to the level's bonusMovesCount. The number of
 * running flights sets how long a new one takes.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The chick leaves footprints on tiles. Solved, each one flies to the counter as a move more.</summary>
public sealed class MovesBombTileController : BombTileController
{
    private const float ApplySeconds = .5f, SolveSeconds = .8f, MoreForEach = .2f, Depth = -90;
    private int runningMovesIconCount;

    /// <summary>A footprint over the board, ready to fly.</summary>
    public static SpriteRenderer CreateMovesIcon(Vector3 place)
    {
        GameObject icon = LevelView.GameObject.Child("Moves icon");
        icon.Transform.LocalPosition = place with { Z = Depth };
        return icon.Add(new SpriteRenderer { Picture = SpecialArt.Footprint, Size = 46, Order = SortingLayers.LEVEL_ELEVATED });
    }

    public void SolveMovesIconInTileView(TileView tileView, int count)
    {
        if (tileView.addOnView?.iconChild is not { } icon) return;
        GameObject copy = Flight.Copy(icon, LevelView);
        // The copy does the flying, so the icon in the view is hidden to keep one footprint from
        // showing twice.
        icon.Enabled = false;
        SolveMovesIcon(copy, count);
    }

    public void SolveMovesIcon(GameObject movesIcon, int count) => LevelView.StartFinishableCoroutine(SolveMovesIconCo(movesIcon, count));

    public override void Clear()
    {
        base.Clear();
        runningMovesIconCount = 0;
    }

    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        Vector3 from = PlaceOf(bombTarget);
        SolveBomb(bombTarget);
        float delay = 0;
        foreach (Tile tile in bombTarget.affectedTiles)
        {
            // Tiles without a view get neither a footprint nor the add-on, and they cost no time.
            if (TileView.FindByTile(tile) is not { } view) continue;
            SpriteRenderer icon = CreateMovesIcon(from);
            Flight.To(icon, view.targetPosition with { Z = Depth }, ApplySeconds, 90, delay: delay).SetOnComplete(() =>
            {
                icon.GameObject.Destroy();
                Mark(tile, view);
            });
            delay += ApplySeconds / 3;
        }
        // Three footprints start at 0, 0.17 and 0.33 seconds, and the wait is 1.5, so the last has
        // landed and marked its tile by then.
        yield return Wait.Seconds(ApplySeconds + delay);
    }

    private static void Mark(Tile tile, TileView view)
    {
        // Checked on landing, because the tile may have changed during the flight. Slime gives way
        // to the footprint, any other add-on stays, and a removed tile gets nothing.
        if (tile.addOn is ViralAddOn) tile.RemoveAddOn<ViralAddOn>();
        if (tile.addOn is not null || tile.removed) return;
        tile.AddAddOn<MoveAddOn>();
        view.InitializeAddOn();
        view.Play(Clip.StandardTileSelect);
        tile.TriggerUpdated();
        MahjongSounds.Selected.Play();
    }

    private IEnumerator SolveMovesIconCo(GameObject icon, int count)
    {
        int order = ++runningMovesIconCount;
        LevelView.queuedBonusMovesCount += count;
        LevelMovesCounterView? counter = LevelTopPanelView.instance?.GetModeView<LevelMovesCounterView>();
        // A lone footprint takes 0.8 seconds, a second one started meanwhile 1.0 and a third 1.2,
        // so footprints set off together arrive one after another.
        float seconds = SolveSeconds + MoreForEach * (order - 1);
        Vector3 goal = counter is null ? new(0, 620, 0) : LevelView.Transform.ToLocal(counter.PlaceInWorld());
        Flight.To(icon.Need<SpriteRenderer>(), goal with { Z = Depth }, seconds, 60, Ease.In);
        VelmaroTween.Punch(icon, 1.8f, 1, seconds);
        yield return Wait.Seconds(seconds);
        icon.Destroy();
        runningMovesIconCount--;
        // The level may be gone after the wait, and then no moves are added.
        if (LevelView.level is not { } level) yield break;
        level.bonusMovesCount += count;
        LevelView.queuedBonusMovesCount -= count;
        counter?.Refresh();
        counter?.PlayMoveAddedAnimation(count > 0);
    }
}
