/*
 * When its tile is solved and the fixer names a pair, spawns single tiles for both halves and
 * starts the activators' animation. It returns false either way, so the glued tile leaves in its
 * usual manner.
 */
namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>A drop of glue. When its tile goes, a pair elsewhere is told to go by itself.</summary>
public sealed class FixerAddOnView : AddOnView
{
    public override bool PerformSolved(Tile causer)
    {
        if (tile?.addOn is not FixerAddOn fixer || fixer.GetPairToFix() is not { } pair) return false;
        Tile[] tiles = [pair.pairTile1, pair.pairTile2];
        List<TileReplacer> replacers = new SingleTilesInitializer(tile.level, []).SpawnSingleTiles(tiles);
        SingleTilesController controller = ControllerSingletons.Instance<SingleTilesController>();
        List<SingleTileActivatorView> activators = controller.SpawnSingleTileActivators(tiles);
        // All activators are moved here before the coroutine starts, so that their animation
        // begins at the solved tile.
        foreach (SingleTileActivatorView activator in activators) activator.Transform.Position = tileView!.Transform.Position;
        tileView!.levelView.StartFinishableCoroutine(controller.AnimateSingleTileActivatorsCo(activators, replacers, manualMode: true));
        return false;
    }
}
