/*
 * Plays many matches of each chosen game and prints one row per opponent and one column per
 * difficulty. Run walks through the table, and Shares fills a cell by playing its matches in
 * parallel and counting results by winner. The match number is the seed, so every cell uses the
 * same row of seeds.
 */
using Doravix.ChessTool.Matches;
using Doravix.Games.Board;

namespace Doravix.ChessTool;

/// <summary>Shows how the bots' shares of wins rise with the difficulty.</summary>
internal static class BotsCommand
{
    // Without a limit a long loop is given ever more threads.
    private static readonly ParallelOptions matchesAtOnce = new() { MaxDegreeOfParallelism = 4 };

    private static readonly BotLevel[] levels = [BotLevel.Easy, BotLevel.Medium, BotLevel.Hard, BotLevel.Online];

    public static int Run(int matches, string? only)
    {
        IBotMatch[] games = [new ChessMatch(), new KingChessMatch(), new DraughtsMatch(), new BackgammonMatch(), new MillMatch()];
        Console.WriteLine($"{matches} matches each: won / lost / broken off, in percent");
        Console.WriteLine($"{"",-12}{"against",-16}{string.Concat(levels.Select(level => $"{level,-20}"))}");
        // Spaces are dropped from the name, so "kingchess" selects king chess as a single
        // argument.
        foreach (IBotMatch game in games.Where(game => only is null || game.Name.Replace(" ", "") == only))
        {
            // Null stands for the simple player, as IBotMatch.Play expects.
            foreach (BotLevel? opponent in new BotLevel?[] { null, BotLevel.Medium })
            {
                Console.Write($"{game.Name,-12}{(opponent is null ? "simple player" : "itself, medium"),-16}");
                foreach (BotLevel level in levels)
                    Console.Write($"{Shares(game, level, opponent, matches),-20}");
                Console.WriteLine();
            }
        }

        return 0;
    }

    private static string Shares(IBotMatch game, BotLevel level, BotLevel? opponent, int matches)
    {
        int[] wins = new int[3];
        // The seat's number is the index, and slot 0 collects the matches without a winner.
        // Several threads count at once, so a plain increment could lose results.
        Parallel.For(0, matches, matchesAtOnce, seed => Interlocked.Increment(ref wins[(int)game.Play(level, opponent, seed)]));
        return $"{100.0 * wins[(int)Seat.Blue] / matches:F1} / {100.0 * wins[(int)Seat.Red] / matches:F1} / {100.0 * wins[0] / matches:F1}";
    }
}
