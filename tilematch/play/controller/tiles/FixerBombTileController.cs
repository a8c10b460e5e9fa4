/*
 * Solves the bomb first and then marks its tiles one by one with a FixerAddOn, pausing after each,
 * so three tiles take 0.45 seconds. The add-on goes to the tile even when it has no view; the view
 * is only told to show it.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The bee puts glue on tiles. Whoever solves them sends a pair elsewhere away.</summary>
public sealed class FixerBombTileController : BombTileController
{
    private const float DropInterval = .15f;

    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        PlayAt(bombTarget, Effects.Glue);
        SolveBomb(bombTarget);
        foreach (Tile tile in bombTarget.affectedTiles)
        {
            tile.AddAddOn<FixerAddOn>();
            if (TileView.FindByTile(tile) is { } view)
            {
                view.InitializeAddOn();
                view.PlayAnimation(Effects.Glue, 1);
                view.Play(Clip.StandardTileSelect);
            }
            MahjongSounds.SlimeOff.Play(1.3f);
            yield return Wait.Seconds(DropInterval);
        }
    }
}
