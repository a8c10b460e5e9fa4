using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>A piece's step or jump. A jump may have to go on with another one.</summary>
public readonly record struct DraughtsMove(Cell From, Cell To)
{
    /// <summary>The cell that is jumped over, if any.</summary>
    public Cell? Over => Math.Abs(To.X - From.X) == 2 ? new((From.X + To.X) / 2, (From.Y + To.Y) / 2) : null;
}
