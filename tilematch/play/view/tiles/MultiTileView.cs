/*
 * Draws wrappings over an icon tile while more than one solve is required. A solve that leaves the
 * tile neither solved nor removed bursts a wrapping here; otherwise the icon tile's own leaving
 * takes over.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A tile in one or two wrappings, each of which takes a solve of its own.</summary>
public sealed class MultiTileView(Tile tile, TileBody body) : IconTileView(tile, body)
{
    private const int MostSolves = 3;

    public required SpriteRenderer blockedIconChild { get; init; }

    protected override void PerformUpdate()
    {
        // The limit counts solves, not wrappings: 3 means two wrappings and the tile's own solve,
        // 2 means one wrapping, and 4 throws before anything is drawn.
        if (tile.requiredSolveCount > MostSolves) throw new InvalidOperationException("Only 2 or less blockings supported");
        bool isWrapped = tile.requiredSolveCount > 1;
        faces = isWrapped ? SpecialArt.MultiFaces(tile.requiredSolveCount) : originalFaces;
        base.PerformUpdate();
        blockedIconChild.Enabled = isWrapped && !tile.isFullyCovered;
        if (isWrapped) blockedIconChild.Picture = SpecialArt.Wrapping(tile.requiredSolveCount);
    }

    protected override void PerformSolved(Tile causer)
    {
        if (tile.solved || tile.removed) base.PerformSolved(causer);
        else
        {
            PlayAnimation(Effects.WrappingBursts, 2);
            Play(Clip.StandardTileSelect);
            MahjongSounds.Wrapping.Play();
        }
        tile.TriggerUpdated();
    }
}
