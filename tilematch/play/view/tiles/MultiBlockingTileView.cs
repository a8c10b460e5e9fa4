/*
 * Draws a rock by the solves still required and by its access, and raises dust when a redraw finds
 * fewer solves left than the one before.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A rock that every move wears down a little, while it lies free.</summary>
public sealed class MultiBlockingTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    private int shown;

    public required SpriteRenderer rock { get; init; }

    private MultiBlockingTile blockingTile => (MultiBlockingTile)tile;

    protected override void PerformUpdate()
    {
        base.PerformUpdate();
        rock.Enabled = !tile.isFullyCovered;
        rock.Picture = SpecialArt.Rock(tile.requiredSolveCount, blockingTile.originalIsAccessible);
        // The field starts at 0, so the first redraw raises no dust.
        if (shown > tile.requiredSolveCount) PlayAnimation(Effects.Dust, 1);
        shown = tile.requiredSolveCount;
    }
}
