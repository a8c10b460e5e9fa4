using System.Diagnostics;

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>Measures one search and tells all of its threads when the time is up.</summary>
internal sealed class SearchClock(int limitInMilliseconds)
{
    private readonly long start = Stopwatch.GetTimestamp();
    private volatile bool isExpired;

    public bool IsExpired => isExpired;

    public long ElapsedMilliseconds => (long)Stopwatch.GetElapsedTime(start).TotalMilliseconds;

    /// <summary>Looks at the time. Costs more than reading <see cref="IsExpired"/>.</summary>
    public bool Check()
    {
        if (ElapsedMilliseconds >= limitInMilliseconds)
            isExpired = true;
        return isExpired;
    }
}
