using System.Diagnostics;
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
            var match = PlayedMatch.Play(Playables.Find(Game), BotLevel.Medium, seed, 600);
            if (match.End == MatchEnd.Stuck) throw new InvalidOperationException($"The match with seed {seed} did not end.");
            played += match.Seconds;
        }
        return played / Stopwatch.GetElapsedTime(begin).TotalSeconds;
    }
}
