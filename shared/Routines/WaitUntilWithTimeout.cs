using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

/// <summary>Lets a routine sleep until a condition holds, but no longer than some seconds of real time. Count from the moment of creation.</summary>
public sealed class WaitUntilWithTimeout(float timeout, Func<bool> predicate) : Wait
{
    private readonly double waitUntil = World.Current.Clock.UnscaledTime + timeout;

    /// <summary>The condition still did not hold at the end.</summary>
    public bool timedOut { get; private set; }

    protected override bool IsOver(Clock clock)
    {
        if (predicate()) return true;
        timedOut = clock.UnscaledTime >= waitUntil;
        return timedOut;
    }
}
