/*
 * Plays the same seeds of one game at each of its levels and prints one line of statistics a
 * level. Run plays the matches in parallel through PlayedMatch and then sums up wins, points,
 * lengths and reasons for the end. The statistics are for a person to judge; only a stuck match or
 * a counted error makes the exit code 1.
 */
using System.Globalization;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Plays many matches at every level: do they last long enough, and does harder mean harder?</summary>
internal sealed class BalanceCommand : ICommand
{
    private const double Shortest = 45, Longest = 240, GivesUp = 900;

    public string Name => "balance";
    public string Usage => "balance ID [--seeds 50 --threads 3]";
    public string Summary => "many matches a level: the bot's share of wins, points, how long they last, and why they end";

    public int Run(Arguments arguments)
    {
        IPlayable game = Playables.Find(arguments.Need(0, "The game's id"));
        int seeds = arguments.Number("seeds", 50);
        var options = new ParallelOptions { MaxDegreeOfParallelism = arguments.Number("threads", 3) };
        using var faults = new FaultCount();
        bool allEnd = true;
        foreach (BotLevel level in game.Levels)
        {
            var ends = new PlayedMatch[seeds];
            // Each match writes only its own slot, and its seed comes from the index, so the order
            // in which threads finish does not matter.
            Parallel.For(0, seeds, options, i => ends[i] = PlayedMatch.Play(game, level, i + 1, GivesUp));
            double[] lengths = [.. ends.Select(e => e.Seconds).Order()];
            // Lengths of exactly 45 and 240 seconds are still usual. Unusual ones are only shown.
            int outside = lengths.Count(s => s is < Shortest or > Longest);
            allEnd &= !ends.Any(e => e.End == MatchEnd.Stuck);
            string why = string.Join(", ", ends.CountBy(e => e.End).OrderBy(e => e.Key).Select(e => $"{e.Key.ToString().ToLowerInvariant()} {e.Value}"));
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{level,-7} bot wins {100.0 * ends.Count(e => e.Winner == Seat.Blue) / seeds,3:0} %, draws {ends.Count(e => e.Winner == Seat.None),2}, "
                + $"points {ends.Average(e => e.Red):0.0} : {ends.Average(e => e.Blue):0.0}, seconds {lengths[0]:0} .. {lengths[seeds / 2]:0} .. {lengths[^1]:0}"
                + $"{(outside > 0 ? $" ({outside} unusual)" : "")}, ended by {why}"));
        }
        return allEnd && faults.Errors == 0 ? 0 : 1;
    }
}
