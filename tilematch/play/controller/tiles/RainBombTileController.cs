/*
 * Adds new tiles to the board, first as a preview while the bomb is aimed and then for good.
 * HighlightAffectedTiles and UnhighlightAffectedTiles belong together: the second takes every
 * PreviewTile out of the level again. In the explosion the real tiles stay marked as removed while
 * their views fall, and they join the board together at the end.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The penguin opens its umbrella, and new tiles rain onto the board.</summary>
public sealed class RainBombTileController : BombTileController
{
    private const int GenerateTilesCount = 8, Parallel = 6;
    private const float FallSeconds = .5f, Height = 200;

    public override void HighlightAffectedTiles(BombTarget bombTarget)
    {
        foreach (Tile tile in ((RainBombTile)bombTarget.bombTile).GenerateTiles(bombTarget.anchorX, bombTarget.anchorY, GenerateTilesCount, preview: true))
        {
            LevelView.AddTileView(tile).SetSortingLayer(SortingLayers.LEVEL_ELEVATED);
            // Marked removed so that the preview covers no real tile; Validate then runs with that
            // state.
            tile.removed = true;
        }
        Level.Validate();
    }

    public override void UnhighlightAffectedTiles(BombTarget bombTarget)
    {
        // The array is a copy, since the loop takes tiles out of the very list it would otherwise
        // be walking through.
        foreach (PreviewTile tile in Level.allTiles.OfType<PreviewTile>().ToArray())
        {
            TileView.FindByTile(tile)?.DestroyView();
            tile.layer = null;
            Level.allTiles.Remove(tile);
        }
        Level.Validate();
    }

    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        Vector3 from = PlaceOf(bombTarget) with { Z = -100 };
        PlayAt(bombTarget, Effects.Rain);
        MahjongSounds.Rain.Play();
        SolveBomb(bombTarget);
        List<Tile> tiles = ((RainBombTile)bombTarget.bombTile).GenerateTiles(bombTarget.anchorX, bombTarget.anchorY, GenerateTilesCount, preview: false);
        // Runs while the new tiles still count as present; they are marked removed only
        // afterwards.
        Level.TilesSolved(Level.MoveReason.NoMove);
        // Until all have landed, none of them covers anything.
        foreach (Tile tile in tiles) tile.removed = true;
        Level.Validate();
        TileView[] views = [.. tiles.Select(LevelView.AddTileView)];
        // All views are moved before the first pause, or those still waiting for their turn would
        // already show at their targets.
        foreach (TileView view in views) view.Transform.LocalPosition = from;
        foreach (TileView view in views)
        {
            view.SetSortingLayer(SortingLayers.LEVEL_ELEVATED);
            Flight.To(view, view.targetPosition, FallSeconds, Height).SetOnComplete(() =>
            {
                view.SetSortingLayer(SortingLayers.LEVEL);
                view.Play(Clip.StandardTileSelect);
                MahjongSounds.Selected.Play();
            });
            // A tile sets off about every 0.083 seconds, so up to six are in the air and eight
            // take 0.67 seconds to start.
            yield return Wait.Seconds(FallSeconds / Parallel);
        }
        yield return Wait.Seconds(FallSeconds);
        foreach (Tile tile in tiles) tile.removed = false;
        Level.Validate();
    }
}
