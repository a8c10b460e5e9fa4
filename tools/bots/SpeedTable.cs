using System.Globalization;

namespace Doravix.Bots;

/// <summary>Prints how long the bots think about a move, on one core.</summary>
public static class SpeedTable
{
    /// <summary>The same matches are played several times and the best time of each move counts: whatever else runs on
    /// the machine must not look like thinking.</summary>
    private const int Rounds = 5;

    public static void Print(IEnumerable<IArena> arenas, int matches, int seed, TextWriter output)
    {
        output.WriteLine($"Milliseconds for a move of the bot, {matches} matches at each level");
        output.WriteLine("Game          Level         mean   slowest");
        foreach (var arena in arenas)
        {
            foreach (var level in Enum.GetValues<Difficulty>())
            {
                var times = MeasureMoves(arena, level, matches, seed);
                output.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"{arena.Name,-13} {level,-9} {times.Average(),8:F3} {times.Max(),9:F3}"));
            }
        }
    }

    private static double[] MeasureMoves(IArena arena, Difficulty level, int matches, int seed)
    {
        double[]? best = null;
        for (var round = 0; round < Rounds; round++)
        {
            var clock = new MoveClock();
            Tournament.Play(arena, Contestant.SimplePlayer, level, matches, seed, clock);
            var times = clock.Times.Select(time => time.TotalMilliseconds);
            best = best is null ? [.. times] : [.. best.Zip(times, Math.Min)];
        }

        return best!;
    }
}
