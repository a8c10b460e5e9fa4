/*
 * Puts clocks on tiles and later turns a solved clock into seconds. OnExplodeCo gives the tile its
 * add-on at once and only delays the marker's flight from the bomb. SolveTimeAddOnCo flies a copy
 * of the icon to the timer, and the bonus is given when it arrives.
 */
using Quillster.Mahjong.Game.View.AddOns;

namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The snail leaves clocks on tiles. Solved, each one gives some seconds.</summary>
public sealed class TimeBombTileController : BombTileController
{
    private const int BonusSeconds = 4;
    private const float ApplySeconds = .5f, SolveSeconds = .8f;

    public IEnumerator SolveTimeAddOnCo(TimeAddOnView timeAddOnView)
    {
        GameObject icon = Flight.Copy(timeAddOnView.iconChild!, LevelView);
        LevelTimerView? timer = LevelTopPanelView.instance?.GetModeView<LevelTimerView>();
        // Without a timer view the clock flies to a fixed spot high on the board.
        Vector3 goal = timer is null ? new(0, 620, 0) : LevelView.Transform.ToLocal(timer.PlaceInWorld());
        Flight.To(icon.Need<SpriteRenderer>(), goal with { Z = -90 }, SolveSeconds, 60, Ease.In);
        VelmaroTween.Punch(icon, 1.8f, 1, SolveSeconds);
        yield return Wait.Seconds(SolveSeconds);
        icon.Destroy();
        timer?.PlayTimeAddedAnimation();
        LevelView.level?.GiveTimeBonus(BonusSeconds);
    }

    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        Vector3 from = PlaceOf(bombTarget);
        SolveBomb(bombTarget);
        float delay = 0;
        foreach (Tile tile in bombTarget.affectedTiles)
        {
            if (TileView.FindByTile(tile) is not { } view) continue;
            tile.AddAddOn<TimeAddOn>();
            view.InitializeAddOn();
            if (view.addOnView is not { } marker) continue;
            // The marker's resting place is noted before it is moved to the bomb, since the flight
            // has to end there.
            Vector3 home = marker.Transform.LocalPosition;
            marker.Transform.Position = LevelView.Transform.ToWorld(from);
            SortingLayers.Set(marker.GameObject, SortingLayers.LEVEL_ELEVATED);
            Flight.To(marker, home, ApplySeconds, 60, Ease.InOut, delay).SetOnComplete(() => SortingLayers.Set(marker.GameObject, SortingLayers.LEVEL));
            delay += ApplySeconds / 3;
        }
        // Two markers start at 0 and 0.17 seconds, and the wait is 0.83, past the last landing at
        // 0.67.
        yield return Wait.Seconds(ApplySeconds + delay);
    }
}
