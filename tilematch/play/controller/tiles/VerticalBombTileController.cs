namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The frog leaps down a column: its tiles hop up and drop out of the picture.</summary>
public class VerticalBombTileController : ExplodingBombTileController
{
    protected override Effect Blast => Effects.ColumnDrop;
    protected override Sound Noise => MahjongSounds.Sweep;

    protected override void FlyOff(TileView view, Vector3 anchor, float delay) => Hurl(view, new(Between(-140, 140), Between(700, 950)), Between(-120, 120), delay);
}
