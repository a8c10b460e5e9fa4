namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>A little clock: solving the tile gives some seconds.</summary>
public sealed class TimeAddOnView : AddOnView
{
    public override bool PerformSolved(Tile causer)
    {
        if (tile?.addOn is TimeAddOn) tileView!.levelView.StartFinishableCoroutine(ControllerSingletons.Instance<TimeBombTileController>().SolveTimeAddOnCo(this));
        return false;
    }
}
