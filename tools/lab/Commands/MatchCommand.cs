using System.Diagnostics;
using System.Globalization;
using Doravix.Engine;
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

        using var faults = new FaultCount();
        long begin = Stopwatch.GetTimestamp();
        var world = new World(seed);
        IMatch match = game.Start(world, PlayMode.Bot, level);
        match.Seat(Seat.Red, seed);
        bool hasEnded = HeadlessHost.Run(world, () => match.IsOver, LongestMatch);
        double real = Stopwatch.GetElapsedTime(begin).TotalSeconds;

        string winner = match.Winner.ToString().ToLowerInvariant();
        int red = match.PointsOf(Seat.Red), blue = match.PointsOf(Seat.Blue);
        (double seconds, long frames) = (world.Clock.UnscaledTime, world.Clock.FrameCount);
        world.Close();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"winner={winner} red={red} blue={blue} seconds={seconds:0.0} frames={frames} real={real:0.000} errors={faults.Errors}"));
        return hasEnded && faults.Errors == 0 ? 0 : 1;
    }
}
