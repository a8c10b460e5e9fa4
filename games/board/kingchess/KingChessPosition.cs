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
    private readonly KingChessPiece?[] ultimoPezzoMosso = new KingChessPiece?[2];

    public KingChessPosition()
        : this(Enumerable.Range(0, Cell.BoardSize).SelectMany(x => new KingChessPiece[]
        {
            new(Giocatore.ROSSO, backRow[x], new(x, 0)), new(Giocatore.ROSSO, TipoPezzo.Pedone, new(x, 1)),
            new(Giocatore.BLU, TipoPezzo.Pedone, new(x, 6)), new(Giocatore.BLU, backRow[x], new(x, 7)),
        }))
    {
    }

    public KingChessPosition(IEnumerable<KingChessPiece> pezzi)
    {
        foreach (KingChessPiece pezzo in pezzi)
            scacchiera[pezzo.Casella.X, pezzo.Casella.Y] = pezzo;
    }

    /// <summary>The piece on a cell; none on an empty cell or outside the board.</summary>
    public KingChessPiece? PezzoSopra(Cell casella) => casella.IsOnBoard ? scacchiera[casella.X, casella.Y] : null;

    /// <summary>A side's pieces in the order of the cells.</summary>
    public List<KingChessPiece> PrendiPezziViviGiocatore(Giocatore giocatore)
    {
        List<KingChessPiece> pezzi = [];
        foreach (KingChessPiece? pezzo in scacchiera)
            if (pezzo?.Giocatore == giocatore)
                pezzi.Add(pezzo);
        return pezzi;
    }

    /// <summary>Where a side's king stands; nowhere once it is taken.</summary>
    public Cell? PrendiCasellaRe(Giocatore giocatore) =>
        PrendiPezziViviGiocatore(giocatore).Find(pezzo => pezzo.TipoPezzo == TipoPezzo.Re)?.Casella;

    public bool IsReVivo(Giocatore giocatore) => PrendiCasellaRe(giocatore) is not null;

    /// <summary>
    /// The first piece of a side that could go to a cell, if any. A pawn thus attacks the empty cell ahead of it,
    /// and not the empty ones beside that.
    /// </summary>
    public KingChessPiece? TrovaAttaccante(Cell casella, Giocatore giocatoreCheAttacca) =>
        PrendiPezziViviGiocatore(giocatoreCheAttacca).Find(pezzo =>
            TrovaCaselleDovePossoMuovermi(pezzo, attacco: true).Exists(mossa => mossa.Destinazione == casella));

    public bool IsCasellaSottoAttacco(Cell casella, Giocatore giocatoreCheAttacca) => TrovaAttaccante(casella, giocatoreCheAttacca) is not null;

    /// <summary>A piece's moves. Castling is left out of what counts as an attack.</summary>
    public List<KingChessMove> TrovaCaselleDovePossoMuovermi(KingChessPiece pezzo, bool attacco = false)
    {
        List<KingChessMove> mosse = [];
        switch (pezzo.TipoPezzo)
        {
            case TipoPezzo.Pedone:
                AddPawnMoves(mosse, pezzo);
                break;
            case TipoPezzo.Torre:
                AddLines(mosse, pezzo, straight, LongestLine);
                break;
            case TipoPezzo.Cavallo:
                AddLines(mosse, pezzo, knightJumps, 1);
                break;
            case TipoPezzo.Alfiere:
                AddLines(mosse, pezzo, diagonal, LongestLine);
                break;
            case TipoPezzo.Regina:
                AddLines(mosse, pezzo, allDirections, LongestLine);
                break;
            case TipoPezzo.Re:
                AddLines(mosse, pezzo, allDirections, 1);
                if (!attacco)
                    AddCastlings(mosse, pezzo);
                break;
        }

        return mosse;
    }

    /// <summary>Plays a move. True when it made a pawn a queen.</summary>
    public bool Muovi(KingChessMove mossa)
    {
        KingChessPiece pezzo = mossa.Pezzo;
        if (mossa.Catturato is { } catturato)
            scacchiera[catturato.Casella.X, catturato.Casella.Y] = null;
        if (mossa.TorreArrocco is { } torre)
            Sposta(torre, mossa.DestinazioneTorre);

        bool isPawn = pezzo.TipoPezzo == TipoPezzo.Pedone;
        pezzo.AvanzatoDiDueCase = isPawn && Math.Abs(mossa.Destinazione.Y - pezzo.Casella.Y) > 1;
        pezzo.MaiMosso = false;
        Sposta(pezzo, mossa.Destinazione);
        ultimoPezzoMosso[(int)pezzo.Giocatore] = pezzo;

        bool isPromoted = isPawn && pezzo.Casella.Y == BackRowOf(pezzo.Giocatore.Inverso());
        if (isPromoted)
            pezzo.TipoPezzo = TipoPezzo.Regina;
        return isPromoted;
    }

    private static int BackRowOf(Giocatore giocatore) => giocatore == Giocatore.ROSSO ? 0 : Cell.BoardSize - 1;

    private void Sposta(KingChessPiece pezzo, Cell destinazione)
    {
        scacchiera[pezzo.Casella.X, pezzo.Casella.Y] = null;
        scacchiera[destinazione.X, destinazione.Y] = pezzo;
        pezzo.Casella = destinazione;
    }

    private void AddLines(List<KingChessMove> mosse, KingChessPiece pezzo, (int X, int Y)[] directions, int steps)
    {
        foreach ((int x, int y) in directions)
        {
            Cell casella = pezzo.Casella.Offset(x, y);
            for (int step = 1; step <= steps && casella.IsOnBoard; step++, casella = casella.Offset(x, y))
            {
                KingChessPiece? sopra = PezzoSopra(casella);
                if (sopra?.Giocatore != pezzo.Giocatore)
                    mosse.Add(new(pezzo, casella, sopra));
                if (sopra is not null)
                    break;
            }
        }
    }

    private void AddPawnMoves(List<KingChessMove> mosse, KingChessPiece pezzo)
    {
        int direction = pezzo.Giocatore.Direction();
        foreach (int side in new[] { 1, -1 })
        {
            Cell casella = pezzo.Casella.Offset(side, direction);
            KingChessPiece? victim = PezzoSopra(casella) ?? EnPassantVictim(pezzo, side);
            if (casella.IsOnBoard && victim is not null && victim.Giocatore != pezzo.Giocatore)
                mosse.Add(new(pezzo, casella, victim));
        }

        for (int steps = 1; steps <= (pezzo.MaiMosso ? 2 : 1); steps++)
        {
            Cell casella = pezzo.Casella.Offset(0, direction * steps);
            if (!casella.IsOnBoard || PezzoSopra(casella) is not null)
                break;
            mosse.Add(new(pezzo, casella));
        }
    }

    /// <summary>The opponent's pawn beside a pawn, if it has just made its double step.</summary>
    private KingChessPiece? EnPassantVictim(KingChessPiece pedone, int side)
    {
        KingChessPiece? beside = PezzoSopra(pedone.Casella.Offset(side, 0));
        return beside is { AvanzatoDiDueCase: true } && beside == ultimoPezzoMosso[(int)pedone.Giocatore.Inverso()] ? beside : null;
    }

    private void AddCastlings(List<KingChessMove> mosse, KingChessPiece re)
    {
        if (!re.MaiMosso || IsCasellaSottoAttacco(re.Casella, re.Giocatore.Inverso()))
            return;

        AddCastling(mosse, re, rookColumn: 7, destinationColumn: 6, between: [5, 6]);
        AddCastling(mosse, re, rookColumn: 0, destinationColumn: 2, between: [1, 2, 3]);
    }

    private void AddCastling(List<KingChessMove> mosse, KingChessPiece re, int rookColumn, int destinationColumn, int[] between)
    {
        int row = re.Casella.Y;
        KingChessPiece? torre = PezzoSopra(new(rookColumn, row));
        if (torre is { TipoPezzo: TipoPezzo.Torre, MaiMosso: true } && torre.Giocatore == re.Giocatore
            && Array.TrueForAll(between, x => PezzoSopra(new(x, row)) is null && !IsCasellaSottoAttacco(new(x, row), re.Giocatore.Inverso())))
            mosse.Add(new(re, new(destinationColumn, row), TorreArrocco: torre));
    }
}
