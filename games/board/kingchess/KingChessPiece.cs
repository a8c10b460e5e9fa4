using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>One piece of a match. Only its <see cref="KingChessPosition"/> changes it.</summary>
public sealed class KingChessPiece(Giocatore giocatore, TipoPezzo tipoPezzo, Cell casella)
{
    public Giocatore Giocatore { get; } = giocatore;

    public TipoPezzo TipoPezzo { get; internal set; } = tipoPezzo;

    public Cell Casella { get; internal set; } = casella;

    /// <summary>Has never moved.</summary>
    public bool NeverMoved { get; internal set; } = true;

    /// <summary>A pawn whose last move was its double step.</summary>
    public bool AdvancedTwoSquares { get; internal set; }
}
