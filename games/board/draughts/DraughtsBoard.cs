using System.Numerics;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>
/// The pieces of a draughts match between two moves, and the moves that they allow. Men step and capture forwards,
/// kings both ways, all by one cell. Sets of cells are bit masks in the order of <see cref="Cell.All"/>.
/// A small value, cheap to copy.
/// </summary>
/// <param name="Red">Red's pieces, kings among them.</param>
/// <param name="Blue">Blue's pieces, kings among them.</param>
/// <param name="Kings">The crowned pieces of both sides.</param>
/// <param name="Turno">The side to move.</param>
/// <param name="Chaining">The piece that must go on capturing, if any; no other may move then.</param>
public readonly record struct DraughtsBoard(ulong Red, ulong Blue, ulong Kings, Player Turno, ulong Chaining = 0)
{
    /// <summary>More than any position allows: twelve kings with four ways each.</summary>
    public const int MaxNumberOfMoves = 48;

    private const ulong FirstRow = 0x0101_0101_0101_0101;
    private const ulong LastRow = FirstRow << Cell.BoardSize - 1;

    private static readonly (int X, int Y)[] ways = [(1, 1), (-1, 1), (1, -1), (-1, -1)];

    public ulong Own => Turno == Player.RED ? Red : Blue;

    public ulong Opposing => Turno == Player.RED ? Blue : Red;

    private ulong Empty => ~(Red | Blue);

    public static ulong Bit(Cell cell) => 1UL << cell.X * Cell.BoardSize + cell.Y;

    /// <summary>Writes the captures if there are any, else the simple moves, and returns their number.</summary>
    public int GenerateMoves(Span<DraughtsMove> moves, out bool areCaptures)
    {
        int count = 0;
        foreach ((int x, int y) in ways)
            AddMoves(moves, ref count, Shift(Shift(Movers(y), x, y) & Opposing, x, y), 2 * x, 2 * y);

        areCaptures = count > 0;
        if (!areCaptures)
            foreach ((int x, int y) in ways)
                AddMoves(moves, ref count, Shift(Movers(y), x, y), x, y);
        return count;
    }

    /// <summary>The board after a generated move. The turn passes unless the same piece can capture again.</summary>
    public DraughtsBoard After(DraughtsMove move)
    {
        ulong from = Bit(move.From), to = Bit(move.To), captured = move.Over is { } over ? Bit(over) : 0;
        ulong own = Own ^ from ^ to, opposing = Opposing & ~captured;
        ulong kings = ((Kings & from) != 0 ? Kings ^ from ^ to : Kings) & ~captured;
        DraughtsBoard next = Turno == Player.RED ? new(own, opposing, kings, Turno, to) : new(opposing, own, kings, Turno, to);
        if (captured != 0 && next.CanCapture())
            return next;

        ulong farRow = Turno == Player.RED ? LastRow : FirstRow;
        return next with { Kings = kings | to & farRow, Turno = Turno == Player.RED ? Player.BLUE : Player.RED, Chaining = 0 };
    }

    private static ulong Shift(ulong cells, int x, int y)
    {
        // Columns that leave the board fall out of the mask by themselves, rows would run into the next column.
        cells &= y > 0 ? ~LastRow : ~FirstRow;
        int places = x * Cell.BoardSize + y;
        return places > 0 ? cells << places : cells >> -places;
    }

    /// <summary>The pieces to move that may go up (1) or down (-1).</summary>
    private ulong Movers(int y) => (Chaining != 0 ? Chaining : Own) & (y == Turno.Direction() ? ~0UL : Kings);

    private bool CanCapture()
    {
        foreach ((int x, int y) in ways)
            if ((Shift(Shift(Movers(y), x, y) & Opposing, x, y) & Empty) != 0)
                return true;
        return false;
    }

    private void AddMoves(Span<DraughtsMove> moves, ref int count, ulong targets, int x, int y)
    {
        for (targets &= Empty; targets != 0; targets &= targets - 1)
        {
            int target = BitOperations.TrailingZeroCount(targets);
            Cell to = new(target / Cell.BoardSize, target % Cell.BoardSize);
            moves[count++] = new(to.Offset(-x, -y), to);
        }
    }
}
