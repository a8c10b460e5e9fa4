namespace Doravix.Engine;

/// <summary>All the time there is. A frame is always 1/60 s of game time, so that a match depends on its seed and input only.</summary>
public sealed class Clock
{
    public const float FrameLength = 1 / 60f;
    public const float DefaultPhysicsStep = .02f;

    // Beyond these a frame would hold steps without end.
    private const float FastestTime = 100, ShortestStep = .001f;
    private double owed, heldUntil;

    /// <summary>Seconds of game time since the world began; stands still at time scale 0.</summary>
    public double Time { get; private set; }
    public float DeltaTime { get; private set; }
    public double UnscaledTime { get; private set; }
    public float UnscaledDeltaTime => FrameLength;
    public long FrameCount { get; private set; }

    /// <summary>From 0 to 100. What is no number changes nothing.</summary>
    public float TimeScale { get; set => field = float.IsNaN(value) ? field : Math.Clamp(value, 0, FastestTime); } = 1;

    /// <summary>Seconds of game time in one physics step.</summary>
    public float PhysicsStep { get; set => field = value >= ShortestStep ? value : ShortestStep; } = DefaultPhysicsStep;
    public bool InPhysicsStep { get; internal set; }

    /// <summary>The frame's length, or the step's while physics runs.</summary>
    public float StepTime => InPhysicsStep ? PhysicsStep : DeltaTime;

    /// <summary>How far the present frame lies between the last physics step (0) and the next (1).</summary>
    public float PhysicsFraction => (float)Math.Clamp(owed / PhysicsStep, 0, 1);

    /// <summary>Game time stands still for a moment, whatever its scale: for blows that are meant to be felt.</summary>
    public void Hold(float seconds) => heldUntil = Math.Max(heldUntil, UnscaledTime + seconds);

    internal void Advance()
    {
        FrameCount++;
        DeltaTime = UnscaledTime + FrameLength / 2 < heldUntil ? 0 : FrameLength * TimeScale;
        Time += DeltaTime;
        UnscaledTime += FrameLength;
        owed += DeltaTime;
    }

    internal bool TakePhysicsStep()
    {
        if (owed < PhysicsStep) return false;
        owed -= PhysicsStep;
        return true;
    }

    internal void Reset() => (TimeScale, PhysicsStep, owed, heldUntil) = (1, DefaultPhysicsStep, 0, 0);
}
