namespace Harrowmint.NPlayers.Mancala;

/// <summary>Ranks blue's moves by a plain minimax search and picks one by the strength curve.</summary>
public sealed class Bot(int maxDepth)
{
    /// <summary>Positions visited by the last search.</summary>
    public int RecursiveCalls { get; private set; }

    /// <summary>The new board, and who moves next.</summary>
    public static (Board Board, Player Next) Move(int pit, Player player, Board board)
    {
        int lastHole = board.Sow(pit, player);
        if (lastHole == Board.StoreOf(player)) return (board, player);

        if (board.Captures(lastHole, player)) board.Capture(lastHole, player);
        return (board, player.Invert());
    }

    /// <summary>Blue's lead; once the game is over, what lies in the pits counts for its owner.</summary>
    public static int Score(in Board board, bool isGameOver)
    {
        int lead = board[Board.BlueStore] - board[Board.RedStore];
        return isGameOver ? lead + board.BallsInPits(Player.BLUE) - board.BallsInPits(Player.RED) : lead;
    }

    /// <summary>The pit to play. The curve maps a uniform draw to a place in the ranking, 0 the worst, 1 the best.</summary>
    public int ChoosePit(in Board board, Func<float, float> strengthCurve, Random random)
    {
        IReadOnlyList<RankedMove> moves = RankMoves(board);
        int index = (int)MathF.Floor(strengthCurve(random.NextSingle()) * moves.Count);
        return moves[Math.Clamp(index, 0, moves.Count - 1)].Pit;
    }

    /// <summary>Blue's moves, the best last; of two equal ones, the one with an extra turn ranks higher.</summary>
    public IReadOnlyList<RankedMove> RankMoves(in Board board)
    {
        RecursiveCalls = 0;
        List<RankedMove> moves = [];
        for (int pit = Board.FirstPitOf(Player.BLUE); pit < Board.BlueStore; pit++)
        {
            if (board[pit] == 0) continue;

            (Board child, Player next) = Move(pit, Player.BLUE, board);
            moves.Add(new(pit, MiniMax(child, next, 1), next == Player.BLUE));
        }

        return [.. moves.OrderBy(move => move.Value).ThenBy(move => move.GivesExtraTurn)];
    }

    private int MiniMax(in Board board, Player player, int depth)
    {
        RecursiveCalls++;
        bool isGameOver = board.IsGameOver();
        if (depth == maxDepth || isGameOver) return Score(board, isGameOver);

        int best = player == Player.BLUE ? int.MinValue : int.MaxValue;
        int first = Board.FirstPitOf(player);
        for (int pit = first; pit < Board.StoreOf(player); pit++)
        {
            if (board[pit] == 0) continue;

            (Board child, Player next) = Move(pit, player, board);
            int value = MiniMax(child, next, depth + 1);
            best = player == Player.BLUE ? Math.Max(best, value) : Math.Min(best, value);
        }

        return best;
    }
}
