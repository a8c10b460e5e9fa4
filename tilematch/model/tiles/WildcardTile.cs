/*
 * Completes a pair at once when a tile other than a lock is already selected, else selects
 * normally.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Pairs with any tile but a lock.</summary>
public sealed class WildcardTile : Tile
{
    public override bool WillSolve(Tile? tile) => tile is not LockTile;

    public override void Select()
    {
        Tile? previous = level.selectedTile;
        level.selectedTile = null;
        // WillSolve(null) is true, so the null check keeps a lone wildcard from solving.
        if (previous is null || !WillSolve(previous))
        {
            base.Select();
            return;
        }

        previous.Solve(this);
        Solve(this);
        level.lastSolvedPairTiles = null;
        level.TilesSolved(Level.MoveReason.SolvePair);
    }
}
