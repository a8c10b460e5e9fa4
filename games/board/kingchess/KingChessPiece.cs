using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>One piece of a match. Only its <see cref="KingChessPosition"/> changes it.</summary>
public sealed class KingChessPiece(Giocatore side, TipoPezzo kind, Cell cell)
{
    public Giocatore Giocatore { get; } = side;

    public TipoPezzo TipoPezzo { get; internal set; } = kind;

    public Cell Casella { get; internal set; } = cell;

    /// <summary>Has never moved.</summary>
    public bool NeverMoved { get; internal set; } = true;

    /// <summary>A pawn whose last move was its double step.</summary>
    public bool AdvancedTwoSquares { get; internal set; }
}
