namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A tile with a picture, which leaves the board together with one that has the same.</summary>
public class IconTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    private const float SolveSeconds = .7f;

    protected IconTile iconTile => (IconTile)tile;

    protected override Picture? GetIconSprite() => iconTile.iconNumber < 0 ? null : BoosterArt.Icon(iconTile.iconNumber, tile.level.booster);

    protected override void PerformSolved(Tile causer)
    {
        if (PerformSolvedViaAddOn(causer)) return;
        if (causer is not IconTile)
        {
            base.PerformSolved(tile);
            return;
        }
        if (tile.solved) ControllerSingletons.Instance<IconTileController>().PerformSolved(this, causer, SolveSeconds);
        if (tile.removed) DestroyLater(SolveSeconds);
    }
}
