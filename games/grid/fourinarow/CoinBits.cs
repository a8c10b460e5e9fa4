namespace Harrowmint.NPlayers.FourInARow;

/// <summary>A position as two bit sets, for searching: bit column * (rows + 1) + height from the bottom.
/// The spare bit above each column keeps lines from running into the next one.</summary>
internal readonly struct CoinBits
{
    private readonly ulong mover;
    private readonly ulong occupied;
    private readonly int columns;
    private readonly int stride;

    private CoinBits(ulong mover, ulong occupied, int columns, int stride)
    {
        this.mover = mover;
        this.occupied = occupied;
        this.columns = columns;
        this.stride = stride;
    }

    public CoinBits(FourInARowBoard board, int mover)
    {
        columns = board.Columns;
        stride = board.Rows + 1;
        if (columns * stride > 64) throw new ArgumentException("The board is too large to search!", nameof(board));

        for (int column = 0; column < columns; column++)
        {
            for (int row = 0; row < board.Rows; row++)
            {
                if (board[column, row] is not { } coin) continue;

                ulong bit = 1UL << (column * stride + board.Rows - 1 - row);
                occupied |= bit;
                if (coin == mover) this.mover |= bit;
            }
        }
    }

    public int Columns => columns;

    public bool IsFull
    {
        get
        {
            for (int column = 0; column < columns; column++)
            {
                if (IsFree(column)) return false;
            }

            return true;
        }
    }

    public bool IsFree(int column) => (occupied & (1UL << (column * stride + stride - 2))) == 0;

    /// <summary>Whether the side to move completes a line by dropping into the free column.</summary>
    public bool WinsWith(int column) => HasLine(mover | Landing(column));

    /// <summary>The position after a drop into the free column, seen by the other side.</summary>
    public CoinBits After(int column) => new(occupied ^ mover, occupied | Landing(column), columns, stride);

    private ulong Landing(int column) => (occupied + (1UL << (column * stride))) & ~occupied & Column(column);

    private ulong Column(int column) => ((1UL << stride) - 1) << (column * stride);

    private bool HasLine(ulong coins) =>
        HasLine(coins, 1) || HasLine(coins, stride) || HasLine(coins, stride - 1) || HasLine(coins, stride + 1);

    private static bool HasLine(ulong coins, int step)
    {
        ulong pairs = coins & (coins >> step);
        return (pairs & (pairs >> (2 * step))) != 0;
    }
}
