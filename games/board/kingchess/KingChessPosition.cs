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

    private readonly KingChessPiece?[,] scacchiera = new KingChessPiece?[Cell.BoardSize, Cell.BoardSize];
    private readonly KingChessPiece?[] lastMovedPiece = new KingChessPiece?[2];

    public KingChessPosition()
        : this(Enumerable.Range(0, Cell.BoardSize).SelectMany(x => new KingChessPiece[]
        {
            new(Giocatore.ROSSO, backRow[x], new(x, 0)), new(Giocatore.ROSSO, TipoPezzo.Pedone, new(x, 1)),
            new(Giocatore.BLU, TipoPezzo.Pedone, new(x, 6)), new(Giocatore.BLU, backRow[x], new(x, 7)),
        }))
    {
    }

    public KingChessPosition(IEnumerable<KingChessPiece> pieces)
    {
        foreach (KingChessPiece pezzo in pieces)
            scacchiera[pezzo.Casella.X, pezzo.Casella.Y] = pezzo;
    }

    /// <summary>The piece on a cell; none on an empty cell or outside the board.</summary>
    public KingChessPiece? PieceOn(Cell casella) => casella.IsOnBoard ? scacchiera[casella.X, casella.Y] : null;

    /// <summary>A side's pieces in the order of the cells.</summary>
    public List<KingChessPiece> PrendiPezziViviGiocatore(Giocatore giocatore)
    {
        List<KingChessPiece> pieces = [];
        foreach (KingChessPiece? pezzo in scacchiera)
            if (pezzo?.Giocatore == giocatore)
                pieces.Add(pezzo);
        return pieces;
    }

    /// <summary>Where a side's king stands; nowhere once it is taken.</summary>
    public Cell? PrendiCasellaRe(Giocatore giocatore) =>
        PrendiPezziViviGiocatore(giocatore).Find(pezzo => pezzo.TipoPezzo == TipoPezzo.Re)?.Casella;

    public bool IsReVivo(Giocatore giocatore) => PrendiCasellaRe(giocatore) is not null;

    /// <summary>
    /// The first piece of a side that could go to a cell, if any. A pawn thus attacks the empty cell ahead of it,
    /// and not the empty ones beside that.
    /// </summary>
    public KingChessPiece? FindAttacker(Cell casella, Giocatore giocatoreCheAttacca) =>
        PrendiPezziViviGiocatore(giocatoreCheAttacca).Find(pezzo =>
            TrovaCaselleDovePossoMuovermi(pezzo, attacco: true).Exists(move => move.Destination == casella));

    public bool IsCasellaSottoAttacco(Cell casella, Giocatore giocatoreCheAttacca) => FindAttacker(casella, giocatoreCheAttacca) is not null;

    /// <summary>A piece's moves. Castling is left out of what counts as an attack.</summary>
    public List<KingChessMove> TrovaCaselleDovePossoMuovermi(KingChessPiece pezzo, bool attacco = false)
    {
        List<KingChessMove> moves = [];
        switch (pezzo.TipoPezzo)
        {
            case TipoPezzo.Pedone:
                AddPawnMoves(moves, pezzo);
                break;
            case TipoPezzo.Torre:
                AddLines(moves, pezzo, straight, LongestLine);
                break;
            case TipoPezzo.Cavallo:
                AddLines(moves, pezzo, knightJumps, 1);
                break;
            case TipoPezzo.Alfiere:
                AddLines(moves, pezzo, diagonal, LongestLine);
                break;
            case TipoPezzo.Regina:
                AddLines(moves, pezzo, allDirections, LongestLine);
                break;
            case TipoPezzo.Re:
                AddLines(moves, pezzo, allDirections, 1);
                if (!attacco)
                    AddCastlings(moves, pezzo);
                break;
        }

        return moves;
    }

    /// <summary>Plays a move. True when it made a pawn a queen.</summary>
    public bool Muovi(KingChessMove move)
    {
        KingChessPiece pezzo = move.Piece;
        if (move.Captured is { } captured)
            scacchiera[captured.Casella.X, captured.Casella.Y] = null;
        if (move.CastlingRook is { } rook)
            Sposta(rook, move.RookDestination);

        bool isPawn = pezzo.TipoPezzo == TipoPezzo.Pedone;
        pezzo.AdvancedTwoSquares = isPawn && Math.Abs(move.Destination.Y - pezzo.Casella.Y) > 1;
        pezzo.NeverMoved = false;
        Sposta(pezzo, move.Destination);
        lastMovedPiece[(int)pezzo.Giocatore] = pezzo;

        bool isPromoted = isPawn && pezzo.Casella.Y == BackRowOf(pezzo.Giocatore.Inverso());
        if (isPromoted)
            pezzo.TipoPezzo = TipoPezzo.Regina;
        return isPromoted;
    }

    private static int BackRowOf(Giocatore giocatore) => giocatore == Giocatore.ROSSO ? 0 : Cell.BoardSize - 1;

    private void Sposta(KingChessPiece pezzo, Cell destination)
    {
        scacchiera[pezzo.Casella.X, pezzo.Casella.Y] = null;
        scacchiera[destination.X, destination.Y] = pezzo;
        pezzo.Casella = destination;
    }

    private void AddLines(List<KingChessMove> moves, KingChessPiece pezzo, (int X, int Y)[] directions, int steps)
    {
        foreach ((int x, int y) in directions)
        {
            Cell casella = pezzo.Casella.Offset(x, y);
            for (int step = 1; step <= steps && casella.IsOnBoard; step++, casella = casella.Offset(x, y))
            {
                KingChessPiece? sopra = PieceOn(casella);
                if (sopra?.Giocatore != pezzo.Giocatore)
                    moves.Add(new(pezzo, casella, sopra));
                if (sopra is not null)
                    break;
            }
        }
    }

    private void AddPawnMoves(List<KingChessMove> moves, KingChessPiece pezzo)
    {
        int direction = pezzo.Giocatore.Direction();
        foreach (int side in new[] { 1, -1 })
        {
            Cell casella = pezzo.Casella.Offset(side, direction);
            KingChessPiece? victim = PieceOn(casella) ?? EnPassantVictim(pezzo, side);
            if (casella.IsOnBoard && victim is not null && victim.Giocatore != pezzo.Giocatore)
                moves.Add(new(pezzo, casella, victim));
        }

        for (int steps = 1; steps <= (pezzo.NeverMoved ? 2 : 1); steps++)
        {
            Cell casella = pezzo.Casella.Offset(0, direction * steps);
            if (!casella.IsOnBoard || PieceOn(casella) is not null)
                break;
            moves.Add(new(pezzo, casella));
        }
    }

    /// <summary>The opponent's pawn beside a pawn, if it has just made its double step.</summary>
    private KingChessPiece? EnPassantVictim(KingChessPiece pawn, int side)
    {
        KingChessPiece? beside = PieceOn(pawn.Casella.Offset(side, 0));
        return beside is { AdvancedTwoSquares: true } && beside == lastMovedPiece[(int)pawn.Giocatore.Inverso()] ? beside : null;
    }

    private void AddCastlings(List<KingChessMove> moves, KingChessPiece re)
    {
        if (!re.NeverMoved || IsCasellaSottoAttacco(re.Casella, re.Giocatore.Inverso()))
            return;

        AddCastling(moves, re, rookColumn: 7, destinationColumn: 6, between: [5, 6]);
        AddCastling(moves, re, rookColumn: 0, destinationColumn: 2, between: [1, 2, 3]);
    }

    private void AddCastling(List<KingChessMove> moves, KingChessPiece re, int rookColumn, int destinationColumn, int[] between)
    {
        int row = re.Casella.Y;
        KingChessPiece? rook = PieceOn(new(rookColumn, row));
        if (rook is { TipoPezzo: TipoPezzo.Torre, NeverMoved: true } && rook.Giocatore == re.Giocatore
            && Array.TrueForAll(between, x => PieceOn(new(x, row)) is null && !IsCasellaSottoAttacco(new(x, row), re.Giocatore.Inverso())))
            moves.Add(new(re, new(destinationColumn, row), CastlingRook: rook));
    }
}
