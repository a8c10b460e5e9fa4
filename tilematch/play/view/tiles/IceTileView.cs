/*
 * Draws ice caps over an icon tile and plays a break when the model's block counter falls.
 * AfterInitialize stores the starting counter, and PerformUpdate compares later ones with it.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A tile between two caps of ice, each of which breaks off when its side is open.</summary>
public sealed class IceTileView(Tile tile, TileBody body) : IconTileView(tile, body)
{
    private int blockedCounter;

    public required SpriteRenderer leftIce { get; init; }
    public required SpriteRenderer rightIce { get; init; }

    private IceTile iceTile => (IceTile)tile;

    /// <summary>A side has just been broken open.</summary>
    public void Crack()
    {
        PlayAnimation(Effects.IceBreaks, 3);
        MahjongSounds.Ice.Play();
    }

    public override void DestroyView()
    {
        // A second call does nothing in the base, so the effect needs its own check of destroyed.
        if (!destroyed && !tile.isFullyCovered) PlayAnimation(Effects.IceBreaks, 3);
        base.DestroyView();
    }

    protected override string? GetBlockedHint() => tile.isFullyVisible ? "tellIce" : null;

    protected override void AfterInitialize() => blockedCounter = iceTile.blockCounter;

    protected override void PerformUpdate()
    {
        base.PerformUpdate();
        // Both caps stay on until the tile is in full view: blocked only on the left, it shows two
        // caps while partly covered and one afterwards.
        bool covered = tile.isFullyCovered, whole = iceTile.isBlockedOnBothSides || !tile.isFullyVisible;
        leftIce.Enabled = !covered && (whole || iceTile.isBlockedLeft);
        rightIce.Enabled = !covered && (whole || iceTile.isBlockedRight);
        // The old counter is kept while the tile is partly hidden, so a side opened meanwhile
        // cracks at the first redraw in full view.
        if (iceTile.blockCounter >= blockedCounter || !tile.isFullyVisible) return;
        blockedCounter = iceTile.blockCounter;
        Crack();
    }
}
