/*
 * Opens a lock with the key of a solved tile. SolveCo first has the level queue a solve for the
 * closest lock, then flies a copy of the key there, and only on arrival takes the solve off the
 * queue and carries it out.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>Sends the key of a solved tile to the nearest lock.</summary>
public sealed class KeyTileController : BaseController
{
    public void Solve(Tile tile)
    {
        if (tile.level.remainingLockTilesCount > 0) LevelView.StartFinishableCoroutine(SolveCo(tile, TileView.FindByTile(tile) as KeyTileView));
    }

    public IEnumerator SolveCo(Tile tile, KeyTileView? view)
    {
        // With no lock to aim at, the key just disappears and nothing is solved.
        if (Level.QueueSolveClosestLock(tile) is not { } target)
        {
            view?.MakeKeyDisappear(true);
            yield break;
        }
        if (view is not null && TileView.FindByTile(target) is { } lockView)
        {
            GameObject key = Flight.Copy(view.keyIconChild, LevelView);
            view.MakeKeyDisappear(false);
            Vector3 from = key.Transform.LocalPosition, to = lockView.Transform.LocalPosition with { Z = from.Z };
            // A lock 500 away is reached in 0.9 seconds.
            float seconds = Vector3.Distance(from, to) * .0006f + .6f;
            Flight.To(key.Need<SpriteRenderer>(), to, seconds, 150);
            VelmaroTween.Punch(key, 2.5f, 1, seconds);
            yield return Wait.Seconds(seconds);
            key.Destroy();
        }
        // Reached at once when either view is missing, so the lock is solved even if no key can
        // fly.
        target.queuedSolvesCount--;
        target.Solve(tile);
        Level.TilesSolved(Level.MoveReason.NoMove);
    }
}
