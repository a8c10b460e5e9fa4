namespace Harrowmint.NPlayers.FourInARow;

/// <summary>A position as two bit sets, for searching: bit column * (rows + 1) + height from the bottom.
/// The spare bit above each column keeps lines from running into the next one.</summary>
internal readonly struct CoinBits
{
    private readonly ulong _mover;
    private readonly ulong _occupied;
    private readonly int _columns;
    private readonly int _stride;

    private CoinBits(ulong mover, ulong occupied, int columns, int stride)
    {
        _mover = mover;
        _occupied = occupied;
        _columns = columns;
        _stride = stride;
    }

    public CoinBits(FourInARowBoard board, int mover)
    {
        _columns = board.Columns;
        _stride = board.Rows + 1;
        if (_columns * _stride > 64) throw new ArgumentException("The board is too large to search!", nameof(board));

        for (int column = 0; column < _columns; column++)
        {
            for (int row = 0; row < board.Rows; row++)
            {
                if (board[column, row] is not { } coin) continue;

                ulong bit = 1UL << (column * _stride + board.Rows - 1 - row);
                _occupied |= bit;
                if (coin == mover) _mover |= bit;
            }
        }
    }

    public int Columns => _columns;

    public bool IsFull
    {
        get
        {
            for (int column = 0; column < _columns; column++)
            {
                if (IsFree(column)) return false;
            }

            return true;
        }
    }

    public bool IsFree(int column) => (_occupied & (1UL << (column * _stride + _stride - 2))) == 0;

    /// <summary>Whether the side to move completes a line by dropping into the free column.</summary>
    public bool WinsWith(int column) => HasLine(_mover | Landing(column));

    /// <summary>The position after a drop into the free column, seen by the other side.</summary>
    public CoinBits After(int column) => new(_occupied ^ _mover, _occupied | Landing(column), _columns, _stride);

    private ulong Landing(int column) => (_occupied + (1UL << (column * _stride))) & ~_occupied & Column(column);

    private ulong Column(int column) => ((1UL << _stride) - 1) << (column * _stride);

    private bool HasLine(ulong coins) =>
        HasLine(coins, 1) || HasLine(coins, _stride) || HasLine(coins, _stride - 1) || HasLine(coins, _stride + 1);

    private static bool HasLine(ulong coins, int step)
    {
        ulong pairs = coins & (coins >> step);
        return (pairs & (pairs >> (2 * step))) != 0;
    }
}
