using System.Diagnostics;

namespace Doravix.Bots;

/// <summary>Notes how long each decision of a bot takes.</summary>
public sealed class MoveClock
{
    private readonly List<TimeSpan> times = [];

    public IReadOnlyList<TimeSpan> Times => times;

    public T Measure<T>(Func<T> decide)
    {
        var start = Stopwatch.GetTimestamp();
        var decision = decide();
        times.Add(Stopwatch.GetElapsedTime(start));
        return decision;
    }
}
