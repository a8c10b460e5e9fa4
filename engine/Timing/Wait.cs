namespace Doravix.Engine;

/// <summary>
/// What a routine yields to sleep. Besides these it may yield null (next frame), another IEnumerator or a <see cref="Routine"/> (until
/// that has ended), or a <see cref="Task"/>.
/// </summary>
public abstract class Wait
{
    /// <summary>Asked once a frame; true wakes the routine.</summary>
    protected internal abstract bool IsOver(Clock clock);

    /// <summary>Called when a routine begins to wait.</summary>
    protected internal virtual void Begin(Clock clock) { }

    /// <summary>Seconds of game time: sleeps on while the game is paused.</summary>
    public static Wait Seconds(float seconds) => new Timed(seconds, false);

    /// <summary>Seconds that pass even at time scale 0.</summary>
    public static Wait RealSeconds(float seconds) => new Timed(seconds, true);
    public static Wait Until(Func<bool> condition) => new Condition(condition, true);
    public static Wait While(Func<bool> condition) => new Condition(condition, false);

    private sealed class Timed(float seconds, bool unscaled) : Wait
    {
        private double end;
        protected internal override void Begin(Clock clock) => end = Now(clock) + seconds;
        // Sums of 1/60 must not cost a frame by rounding.
        protected internal override bool IsOver(Clock clock) => Now(clock) >= end - 1e-6;
        private double Now(Clock clock) => unscaled ? clock.UnscaledTime : clock.Time;
    }

    private sealed class Condition(Func<bool> condition, bool wanted) : Wait
    {
        protected internal override bool IsOver(Clock clock) => condition() == wanted;
    }
}
