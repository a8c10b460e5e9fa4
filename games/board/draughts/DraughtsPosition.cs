using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>
/// A draughts board and whose turn it is. Men step and capture forwards, kings both ways, all by one cell.
/// Captures are forced and go on with the same piece while they can.
/// </summary>
public sealed class DraughtsPosition
{
    private const int StartingRows = 3;

    private readonly DraughtsPiece[,] scacchiera = new DraughtsPiece[Cell.BoardSize, Cell.BoardSize];
    private Cell? chainingPiece;

    public DraughtsPosition(Seat startingPlayer)
    {
        Turno = startingPlayer;
        foreach (Cell cell in Cell.All)
            if ((cell.X + cell.Y) % 2 == 0)
                this[cell] = new(cell.Y < StartingRows ? Seat.Red : cell.Y >= Cell.BoardSize - StartingRows ? Seat.Blue : Seat.None);
    }

    public DraughtsPosition(Seat turno, IEnumerable<(Cell Cell, DraughtsPiece Piece)> pieces)
    {
        Turno = turno;
        foreach ((Cell cell, DraughtsPiece piece) in pieces)
            this[cell] = piece;
    }

    public Seat Turno { get; private set; }

    /// <summary>Nobody while the match goes on.</summary>
    public Seat Winner { get; private set; }

    public DraughtsPiece this[Cell cell]
    {
        get => scacchiera[cell.X, cell.Y];
        private set => scacchiera[cell.X, cell.Y] = value;
    }

    /// <summary>The cells of a side's pieces.</summary>
    public List<Cell> PrendiPezziGiocatore(Seat player) => [.. Cell.All.Where(cell => this[cell].Player == player)];

    /// <summary>Where a piece can go: its captures if it has any, else its simple moves.</summary>
    public List<Cell> PrendiCaselleInCuiPuoMuoversi(Cell pezzo)
    {
        List<Cell> captures = PrendiCatture(pezzo);
        return captures.Count > 0 ? captures : [.. Directions(this[pezzo]).Select(way => pezzo.Offset(way.X, way.Y)).Where(IsFree)];
    }

    /// <summary>Where a piece can jump to over an opposing one.</summary>
    public List<Cell> PrendiCatture(Cell pezzo)
    {
        Seat opponent = this[pezzo].Player.Opponent();
        return [.. from way in Directions(this[pezzo])
                   let over = pezzo.Offset(way.X, way.Y)
                   let target = over.Offset(way.X, way.Y)
                   where IsFree(target) && this[over].Player == opponent
                   select target];
    }

    /// <summary>The pieces that may play now: in a chain its piece, else those that can capture, else those that can move.</summary>
    public List<Cell> PrendiPezziEligible()
    {
        if (chainingPiece is { } chaining)
            return [chaining];

        List<Cell> pieces = PrendiPezziGiocatore(Turno);
        List<Cell> capturing = pieces.FindAll(piece => PrendiCatture(piece).Count > 0);
        return capturing.Count > 0 ? capturing : pieces.FindAll(piece => PrendiCaselleInCuiPuoMuoversi(piece).Count > 0);
    }

    /// <summary>Moves an eligible piece to one of its cells. The turn passes unless the piece must capture again.</summary>
    public DraughtsStep MuoviPezzo(Cell from, Cell to)
    {
        if (Winner != Seat.None || !PrendiPezziEligible().Contains(from) || !PrendiCaselleInCuiPuoMuoversi(from).Contains(to))
            throw new InvalidOperationException($"{from} may not go to {to}.");

        Cell? captured = Math.Abs(to.X - from.X) == 2 ? new Cell((from.X + to.X) / 2, (from.Y + to.Y) / 2) : null;
        if (captured is { } victim)
            this[victim] = default;
        this[to] = this[from];
        this[from] = default;

        if (captured is not null && PrendiCatture(to).Count > 0)
        {
            chainingPiece = to;
            return new(captured, IsCrowned: false, ChainContinues: true);
        }

        bool isCrowned = !this[to].IsKing && to.Y == (Turno == Seat.Red ? Cell.BoardSize - 1 : 0);
        if (isCrowned)
            this[to] = this[to] with { IsKing = true };
        FineTurno();
        return new(captured, isCrowned, ChainContinues: false);
    }

    private static (int X, int Y)[] Directions(DraughtsPiece piece) =>
        piece.IsKing ? [(1, 1), (-1, 1), (1, -1), (-1, -1)] : [(1, piece.Player.Direction()), (-1, piece.Player.Direction())];

    private bool IsFree(Cell cell) => cell.IsOnBoard && this[cell].Player == Seat.None;

    /// <summary>Who leaves the opponent without a piece or a move has won.</summary>
    private void FineTurno()
    {
        chainingPiece = null;
        Seat next = Turno.Opponent();
        if (PrendiPezziGiocatore(next).Exists(piece => PrendiCaselleInCuiPuoMuoversi(piece).Count > 0))
            Turno = next;
        else
            Winner = Turno;
    }
}
