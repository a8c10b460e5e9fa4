/*
 * Puts a badge on an icon tile for its moves modifier, whose sign picks the faces and the badge.
 * Redraws compare the modifier and the access with those last seen and punch the badge on a
 * change. Giving the bonus sends off a copy of the badge and sets the modifier to zero, so a
 * second call pays nothing.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A tile that gives a move or takes one, and thinks better of it with each pair that leaves.</summary>
public sealed class MovesChangerTileView(Tile tile, TileBody body) : IconTileView(tile, body)
{
    private int previousMovesModifier;
    private bool previousWasAccessible, initialized;

    public required SpriteRenderer movesModifierChild { get; init; }

    private MovesChangerTile changer => (MovesChangerTile)tile;

    public override void GiveMovesBonusOnSolve(bool force)
    {
        // Asked before the base call, which removes a MoveAddOn as it pays it out. Asked
        // afterwards, the modifier would be paid on top.
        bool hadMoveAddOn = tile.addOn is MoveAddOn;
        base.GiveMovesBonusOnSolve(force);
        if (hadMoveAddOn || changer.movesModifier == 0 || !(force || tile.solved)) return;
        GameObject copy = Flight.Copy(movesModifierChild, levelView);
        ControllerSingletons.Instance<MovesBombTileController>().SolveMovesIcon(copy, changer.movesModifier);
        movesModifierChild.Enabled = false;
        changer.movesModifier = 0;
    }

    protected override void PerformUpdate()
    {
        int modifier = changer.movesModifier;
        // Set before the base call, which takes the slab's picture from faces.
        faces = modifier == 0 ? originalFaces : SpecialArt.ChangerFaces(modifier > 0);
        base.PerformUpdate();
        movesModifierChild.Enabled = modifier != 0 && !tile.isFullyCovered;
        movesModifierChild.Picture = SpecialArt.ChangerBadge(modifier > 0);
        bool accessible = tile.isAccessible;
        // The first redraw just stores what it sees; without initialized, a modifier of 1 would
        // differ from the field's default 0 and punch at once.
        if (initialized && modifier != 0 && !tile.isFullyCovered && (modifier != previousMovesModifier || accessible != previousWasAccessible))
            VelmaroTween.Punch(movesModifierChild.GameObject, 1.5f, 1, .35f);
        (previousMovesModifier, previousWasAccessible, initialized) = (modifier, accessible, true);
    }
}
