namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The crab runs along a row and sweeps it to both sides.</summary>
public class HorizontalBombTileController : ExplodingBombTileController
{
    protected override Effect Blast => Effects.RowSweep;
    protected override Sound Noise => MahjongSounds.Sweep;

    protected override void FlyOff(TileView view, Vector3 anchor, float delay)
    {
        float way = view.targetPosition.X < anchor.X - 1 ? -1 : 1;
        Hurl(view, new(way * Between(900, 1300), Between(250, 500)), -way * Between(200, 420), delay);
    }
}
