/*
 * Strikes exactly one tile, whose state and kind decide what the blow does. Fog, ice,
 * multi-blocking and lock tiles leave the switch and share the closing TilesSolved call. The other
 * two branches end the coroutine themselves, the default one after animating the activators for
 * the struck tile.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The robot strikes one tile, or what holds it.</summary>
public sealed class HammerBombTileController : BombTileController
{
    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        // The pattern fits a list of one and names its tile; none or two throw here, before the
        // bomb is solved.
        if (bombTarget.affectedTiles is not [var tile]) throw new InvalidOperationException($"Not 1 affected tile but {bombTarget.affectedTiles.Count}");
        PlayAt(bombTarget, Effects.HammerBlow);
        MahjongSounds.Hammer.Play();
        SolveBomb(bombTarget);
        switch (tile)
        {
            // The first matching case wins, so a fogged ice tile loses its fog and needs another
            // blow for the ice.
            case { addOn: FogAddOn }:
                tile.RemoveAddOn<FogAddOn>();
                tile.TriggerUpdated();
                break;
            case IceTile ice:
                ice.Unblock();
                ice.TriggerUpdated();
                break;
            case MultiBlockingTile or LockTile:
                tile.Solve(bombTarget.bombTile);
                break;
            case ViralSpawnTile spawnTile:
                spawnTile.SolvedViralInfected(1);
                yield break;
            default:
                SingleTilesController singles = ControllerSingletons.Instance<SingleTilesController>();
                List<SingleTileActivatorView> activators = singles.SpawnSingleTileActivators(bombTarget.affectedTiles);
                if (tile is BoosterTile booster) following = Booster.FindByName(booster.boosterName);
                tile.Solve(bombTarget.bombTile);
                Level.TilesSolved(Level.MoveReason.NoMove);
                yield return singles.AnimateSingleTileActivatorsCo(activators, bombTarget.affectedTiles);
                yield break;
        }
        Level.TilesSolved(Level.MoveReason.NoMove);
    }
}
