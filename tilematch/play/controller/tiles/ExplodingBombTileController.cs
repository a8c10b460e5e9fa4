/*
 * Runs the blast shared by the bombs that clear several tiles at once. OnExplodeCo solves the
 * bomb, lets PerformSpecialExplode deal with tiles that answer a hit in their own way, and marks
 * the remaining ones removed, nearest to the anchor first. Subclasses supply the effect, the sound
 * and FlyOff, which only has to move the view. The model is settled without waiting for the
 * flights, and the views are destroyed by a timer, so a flight has to fit into FlightSeconds after
 * its delay.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>Takes tiles off the board without their partners, which therefore become single. The kinds differ in how the tiles fly.</summary>
public abstract class ExplodingBombTileController : BombTileController
{
    protected const float FlightSeconds = 1.1f;
    private const float SecondsPerCell = .04f;

    protected abstract Effect Blast { get; }
    protected abstract Sound Noise { get; }

    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        Vector3 anchor = PlaceOf(bombTarget);
        PlayAt(bombTarget, Blast);
        Noise.Play();
        SolveBomb(bombTarget);
        Level.TilesSolved(Level.MoveReason.NoMove);
        // The filter also acts: PerformSpecialExplode changes the tiles it handles and so keeps
        // them out of the throw. Testing removed first spares tiles that are already gone. A tile
        // without a view counts as lying at the anchor and sorts to the front.
        List<Tile> exploding = [.. bombTarget.affectedTiles.FindAll(tile => !tile.removed && !PerformSpecialExplode(bombTarget.bombTile, tile))
            .OrderBy(tile => Vector3.Distance(TileView.FindByTile(tile)?.targetPosition ?? anchor, anchor))];
        SingleTilesController singles = ControllerSingletons.Instance<SingleTilesController>();
        List<SingleTileActivatorView> activators = singles.SpawnSingleTileActivators(exploding);
        foreach (Tile tile in exploding)
        {
            tile.removed = true;
            if (TileView.FindByTile(tile) is not { } view) continue;
            view.GiveMovesBonusOnSolve(force: true);
            view.SetSortingLayer(SortingLayers.LEVEL_ELEVATED);
            // The blast spreads from the anchor: a tile 3 columns and 4 rows away is 5 cells off
            // and starts after 0.2 seconds.
            float delay = SecondsPerCell * new Vector2(bombTarget.anchorX - tile.x, bombTarget.anchorY - tile.y).Length();
            LevelView.Forget(view);
            view.UnsubscribeEvents();
            view.body.Stop();
            FlyOff(view, anchor, delay);
            view.GameObject.Destroy(delay + FlightSeconds);
        }
        Level.TilesSolved(Level.MoveReason.NoMove);
        yield return singles.AnimateSingleTileActivatorsCo(activators, exploding);
    }

    /// <summary>Throws one tile off the board.</summary>
    protected abstract void FlyOff(TileView view, Vector3 anchor, float delay);

    /// <summary>A throw with a given speed, a turn and the usual gravity.</summary>
    protected static void Hurl(TileView view, Vector2 speed, float turn, float delay)
    {
        const float Gravity = 2600;
        Vector3 start = view.Transform.LocalPosition;
        VelmaroTween.Valore(view.GameObject, 0, FlightSeconds, FlightSeconds).SetDelay(delay).SetOnUpdate((float t) =>
        {
            // Plain ballistics with t as seconds of flight: an upward speed of 500 peaks after
            // about 0.19 seconds and ends about 1020 below the start at 1.1.
            view.Transform.LocalPosition = start + new Vector3(speed.X * t, speed.Y * t - Gravity * t * t / 2, 0);
            view.Transform.LocalAngle = turn * t;
        });
    }

    /// <summary>True for tiles that take the blow in a way of their own.</summary>
    private static bool PerformSpecialExplode(BombTile bomb, Tile tile)
    {
        // Fog is tested before the kind of tile, so a fogged lock loses only its fog to this
        // blast.
        if (tile.addOn is FogAddOn)
        {
            tile.RemoveAddOn<FogAddOn>();
            tile.TriggerUpdated();
            return true;
        }
        if (tile.requiredSolveCount > 1 || tile.addOn is ViralAddOn || tile is LockTile)
        {
            tile.Solve(bomb);
            return true;
        }
        if (tile is FloorTile floorTile)
        {
            floorTile.blocked = false;
            floorTile.TriggerUpdated();
            return true;
        }
        // A key tile sends off its key and is still thrown with the others, while a booster tile
        // yields true and stays out of the throw.
        if (tile is KeyTile) ControllerSingletons.Instance<KeyTileController>().Solve(tile);
        return tile is BoosterTile;
    }
}
