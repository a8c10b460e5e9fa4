/*
 * Gives the affected icon tiles the icon of the aimed tile by replacing each with a new tile.
 * SwitchTile swaps the tile in the model at once, while Show lets the new view fly in over the old
 * one. The bomb is solved after the swaps, and the activators and TilesSolved follow when the
 * flights are over.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The ghost gives the tiles around the aimed one the same picture.</summary>
public sealed class SwitchBombTileController : BombTileController
{
    private const float TurnSeconds = .6f, TurnInterval = .2f;

    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        Tile? aimed = Level.GetTileAtPosition(bombTarget.anchorX, bombTarget.anchorY);
        // A tile that has an originalTile is judged by that one. If no icon tile is found, the
        // coroutine ends before any effect or change.
        if ((aimed?.originalTile ?? aimed) is not IconTile anchorTile) yield break;
        PlayAt(bombTarget, Effects.Swap);
        Vector3 place = PlaceOf(bombTarget);
        SingleTilesController singles = ControllerSingletons.Instance<SingleTilesController>();
        List<SingleTileActivatorView> activators = singles.SpawnSingleTileActivators(bombTarget.affectedTiles);
        var lowPrioTiles = new List<Tile>();
        float delay = 0;
        foreach (Tile tile in bombTarget.affectedTiles)
        {
            // The aimed tile and tiles without an icon stay as they are but still go into the list
            // for the activators.
            if (tile == anchorTile || tile is not IconTile original)
            {
                lowPrioTiles.Add(tile);
                continue;
            }
            // Looked up before the swap, while the original tile still holds its place.
            TileView? old = TileView.FindByTile(tile);
            IconTile switched = SwitchTile(anchorTile, original, Level.GetNextPartnerId());
            // The list takes the replacement, as the original is no longer on the board.
            lowPrioTiles.Add(switched);
            Show(LevelView.AddTileView(switched), old, place, delay);
            delay += TurnInterval;
        }
        SolveBomb(bombTarget);
        // Four switched tiles start at 0, 0.2, 0.4 and 0.6 seconds; the wait of 1.4 outlasts the
        // last landing at 1.2.
        yield return Wait.Seconds(TurnSeconds + delay);
        yield return singles.AnimateSingleTileActivatorsCo(activators, lowPrioTiles);
        Level.TilesSolved(Level.MoveReason.NoMove);
    }

    /// <summary>The new picture flies in from the aimed tile, the old one fades beneath it.</summary>
    private static void Show(TileView view, TileView? old, Vector3 place, float delay)
    {
        Vector3 goal = view.targetPosition;
        view.Transform.LocalPosition = place with { Z = -80 };
        view.SetSortingLayer(SortingLayers.LEVEL_ELEVATED);
        Flight.To(view, goal, TurnSeconds, 60, Ease.Out, delay).SetOnComplete(() =>
        {
            view.SetSortingLayer(SortingLayers.LEVEL);
            view.Play(Clip.StandardTileSelect);
            MahjongSounds.Swap.Play();
            // The old view is kept until the new one has landed, so the place doesn't stand empty
            // during the flight.
            old?.DestroyView();
        });
        if (old is not null) VelmaroTween.Alpha(old.body.GameObject, 0, TurnSeconds).SetAgisceSuiChildren(true).SetDelay(delay);
    }

    private static IconTile SwitchTile(IconTile anchorTile, IconTile originalTile, int partnerId)
    {
        var switched = (IconTile)originalTile.CreatePartner(false);
        (switched.partnerId, switched.iconNumber, switched.level) = (partnerId, anchorTile.iconNumber, originalTile.level);
        originalTile.addOn?.CopyTo(switched);
        switched.ReplaceAtPosition(originalTile, false);
        switched.level.Validate();
        return switched;
    }
}
