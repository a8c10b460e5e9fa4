using System.Text;

namespace Harrowmint.NPlayers.FourInARow;

/// <summary>The upright board: coins fall to the lowest free cell. Row 0 is the top row; coins are 1 (red) and 2 (blue).</summary>
public sealed class FourInARowBoard(int columns, int rows)
{
    private const int LineLength = 4;

    /// <summary>The directions of a line; where two lines start at one cell, the earlier direction counts.</summary>
    private static readonly (int Column, int Row, int Rotation)[] directions =
        [(1, 0, 90), (0, 1, 0), (1, 1, 45), (-1, 1, -45)];

    private readonly int?[,] board = new int?[columns, rows];
    private int? winner;
    private (int Column, int Row) winningStep;
    private bool changed;

    public int Columns => columns;

    public int Rows => rows;

    public int? this[int column, int row] => board[column, row];

    /// <summary>Column of the last coin dropped.</summary>
    public int LastPlayedColumn { get; private set; }

    /// <summary>Direction of the winning line in degrees: 90 along a row, 0 along a column, 45 and -45 the diagonals
    /// that go down to higher and to lower columns.</summary>
    public int WinningRotation { get; private set; }

    /// <summary>The cell at which the winning line was found; empty without one.</summary>
    public IReadOnlyList<(int Column, int Row)> WinnerPins { get; private set; } = [];

    /// <summary>The coin that has four in a row, if any.</summary>
    public int? Winner
    {
        get
        {
            if (changed)
            {
                changed = false;
                FindWinner();
            }

            return winner;
        }
    }

    public bool IsFull
    {
        get
        {
            for (int column = 0; column < Columns; column++)
            {
                if (ColumnFree(column)) return false;
            }

            return true;
        }
    }

    public bool ColumnFree(int column) => board[column, 0] is null;

    /// <summary>Drops a coin; false when the column is full.</summary>
    public bool DropCoin(int playerId, int column)
    {
        if (!ColumnFree(column)) return false;

        board[column, TopCoin(column) - 1] = playerId;
        changed = true;
        LastPlayedColumn = column;
        return true;
    }

    /// <summary>Takes the uppermost coin away; false when the column is empty.</summary>
    public bool RemoveTopCoin(int column)
    {
        int top = TopCoin(column);
        if (top == Rows) return false;

        board[column, top] = null;
        changed = true;
        return true;
    }

    /// <summary>The two end cells of the winning line, which may be longer than four.</summary>
    public IReadOnlyList<(int Column, int Row)> ReturnWinnerPins()
    {
        if (Winner is null) throw new InvalidOperationException("Nobody has won!");

        (int column, int row) = winningStep;
        return [EndOfLine(WinnerPins[0], (-column, -row)), EndOfLine(WinnerPins[0], (column, row))];
    }

    /// <summary>An independent board with the same coins, for a search on another thread.</summary>
    public FourInARowBoard Copy()
    {
        var copy = new FourInARowBoard(Columns, Rows) { LastPlayedColumn = LastPlayedColumn, changed = true };
        Array.Copy(board, copy.board, board.Length);
        return copy;
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        for (int row = 0; row < Rows; row++)
        {
            for (int column = 0; column < Columns; column++)
            {
                text.Append('|').Append(board[column, row]?.ToString() ?? " ");
            }

            text.Append("|\n");
        }

        return text.ToString();
    }

    /// <summary>Row of the uppermost coin, or the number of rows in an empty column.</summary>
    private int TopCoin(int column)
    {
        int row = 0;
        while (row < Rows && board[column, row] is null) row++;
        return row;
    }

    private void FindWinner()
    {
        winner = null;
        WinnerPins = [];
        for (int column = 0; column < Columns; column++)
        {
            for (int row = 0; row < Rows; row++)
            {
                if (board[column, row] is not { } coin) continue;

                foreach ((int stepColumn, int stepRow, int rotation) in directions)
                {
                    if (!IsLine(coin, column, row, stepColumn, stepRow)) continue;

                    winner = coin;
                    winningStep = (stepColumn, stepRow);
                    WinningRotation = rotation;
                    WinnerPins = [(column, row)];
                    return;
                }
            }
        }
    }

    private bool IsLine(int coin, int column, int row, int stepColumn, int stepRow)
    {
        for (int i = 1; i < LineLength; i++)
        {
            if (!Holds(coin, column + i * stepColumn, row + i * stepRow)) return false;
        }

        return true;
    }

    private (int Column, int Row) EndOfLine((int Column, int Row) cell, (int Column, int Row) step)
    {
        while (Holds(winner!.Value, cell.Column + step.Column, cell.Row + step.Row))
        {
            cell = (cell.Column + step.Column, cell.Row + step.Row);
        }

        return cell;
    }

    private bool Holds(int coin, int column, int row) =>
        column >= 0 && column < Columns && row >= 0 && row < Rows && board[column, row] == coin;
}
