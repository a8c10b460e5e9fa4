/*
 * Shows a tile's face from its counter at each update, but holds the picture set by Shoot until
 * spitsUntil has passed. When the tile is solved, the same .6 s goes to the icon controller and to
 * the delayed destruction.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A slime that makes the board grow. Its lids open as the next time comes near.</summary>
public sealed class ViralSpawnTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    private const float GoneAfter = .6f, SpitsFor = .35f;
    private float spitsUntil;

    private ViralSpawnTile spawnTile => (ViralSpawnTile)tile;

    /// <summary>Pulls the face of somebody who spits.</summary>
    public void Shoot()
    {
        spitsUntil = Now + SpitsFor;
        Play(Clip.StandardTileSelect);
        if (icon is not null) icon.Picture = SpecialArt.ViralShot;
        // The extra .05 s lies past spitsUntil, where PerformUpdate no longer returns early and
        // the lids can replace the spitting face.
        VelmaroTween.DelayedCall(GameObject, OnUpdated, SpitsFor + .05f);
    }

    protected override void PerformUpdate()
    {
        base.PerformUpdate();
        if (icon is null || Now < spitsUntil) return;
        // A counter of 3 or more gives 2, 2 gives 1, and 1 or less gives 0, as does a blocked or
        // solved tile.
        int lids = tile.isAccessible && !tile.solved ? Math.Clamp(spawnTile.counter - 1, 0, 2) : 0;
        icon.Picture = SpecialArt.Viral(lids, isAwake: tile.isAccessible);
    }

    protected override void PerformSolved(Tile causer)
    {
        SetSortingLayer(SortingLayers.LEVEL_EFFECTS);
        ControllerSingletons.Instance<Controller.Tiles.IconTileController>().PerformSolved(this, causer, GoneAfter);
        PlayAnimation(Effects.SlimeBursts, 2);
        MahjongSounds.SlimeGone.Play();
        DestroyLater(GoneAfter);
    }
}
