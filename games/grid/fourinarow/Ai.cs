namespace Harrowmint.NPlayers.FourInARow;

/// <summary>The opponent: looks ahead a fixed number of moves and draws among the columns that look best.</summary>
public static class Ai
{
    private const int Red = 1;
    private const int Blue = 2;

    /// <summary>How many moves the bot looks beyond its own at full strength.</summary>
    private const int FullDepth = 7;

    /// <summary>Search depth for a strength of 0 to 1.</summary>
    public static int DepthFor(float strength) => (int)MathF.Floor(strength * FullDepth);

    /// <summary>Blue's column, or none when red has won or the board is full.</summary>
    public static int? ChooseColumn(FourInARowBoard board, int depth, Random random)
    {
        if (board.Winner == Red || board.IsFull) return null;

        List<int> best = [];
        int bestValue = int.MinValue;
        for (int column = 0; column < board.Columns; column++)
        {
            if (!board.DropCoin(Blue, column)) continue;

            int value = MinMax(depth, board, maximizingPlayer: false);
            board.RemoveTopCoin(column);
            if (value > bestValue) best.Clear();
            if (value >= bestValue) best.Add(column);
            bestValue = Math.Max(value, bestValue);
        }

        return random.Element(best);
    }

    /// <summary>Value of a board for blue, who maximises. A line already there or completed by the next coin counts
    /// as many points as moves remain to be searched; whatever lies further ahead is only won, open or lost: 1, 0, -1.</summary>
    public static int MinMax(int depth, FourInARowBoard board, bool maximizingPlayer)
    {
        if (depth <= 0) return 0;
        if (board.Winner is { } winner) return winner == Blue ? depth : -depth;
        if (board.IsFull) return 0;

        var position = new CoinBits(board, maximizingPlayer ? Blue : Red);
        int value = depth > 1 && CanWinAtOnce(position) ? depth - 1 : Outlook(position, depth, -1, 1);
        return maximizingPlayer ? value : -value;
    }

    /// <summary>1, 0 or -1 for the side to move: wins, stays open, or loses within the depth. Nobody has won yet and
    /// a column is free. A line completed by the very last coin is not seen.</summary>
    private static int Outlook(CoinBits position, int depth, int alpha, int beta)
    {
        if (depth == 1) return 0;
        if (CanWinAtOnce(position)) return 1;
        if (depth == 2) return 0;

        int best = -1;
        for (int i = 0; i < position.Columns; i++)
        {
            int column = FromTheMiddle(i, position.Columns);
            if (!position.IsFree(column)) continue;

            CoinBits next = position.After(column);
            int value = next.IsFull ? 0 : -Outlook(next, depth - 1, -beta, -Math.Max(alpha, best));
            best = Math.Max(best, value);
            if (best >= beta) break;
        }

        return best;
    }

    private static bool CanWinAtOnce(CoinBits position)
    {
        for (int column = 0; column < position.Columns; column++)
        {
            if (position.IsFree(column) && position.WinsWith(column)) return true;
        }

        return false;
    }

    /// <summary>Columns from the middle outwards: central coins decide most games, so the search ends sooner.</summary>
    private static int FromTheMiddle(int index, int columns) =>
        columns / 2 + (index % 2 == 0 ? index / 2 : -(index + 1) / 2);
}
