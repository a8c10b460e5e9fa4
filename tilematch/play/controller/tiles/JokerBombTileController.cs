/*
 * Takes one tile of whatever kind through a single Solve call and then animates its activators.
 * The activators are spawned before the bomb and the tile are solved.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The cat in the jester's cap makes one tile vanish, whatever it is.</summary>
public sealed class JokerBombTileController : BombTileController
{
    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        // Any count but one throws before an effect plays or the board changes.
        if (bombTarget.affectedTiles is not [var tile]) throw new InvalidOperationException($"Not 1 affected tile but {bombTarget.affectedTiles.Count}");
        PlayAt(bombTarget, Effects.JokerTrick);
        MahjongSounds.Joker.Play();
        SingleTilesController singles = ControllerSingletons.Instance<SingleTilesController>();
        List<SingleTileActivatorView> activators = singles.SpawnSingleTileActivators(bombTarget.affectedTiles);
        SolveBomb(bombTarget);
        if (tile is BoosterTile booster) following = Booster.FindByName(booster.boosterName);
        // These kinds can ask for several solves; with the count set to 1, the one call below is
        // enough.
        if (tile is MultiBlockingTile or LockTile) tile.requiredSolveCount = 1;
        tile.Solve(bombTarget.bombTile);
        Level.TilesSolved(Level.MoveReason.NoMove);
        yield return singles.AnimateSingleTileActivatorsCo(activators, bombTarget.affectedTiles);
    }
}
