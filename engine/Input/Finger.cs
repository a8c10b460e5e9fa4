using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Something that presses on the screen: a real finger, a mouse button, a key or a bot. Positions are units of the logical
/// <see cref="Screen"/>. Phase, position and delta are those of the caller's own last look: the physics step's inside a physics step,
/// the frame's otherwise.
/// </summary>
public sealed class Finger
{
    /// <summary>The <see cref="Id"/> of the mouse button that presses buttons.</summary>
    public const int LeftButton = -1;

    /// <summary>From press to press of a double tap, at most.</summary>
    public const float DoubleTapSeconds = .35f;
    private const float DoubleTapDistance = 50;
    private readonly Clock clock;
    internal FingerSight InFrame, InStep;

    internal Finger(Clock clock, Vector2 start, int id, int order, FingerSource source, Seat seat)
    {
        this.clock = clock;
        (Start, Latest, Id, Order, Source, Seat) = (start, start, id, order, source, seat);
        BeganAt = clock.UnscaledTime;
        InFrame = InStep = new(start);
    }

    /// <summary>Unique among the fingers that are down. Mouse buttons are -1 (left), -2 (right) and -3 (middle), all others count from 0.</summary>
    public int Id { get; }

    /// <summary>Counts all presses since the world began.</summary>
    public int Order { get; }
    public FingerSource Source { get; }

    /// <summary>Whose finger it is, if known: fingers on the glass belong to nobody.</summary>
    public Seat Seat { get; }
    public Vector2 Start { get; }

    /// <summary>Unscaled time of the press.</summary>
    public double BeganAt { get; }

    public FingerPhase Phase => Sight.Phase;
    public Vector2 Position => Sight.Position;
    public Vector2 Delta => Sight.Delta;
    public bool IsDown => Sight.Phase < FingerPhase.Ended;

    /// <summary>Its press went to the interface, so it is none of the game's business.</summary>
    public bool IsOnInterface { get; internal set; }

    /// <summary>Of two who let go in one frame, the first has opened something: what this one meant to press is gone.</summary>
    internal bool IsLate { get; set; }

    internal Vector2 Latest { get; set; }
    internal FingerPhase? End { get; set; }
    internal bool IsForgotten => InFrame.IsOver && InStep.IsOver;

    private ref readonly FingerSight Sight => ref (clock.InPhysicsStep ? ref InStep : ref InFrame);

    /// <summary>The next press is the second half of a double tap: it means the same thing, not what lies there now. One that follows a drag is new.</summary>
    public bool IsDoubledBy(Finger next) =>
        next.BeganAt - BeganAt < DoubleTapSeconds && Vector2.Distance(Start, next.Start) < DoubleTapDistance && Vector2.Distance(Latest, next.Start) < DoubleTapDistance;

    public override string ToString() => FormattableString.Invariant($"{Source} {Id} {Phase} at {Position.X:0},{Position.Y:0}");
}
