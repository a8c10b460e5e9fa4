using System.Text;
using Doravix.Games.Board;
using Harrowmint.Doravix.Chess2.Engine;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>
/// Corners a king who has next to nothing left. Rules of thumb never get there, so this looks ahead: where chess knows a mate, the king is
/// taken one move later.
/// </summary>
public sealed class KingHunt
{
    private const string Letters = "prnbqk";
    private readonly AlphaBeta2 search = new();

    /// <summary>A move that brings the match to its end, if it is as good as won.</summary>
    public KingChessMove? Find(KingChessPosition position, Giocatore side)
    {
        Board board = new(PositionText.Read(Write(position, side)));
        if (!Evaluation2.IsNearlyWon(board)) return null;

        ushort move = search.IDASParallel(board, handicap: 0).Move;
        if (!board.MakeMove(move)) return null;

        search.Seen.Add(board.ZobristHash);
        (int from, int to) = (MoveFormat.GetFromSquare(move), MoveFormat.GetToSquare(move));
        return position.PieceOn(new(from % Cell.BoardSize, from / Cell.BoardSize)) is { } piece
            ? position.TrovaCaselleDovePossoMuovermi(piece).Find(move => move.Destination == new Cell(to % Cell.BoardSize, to / Cell.BoardSize))
            : null;
    }

    private static string Write(KingChessPosition position, Giocatore side)
    {
        StringBuilder text = new();
        for (int y = Cell.BoardSize - 1; y >= 0; y--)
        {
            for (int x = 0; x < Cell.BoardSize; x++)
            {
                KingChessPiece? piece = position.PieceOn(new(x, y));
                char letter = piece is null ? '1' : Letters[(int)piece.TipoPezzo];
                text.Append(piece?.Giocatore == Giocatore.ROSSO ? char.ToUpperInvariant(letter) : letter);
            }

            if (y > 0) text.Append('/');
        }

        return text.Append(side == Giocatore.ROSSO ? " w - -" : " b - -").ToString();
    }
}
