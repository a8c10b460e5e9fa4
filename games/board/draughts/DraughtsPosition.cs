using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>A draughts match move by move. Captures are forced and go on with the same piece while they can.</summary>
public sealed class DraughtsPosition
{
    private const int StartingRows = 3;

    public DraughtsPosition(Player startingPlayer)
        : this(startingPlayer, from cell in Cell.All
                               where (cell.X + cell.Y) % 2 == 0 && cell.Y is < StartingRows or >= Cell.BoardSize - StartingRows
                               select (cell, new DraughtsPiece(cell.Y < StartingRows ? Player.RED : Player.BLUE)))
    {
    }

    public DraughtsPosition(Player mover, IEnumerable<(Cell Cell, DraughtsPiece Piece)> pieces)
    {
        ulong red = 0, blue = 0, kings = 0;
        foreach ((Cell cell, DraughtsPiece piece) in pieces)
        {
            ulong bit = DraughtsBoard.Bit(cell);
            red |= piece.Player == Player.RED ? bit : 0;
            blue |= piece.Player == Player.BLUE ? bit : 0;
            kings |= piece.IsKing ? bit : 0;
        }

        Board = new(red, blue, kings, mover);
    }

    public DraughtsBoard Board { get; private set; }

    public Player Turno => Board.Turno;

    /// <summary>Nobody while the match goes on.</summary>
    public Player? Winner { get; private set; }

    public DraughtsPiece? this[Cell cell] => DraughtsBoard.Bit(cell) is var bit && (Board.Red & bit) != 0 ? new(Player.RED, (Board.Kings & bit) != 0)
        : (Board.Blue & bit) != 0 ? new(Player.BLUE, (Board.Kings & bit) != 0)
        : null;

    /// <summary>The cells of a side's pieces.</summary>
    public List<Cell> PrendiPezziGiocatore(Player player) => [.. Cell.All.Where(cell => this[cell]?.Player == player)];

    /// <summary>Where a piece can go: its captures if it has any, else its simple moves.</summary>
    public List<Cell> PrendiCaselleInCuiPuoMuoversi(Cell from) =>
        this[from] is { } piece ? [.. MovesOf(Board with { Turno = piece.Player, Chaining = DraughtsBoard.Bit(from) }).Select(move => move.To)] : [];

    /// <summary>The pieces that may play now: in a chain its piece, else those that can capture, else those that can move.</summary>
    public List<Cell> GetEligiblePieces() => [.. Cell.All.Intersect(MovesOf(Board).Select(move => move.From))];

    /// <summary>Moves an eligible piece to one of its cells. The turn passes unless the piece must capture again.</summary>
    public DraughtsStep MuoviPezzo(Cell from, Cell to)
    {
        DraughtsMove move = new(from, to);
        if (Winner is not null || !MovesOf(Board).Contains(move))
            throw new InvalidOperationException($"{from} may not go to {to}.");

        Player mover = Turno;
        bool wasKing = this[from]!.Value.IsKing;
        Board = Board.After(move);
        if (MovesOf(Board).Length == 0)
            Winner = mover;
        return new(move.Over, IsCrowned: !wasKing && this[to]!.Value.IsKing, ChainContinues: Board.Chaining != 0);
    }

    private static DraughtsMove[] MovesOf(DraughtsBoard board)
    {
        DraughtsMove[] moves = new DraughtsMove[DraughtsBoard.MaxNumberOfMoves];
        return moves[..board.GenerateMoves(moves, out _)];
    }
}
