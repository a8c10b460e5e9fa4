/*
 * Solves a tile that has no partner, after a short warm-up. Solve queues the work and SolveCo does
 * it: it waits for the level view, clears fog, sends the blast wave, and removes the tile from the
 * model before its view.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>A tile without a partner warms up, sends a shock through its neighbours and is gone.</summary>
public sealed class SingleTileController : BaseController
{
    private const float WarmUpSeconds = .7f, FogSeconds = .3f;

    public void Solve(SingleTile singleTile) => LevelView.QueueFinishableCoroutine(SolveCo(singleTile));

    public IEnumerator SolveCo(SingleTile singleTile)
    {
        while (!LevelView.levelViewInitialized) yield return null;
        Level level = singleTile.level;
        TileView? view = TileView.FindByTile(singleTile);
        view?.PlayAnimation(Effects.WarmUp, 1);
        view?.Play(Clip.StandardTileAffected);
        if (singleTile.addOn is FogAddOn)
        {
            singleTile.RemoveAddOn<FogAddOn>();
            singleTile.TriggerUpdated();
            // Fog adds its own pause, making it 1 second instead of 0.7 before the shock.
            yield return Wait.Seconds(FogSeconds);
        }
        yield return Wait.Seconds(WarmUpSeconds);
        ControllerSingletons.Instance<BlastWaveController>().Animate(singleTile.x, singleTile.y, singleTile.layer!.index);
        singleTile.removed = true;
        level.TilesSolved(Level.MoveReason.SingleTile);
        // Lowered after TilesSolved, so during that call this solve still counts as running.
        level.runningSingleTileSolves--;
        // The view may have gone during the waits; the model is finished by now, and only the
        // sparkle is skipped.
        if (!view.Exists()) yield break;
        view.PlayAnimation(Effects.Sparkle, 3);
        MahjongSounds.Star.Play();
        view.DestroyView();
    }
}
