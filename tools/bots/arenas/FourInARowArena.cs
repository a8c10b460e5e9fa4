/*
 * Plays four in a row on 7 columns and 6 rows until somebody wins or the board is full. The bot
 * chooses on a board of its own, with the coins swapped when it plays red, and the column it names
 * is then played on the real board. The simple player instead tries its coins on the real board
 * and takes them back.
 */
using Harrowmint.NPlayers.FourInARow;

namespace Doravix.Bots.Arenas;

public sealed class FourInARowArena : IArena
{
    private const int Columns = 7;
    private const int Rows = 6;

    public string Name => "fourinarow";

    public bool RedAlwaysOpens => true;

    public MatchResult Play(MatchSetup setup)
    {
        var board = new FourInARowBoard(Columns, Rows);
        var player = setup.Opening;
        var moves = 0;
        while (board.Winner is null && !board.IsFull)
        {
            var column = ChooseColumn(setup, board, player);
            // DropCoin returns false for a full column, and then the turn would pass without a
            // coin.
            if (!board.DropCoin((int)player, column)) throw new InvalidOperationException($"Column {column} is full!");

            player = player.Invert();
            moves++;
        }

        // A full board without a winner gives null, a draw.
        return new((Player?)board.Winner, moves);
    }

    private static int ChooseColumn(MatchSetup setup, FourInARowBoard board, Player player)
    {
        if (setup[player].Level is not { } level) return ChooseSimply(board, (int)player, setup.Random);

        var seen = player == Player.BLUE ? board.Copy() : SwapCoins(board);
        // The depth follows from the upper end of the level's interval, so no strength is drawn at
        // random here. ExtraHard has the same interval as Hard.
        var depth = Ai.DepthFor(LevelStrength.DefaultInterval(level).Y);
        return setup.Clock.Measure(() => Ai.ChooseColumn(seen, depth, setup.Random))
            ?? throw new InvalidOperationException("The bot has no move!");
    }

    /// <summary>The board as blue would see it, since the bot always plays blue.</summary>
    private static FourInARowBoard SwapCoins(FourInARowBoard board)
    {
        var swapped = new FourInARowBoard(Columns, Rows);
        for (var column = 0; column < Columns; column++)
        {
            // Coins are dropped again from the bottom row upwards, so each lands in its old row;
            // the first empty cell ends the column. Red below blue becomes blue below red.
            for (var row = Rows - 1; row >= 0 && board[column, row] is { } coin; row--)
            {
                swapped.DropCoin((int)((Player)coin).Invert(), column);
            }
        }

        return swapped;
    }

    /// <summary>Completes a line, else blocks one, else plays anywhere.</summary>
    private static int ChooseSimply(FourInARowBoard board, int coin, Random random)
    {
        int[] free = [.. Enumerable.Range(0, Columns).Where(board.ColumnFree)];
        // The own coin is tried first, so winning goes before blocking.
        foreach (var candidate in (int[])[coin, (int)((Player)coin).Invert()])
        {
            foreach (var column in free)
            {
                board.DropCoin(candidate, column);
                var wins = board.Winner is not null;
                // The trial coin must go before returning as well, since this is the board of the
                // match.
                board.RemoveTopCoin(column);
                if (wins) return column;
            }
        }

        return random.Element(free);
    }
}
