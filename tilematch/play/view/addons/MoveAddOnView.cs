namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>A footprint: solving the tile gives a move.</summary>
public sealed class MoveAddOnView : AddOnView
{
    public override bool PerformSolved(Tile causer)
    {
        if (tile?.addOn is MoveAddOn) ControllerSingletons.Instance<MovesBombTileController>().SolveMovesIconInTileView(tileView!, 1);
        return false;
    }
}
