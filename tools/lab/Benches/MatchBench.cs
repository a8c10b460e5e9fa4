using System.Diagnostics;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Benches;

/// <summary>How much faster than real time a whole match runs without a window.</summary>
internal sealed class MatchBench : IBench
{
    /// <summary>One with physics in every step, fingers and bursts.</summary>
    private const string Game = "15_AIRHOCKEY";
    private const int Matches = 5;

    public string Name => "match without a window: times faster than real time";
    public double Limit => 100;
    public bool MoreIsBetter => true;

    public double Measure()
    {
        double played = 0;
        long begin = Stopwatch.GetTimestamp();
        for (int seed = 1; seed <= Matches; seed++)
        {
            var world = new World(seed);
            IMatch match = Playables.Find(Game).Start(world, PlayMode.Bot, BotLevel.Medium);
            match.Seat(Seat.Red, seed);
            if (!HeadlessHost.Run(world, () => match.IsOver, 600)) throw new InvalidOperationException($"The match with seed {seed} did not end.");
            played += world.Clock.UnscaledTime;
            world.Close();
        }
        return played / Stopwatch.GetElapsedTime(begin).TotalSeconds;
    }
}
