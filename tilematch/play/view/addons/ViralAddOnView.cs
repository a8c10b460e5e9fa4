/*
 * Passes the solve of an infected tile on to the closest spawn tile and returns true, as the
 * controller then handles how the tile leaves. With no spawn tile found, it reports to the level
 * instead and returns false.
 */
namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>Slime on a tile. Solved, the tile hits the one who spat.</summary>
public sealed class ViralAddOnView : AddOnView
{
    public override bool PerformSolved(Tile causer)
    {
        if (tile?.addOn is not ViralAddOn infection) return false;
        if (infection.FindClosestViralSpawnTile() is not { } spawnTile)
        {
            ViralSpawnTile.SolvedViralInfected(tile.level, 1);
            return false;
        }
        ControllerSingletons.Instance<ViralSpawnTileController>().OnViralTileSolved(tileView!, causer, spawnTile);
        MahjongSounds.SlimeOff.Play();
        return true;
    }

    protected override void Attach() => tileView!.faces = SpecialArt.ViralFaces;

    protected override void OnDetach(TileView tileView)
    {
        base.OnDetach(tileView);
        // A solved or fully covered tile loses its slime without the burst.
        if (!tileView.tile.solved && !tileView.tile.isFullyCovered) tileView.PlayAnimation(Effects.SlimeBursts, 2);
    }
}
