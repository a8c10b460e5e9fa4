/*
 * Builds the board on screen layer by layer at the start of a level. AddTileViewsCo makes all
 * views hidden, then hands the layers, last one first, to ShowLayerCo, which reveals the tiles and
 * adds them to the shared list of shown views. Between two layers it changes layerOffset, which
 * CalculatePosition adds to each layer's number, and moves the list to its new places.
 * StartLevelCo must have set the board's offset before.
 */
namespace Quillster.Mahjong.Game.View;

// The board appears from the top: each further layer slides in beneath and pushes up what lies there already.
public sealed partial class LevelView
{
    private const float FirstLayerSeconds = .09f, MoreForEachLayer = .012f;

    private IEnumerator AddTileViewsCo()
    {
        MahjongSounds.Start.Play();
        foreach (Tile tile in level!.allTiles) AddTileView(tile).GameObject.SetActive(false);
        yield return null;

        int count = level.layers.Count;
        // With 3 layers the offset runs -2, -1, 0, so each new layer enters at the place of the
        // lowest one.
        layerOffset = 1 - count;
        float seconds = FirstLayerSeconds;
        var shown = new List<TileView>();
        for (int i = count - 1; i >= 0; i--, seconds += MoreForEachLayer)
        {
            yield return ShowLayerCo(level.layers[i], seconds, shown);
            if (i == 0) continue;
            layerOffset = 1 - i;
            bool isLast = layerOffset == 0;
            foreach (TileView view in shown)
            {
                view.CalculateTargetPosition();
                // The move from the layer before may still run and would pull against the new one.
                VelmaroTween.Cancella(view.GameObject);
                VelmaroTween.Muovi(view.GameObject, view.targetPosition, isLast ? 3 * seconds : seconds).SetLocalCoordinate(true)
                    .SetCurvaAnimazione(isLast ? Ease.OutBack(2) : null);
            }
        }
        layerOffset = 0;
    }

    /// <summary>One tile after another, however many of them fall into one frame.</summary>
    private IEnumerator ShowLayerCo(Layer layer, float seconds, List<TileView> shown)
    {
        Tile[] tiles = [.. layer.allTiles];
        float delay = seconds / Math.Max(1, tiles.Count(tile => !tile.isFullyCovered)), due = 0;
        foreach (Tile tile in tiles)
        {
            if (FindTileView(tile) is not { } view) continue;
            view.GameObject.SetActive(true);
            view.UpdatePosition();
            shown.Add(view);
            if (tile.isFullyCovered) continue;
            view.Play(Clip.StandardTileSelect);
            // Time owed is carried from tile to tile: at .01 seconds each and frames of .02, every
            // second tile waits one frame.
            for (due += delay; due >= Clock.FrameLength; due -= Clock.FrameLength) yield return null;
            if (view is FloorTileView) VelmaroTween.DelayedCall(view.GameObject, tile.TriggerUpdated, Between(.5f, 2.5f));
        }
    }
}
