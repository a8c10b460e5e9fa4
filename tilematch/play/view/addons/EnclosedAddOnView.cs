/*
 * Gives the tile its enclosed faces on attaching and, when an update finds that the enclosure can
 * reveal, queues a coroutine for the fall. That coroutine plays the dust at once, waits, takes the
 * add-on off the tile, and then updates the tiles that are still enclosed, so one fall can set off
 * the next.
 */
namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>A fence around the tile, which falls when one of its sides is free of others.</summary>
public sealed class EnclosedAddOnView : AddOnView
{
    private const float FallsAfter = .2f;
    private bool revealing;

    public override void PerformUpdate()
    {
        base.PerformUpdate();
        if (!revealing && tile?.addOn is EnclosedAddOn enclosure && enclosure.CanReveal()) tileView!.levelView.QueueFinishableCoroutine(RevealCo(tileView, tileView.tile));
    }

    protected override void Attach() => tileView!.faces = SpecialArt.EnclosedFaces;

    protected override void OnDetach(TileView tileView)
    {
        base.OnDetach(tileView);
        Reveal(tileView);
    }

    private IEnumerator RevealCo(TileView tileView, Tile tile)
    {
        Reveal(tileView);
        yield return Wait.Seconds(FallsAfter);
        // The add-on may have gone during the wait, so it is looked for again before removal.
        if (tile.addOn is EnclosedAddOn)
        {
            tile.RemoveAddOn<EnclosedAddOn>();
            tile.TriggerUpdated();
        }
        foreach (Tile other in tile.level.remainingTiles.FindAll(static other => other.addOn is EnclosedAddOn)) other.TriggerUpdated();
    }

    private void Reveal(TileView tileView)
    {
        // The flag is never cleared, so the dust plays once whether RevealCo or OnDetach gets here
        // first.
        if (revealing) return;
        revealing = true;
        tileView.PlayAnimation(Effects.Dust, 2);
        tileView.OnUpdated();
    }
}
