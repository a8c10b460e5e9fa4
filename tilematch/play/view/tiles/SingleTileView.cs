/*
 * Draws a tile without a partner: its icon tells whether it is free, and a number shows the
 * countdown while it is above zero. A solve is handed to SingleTileController instead of being
 * played here.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A tile that lost its partner: it leaves by itself as soon as it is free, unless a countdown finds it a new one.</summary>
public sealed class SingleTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    private bool solveQueued;

    public required SpriteRenderer sparcleChild { get; init; }
    public required TextRenderer counterChild { get; init; }

    private SingleTile singleTile => (SingleTile)tile;

    protected override string? GetBlockedHint() => tile.isFullyVisible ? "lonely" : null;

    protected override void PerformUpdate()
    {
        base.PerformUpdate();
        bool isFree = singleTile.originalIsAccessible;
        if (icon is not null) icon.Picture = SpecialArt.Single(isFree);
        sparcleChild.Enabled = tile.isFullyVisible;
        counterChild.Enabled = singleTile.counter > 0 && !tile.isFullyCovered;
        if (counterChild.Enabled) counterChild.Text = FormattableString.Invariant($"{singleTile.counter}");
    }

    protected override void PerformSolved(Tile causer)
    {
        // The flag is never reset, so the controller hears of this view's tile once, however many
        // solves follow.
        if (solveQueued) return;
        solveQueued = true;
        ControllerSingletons.Instance<SingleTileController>().Solve(singleTile);
    }

    /// <summary>
    /// A tile that switched back sparkles as its view goes, unless it lies fully covered. The base
    /// call then switches the body off.
    /// </summary>
    protected override void DestroyVisibleChildren()
    {
        if (singleTile.switchedBack && !tile.isFullyCovered) PlayAnimation(Effects.Sparkle, 2);
        base.DestroyVisibleChildren();
    }
}
