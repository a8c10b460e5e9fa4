/*
 * Keeps the tile's icon and other parts out of sight on attaching and again on each update, and
 * lets the icon return on detaching if the tile is not fully covered.
 */
namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>A sleeping cloud that hides what the tile shows.</summary>
public sealed class FogAddOnView : AddOnView
{
    public override void PerformUpdate()
    {
        base.PerformUpdate();
        ShowDynamicTileViewItems(false);
        if (tileView is not null && iconChild is not null) iconChild.Picture = SpecialArt.Fog(tileView.activated);
    }

    protected override void Attach() => ShowDynamicTileViewItems(false);

    protected override void OnDetach(TileView tileView)
    {
        ShowDynamicTileViewItems(true);
        base.OnDetach(tileView);
        if (!tileView.tile.isFullyCovered) tileView.PlayAnimation(Effects.FogLifts, 2);
    }

    private void ShowDynamicTileViewItems(bool show)
    {
        if (tileView?.icon is { } icon) icon.Enabled = show && !tileView.tile.isFullyCovered;
        // Parts are only switched off here: with show true the loop changes nothing.
        foreach (SpriteRenderer part in tileView?.parts ?? [])
            if (part != iconChild && !show) part.Enabled = false;
    }
}
