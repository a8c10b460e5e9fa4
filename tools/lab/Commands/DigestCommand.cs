using System.Globalization;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>
/// How matches end, a line each. A match repeats exactly from its seed, so two lists that are equal, one from before a change and one from
/// after it, show that the change left the play alone. Only the frames may differ by a few where a bot thinks beside the match.
/// </summary>
internal sealed class DigestCommand : ICommand
{
    private const double GivesUp = 600;

    public string Name => "digest";
    public string Usage => "digest [PART OF AN ID] [--seeds 2 --threads 8]";
    public string Summary => "how some matches of every game end; equal lists before and after a change show that play is the same";

    public int Run(Arguments arguments)
    {
        string part = arguments.Plain(0) ?? "";
        int seeds = arguments.Number("seeds", 2);
        var matches = (from game in Playables.All
                       where game.Id.Contains(part, StringComparison.OrdinalIgnoreCase) || game.Family == part
                       from level in game.Levels
                       from seed in Enumerable.Range(1, seeds)
                       select (game, level, seed)).ToArray();
        var lines = new string[matches.Length];
        using var faults = new FaultCount();
        var options = new ParallelOptions { MaxDegreeOfParallelism = arguments.Number("threads", 8) };
        Parallel.For(0, matches.Length, options, i => lines[i] = Play(matches[i].game, matches[i].level, matches[i].seed));
        foreach (string line in lines) Console.WriteLine(line);
        return faults.Errors == 0 ? 0 : 1;
    }

    private static string Play(IPlayable game, BotLevel level, int seed)
    {
        var match = PlayedMatch.Play(game, level, seed, GivesUp);
        return string.Create(CultureInfo.InvariantCulture,
            $"{game.Id} {level} {seed}: {match.Winner} {match.Red}:{match.Blue} {match.End}, {match.Frames} frames, {match.NextDraw:x8}");
    }
}
