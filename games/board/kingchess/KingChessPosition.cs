/*
 * Holds the board of the king-taking chess, lists the moves of a piece and plays them.
 * TrovaCaselleDovePossoMuovermi collects moves by kind of piece, and attacks are found by asking
 * the same lists whether a move ends on a cell. Muovi changes the board and the pieces themselves
 * without checking the move, so it must be given one from this position's current lists. What en
 * passant and castling need to know of the past is kept in the pieces' flags and in
 * lastMovedPiece.
 */
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>
/// A board of the chess that is won by taking the king. No move is forbidden for leaving the own king attacked.
/// </summary>
public sealed class KingChessPosition
{
    private const int LongestLine = 8;

    private static readonly TipoPezzo[] backRow =
    [
        TipoPezzo.Torre, TipoPezzo.Cavallo, TipoPezzo.Alfiere, TipoPezzo.Regina,
        TipoPezzo.Re, TipoPezzo.Alfiere, TipoPezzo.Cavallo, TipoPezzo.Torre,
    ];

    // Clockwise from the direction of red's pawns.
    private static readonly (int X, int Y)[] allDirections = [(0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1), (-1, 0), (-1, 1)];
    private static readonly (int X, int Y)[] straight = [(0, 1), (1, 0), (0, -1), (-1, 0)];
    private static readonly (int X, int Y)[] diagonal = [(1, 1), (1, -1), (-1, -1), (-1, 1)];
    private static readonly (int X, int Y)[] knightJumps = [(1, 2), (-1, 2), (2, 1), (2, -1), (-1, -2), (1, -2), (-2, -1), (-2, 1)];

    /// <summary>
    /// Indexed by column, then row. The Casella of a piece in play must agree with its place here,
    /// which Put sees to.
    /// </summary>
    private readonly KingChessPiece?[,] board = new KingChessPiece?[Cell.BoardSize, Cell.BoardSize];
    /// <summary>
    /// Indexed by the number of the side, so the two sides must be 0 and 1.
    /// </summary>
    private readonly KingChessPiece?[] lastMovedPiece = new KingChessPiece?[2];

    public KingChessPosition()
        : this(Enumerable.Range(0, Cell.BoardSize).SelectMany(x => new KingChessPiece[]
        {
            new(Giocatore.ROSSO, backRow[x], new(x, 0)), new(Giocatore.ROSSO, TipoPezzo.Pedone, new(x, 1)),
            new(Giocatore.BLU, TipoPezzo.Pedone, new(x, 6)), new(Giocatore.BLU, backRow[x], new(x, 7)),
        }))
    {
    }

    /// <summary>
    /// Keeps the given pieces themselves, and Muovi changes them, so two positions must not share
    /// any.
    /// </summary>
    public KingChessPosition(IEnumerable<KingChessPiece> pieces)
    {
        foreach (KingChessPiece piece in pieces)
            board[piece.Casella.X, piece.Casella.Y] = piece;
    }

    /// <summary>The piece on a cell; none on an empty cell or outside the board.</summary>
    public KingChessPiece? PieceOn(Cell cell) => cell.IsOnBoard ? board[cell.X, cell.Y] : null;

    /// <summary>A side's pieces in the order of the cells.</summary>
    public List<KingChessPiece> PrendiPezziViviGiocatore(Giocatore side)
    {
        List<KingChessPiece> pieces = [];
        // The last index runs fastest, so this goes column by column, each from row 0 up.
        foreach (KingChessPiece? piece in board)
            if (piece?.Giocatore == side)
                pieces.Add(piece);
        return pieces;
    }

    /// <summary>Where a side's king stands; nowhere once it is taken.</summary>
    public Cell? PrendiCasellaRe(Giocatore side) =>
        PrendiPezziViviGiocatore(side).Find(piece => piece.TipoPezzo == TipoPezzo.Re)?.Casella;

    public bool IsReVivo(Giocatore side) => PrendiCasellaRe(side) is not null;

    /// <summary>
    /// The first piece of a side that could go to a cell, if any. A pawn thus attacks the empty cell ahead of it,
    /// and not the empty ones beside that.
    /// </summary>
    public KingChessPiece? FindAttacker(Cell cell, Giocatore attackingSide) =>
        PrendiPezziViviGiocatore(attackingSide).Find(piece =>
            TrovaCaselleDovePossoMuovermi(piece, isAttack: true).Exists(move => move.Destination == cell));

    public bool IsCasellaSottoAttacco(Cell cell, Giocatore attackingSide) => FindAttacker(cell, attackingSide) is not null;

    /// <summary>A piece's moves. Castling is left out of what counts as an attack.</summary>
    public List<KingChessMove> TrovaCaselleDovePossoMuovermi(KingChessPiece piece, bool isAttack = false)
    {
        List<KingChessMove> moves = [];
        switch (piece.TipoPezzo)
        {
            case TipoPezzo.Pedone:
                AddPawnMoves(moves, piece);
                break;
            case TipoPezzo.Torre:
                AddLines(moves, piece, straight, LongestLine);
                break;
            case TipoPezzo.Cavallo:
                AddLines(moves, piece, knightJumps, 1);
                break;
            case TipoPezzo.Alfiere:
                AddLines(moves, piece, diagonal, LongestLine);
                break;
            case TipoPezzo.Regina:
                AddLines(moves, piece, allDirections, LongestLine);
                break;
            case TipoPezzo.Re:
                AddLines(moves, piece, allDirections, 1);
                // Castling asks which cells are attacked. If attacks counted castlings, two
                // unmoved kings would ask about each other without end.
                if (!isAttack)
                    AddCastlings(moves, piece);
                break;
        }

        return moves;
    }

    /// <summary>Plays a move. True when it made a pawn a queen.</summary>
    public bool Muovi(KingChessMove move)
    {
        KingChessPiece piece = move.Piece;
        // En passant takes a pawn that is not on the destination, so Put alone would leave it on
        // the board.
        if (move.Captured is { } captured)
            board[captured.Casella.X, captured.Casella.Y] = null;
        if (move.CastlingRook is { } rook)
            Put(rook, move.RookDestination);

        bool isPawn = piece.TipoPezzo == TipoPezzo.Pedone;
        // Must come before Put, which overwrites the row the pawn started from.
        piece.AdvancedTwoSquares = isPawn && Math.Abs(move.Destination.Y - piece.Casella.Y) > 1;
        piece.NeverMoved = false;
        Put(piece, move.Destination);
        lastMovedPiece[(int)piece.Giocatore] = piece;

        // Put has already moved the piece, so Casella is its new cell; a red pawn turns queen on
        // row 7.
        bool isPromoted = isPawn && piece.Casella.Y == BackRowOf(piece.Giocatore.Inverso());
        if (isPromoted)
            piece.TipoPezzo = TipoPezzo.Regina;
        return isPromoted;
    }

    private static int BackRowOf(Giocatore side) => side == Giocatore.ROSSO ? 0 : Cell.BoardSize - 1;

    private void Put(KingChessPiece piece, Cell destination)
    {
        board[piece.Casella.X, piece.Casella.Y] = null;
        board[destination.X, destination.Y] = piece;
        piece.Casella = destination;
    }

    /// <summary>
    /// Walks each direction until the edge, a piece or the step limit; with steps at 1 it serves
    /// knights and kings.
    /// </summary>
    private void AddLines(List<KingChessMove> moves, KingChessPiece piece, (int X, int Y)[] directions, int steps)
    {
        foreach ((int x, int y) in directions)
        {
            Cell cell = piece.Casella.Offset(x, y);
            for (int step = 1; step <= steps && cell.IsOnBoard; step++, cell = cell.Offset(x, y))
            {
                KingChessPiece? occupant = PieceOn(cell);
                // On an empty cell the left side is null, which differs from either side, so the
                // cell is a goal as well.
                if (occupant?.Giocatore != piece.Giocatore)
                    moves.Add(new(piece, cell, occupant));
                if (occupant is not null)
                    break;
            }
        }
    }

    private void AddPawnMoves(List<KingChessMove> moves, KingChessPiece piece)
    {
        int direction = piece.Giocatore.Direction();
        foreach (int side in new[] { 1, -1 })
        {
            Cell cell = piece.Casella.Offset(side, direction);
            // An empty diagonal cell counts only for en passant. A red pawn on (4, 4) beside a
            // blue one that just went from (3, 6) to (3, 4) goes to (3, 5) and takes it.
            KingChessPiece? victim = PieceOn(cell) ?? EnPassantVictim(piece, side);
            if (cell.IsOnBoard && victim is not null && victim.Giocatore != piece.Giocatore)
                moves.Add(new(piece, cell, victim));
        }

        // A blocked first step ends the loop, so the double step cannot jump over a piece.
        for (int steps = 1; steps <= (piece.NeverMoved ? 2 : 1); steps++)
        {
            Cell cell = piece.Casella.Offset(0, direction * steps);
            if (!cell.IsOnBoard || PieceOn(cell) is not null)
                break;
            moves.Add(new(piece, cell));
        }
    }

    /// <summary>The opponent's pawn beside a pawn, if it has just made its double step.</summary>
    private KingChessPiece? EnPassantVictim(KingChessPiece pawn, int side)
    {
        KingChessPiece? beside = PieceOn(pawn.Casella.Offset(side, 0));
        // The flag stays set until that pawn moves again, so lastMovedPiece is needed to tell that
        // the double step was its side's latest move.
        return beside is { AdvancedTwoSquares: true } && beside == lastMovedPiece[(int)pawn.Giocatore.Inverso()] ? beside : null;
    }

    private void AddCastlings(List<KingChessMove> moves, KingChessPiece king)
    {
        if (!king.NeverMoved || IsCasellaSottoAttacco(king.Casella, king.Giocatore.Inverso()))
            return;

        // The columns suppose a king on column 4, where backRow puts it.
        AddCastling(moves, king, rookColumn: 7, destinationColumn: 6, between: [5, 6]);
        AddCastling(moves, king, rookColumn: 0, destinationColumn: 2, between: [1, 2, 3]);
    }

    private void AddCastling(List<KingChessMove> moves, KingChessPiece king, int rookColumn, int destinationColumn, int[] between)
    {
        int row = king.Casella.Y;
        KingChessPiece? rook = PieceOn(new(rookColumn, row));
        // Every column between king and rook must be empty and out of attack: 5 and 6 on the short
        // side, 1, 2 and 3 on the long.
        if (rook is { TipoPezzo: TipoPezzo.Torre, NeverMoved: true } && rook.Giocatore == king.Giocatore
            && Array.TrueForAll(between, x => PieceOn(new(x, row)) is null && !IsCasellaSottoAttacco(new(x, row), king.Giocatore.Inverso())))
            moves.Add(new(king, new(destinationColumn, row), CastlingRook: rook));
    }
}
