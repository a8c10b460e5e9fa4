/*
 * Plays one match without a window and reports it on a single line that other tools can read. Run
 * looks up the game, hands it to PlayedMatch with the level, the seed and LongestMatch as its
 * limit, and prints the result in invariant culture. The exit code is 0 only if the match did not
 * end as Stuck and no error was logged.
 */
using System.Diagnostics;
using System.Globalization;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Plays the bot, Blue, against a scripted person, Red, without a window.</summary>
internal sealed class MatchCommand : ICommand
{
    private const double LongestMatch = 600;

    public string Name => "match";
    public string Usage => "match ID [--difficulty easy|medium|hard|online --seed N]";
    public string Summary => "the bot against a scripted person, without a window and at full speed";

    public int Run(Arguments arguments)
    {
        IPlayable game = Playables.Find(arguments.Need(0, "The game's id"));
        BotLevel level = arguments.Choice("difficulty", BotLevel.Medium);
        int seed = arguments.Number("seed", 1);

        // Made before the match, so that what goes wrong during play counts in the exit code.
        using var faults = new FaultCount();
        long begin = Stopwatch.GetTimestamp();
        var match = PlayedMatch.Play(game, level, seed, LongestMatch);
        double real = Stopwatch.GetElapsedTime(begin).TotalSeconds;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"winner={match.Winner.ToString().ToLowerInvariant()} red={match.Red} blue={match.Blue} seconds={match.Seconds:0.0} "
            + $"frames={match.Frames} real={real:0.000} errors={faults.Errors}"));
        return match.End != MatchEnd.Stuck && faults.Errors == 0 ? 0 : 1;
    }
}
