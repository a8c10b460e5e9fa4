namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A tile with the booster's animal. A solved pair of them fires the booster.</summary>
public sealed class BoosterTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    private const float SolveSeconds = .7f;

    public BoosterTile boosterTile => (BoosterTile)tile;

    /// <summary>Leaves like any other tile, for those who have shown the rest.</summary>
    public void OriginalPerformSolved(Tile causer) => base.PerformSolved(causer);

    protected override void PerformSolved(Tile causer)
    {
        if (causer is not BoosterTile)
        {
            base.PerformSolved(causer);
            return;
        }
        if (causer != tile) Booster.FindByName(boosterTile.boosterName)!.SpawnBomb();
        if (tile.solved) ControllerSingletons.Instance<IconTileController>().PerformSolved(this, causer, SolveSeconds);
        if (tile.removed) DestroyLater(SolveSeconds);
    }
}
