using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>
/// Shows who is winning a bout that hardly moves: whoever pushes harder grows long and leans in, the other is squashed and bends back. Every push
/// jolts both, and heels throw sand.
/// </summary>
public sealed class WrestlerLook : Component
{
    // Efforts are pushes that are not forgotten yet; so many more than the other's look like a clear lead.
    private const float EffortSeconds = .8f, ClearLead = 1.5f, LeadSeconds = .25f;
    private const float LeanIn = .3f, Stretch = .1f, HeadPlace = .2f, HeadReach = .4f, Sway = 3.5f, SwayRounds = .8f, Jolt = .55f;
    private const float FallTurn = 200, FallSeconds = .9f, SlideSpeed = .4f, HopSeconds = .28f, HopSize = .14f;
    private const int SandOfPush = 3;
    private static readonly Curve fall = CurvaAnimazione.Logaritmica();
    private readonly Deformation form = new();
    private float effort, lead;
    private double fellAt = double.PositiveInfinity, wonAt = double.PositiveInfinity;

    public required Giocatore side { get; init; }
    public required Body2D body { get; init; }

    /// <summary>All that is seen, and the head on it.</summary>
    public required Transform figure { get; init; }
    public required Transform head { get; init; }
    public required ParticleEmitter sand { get; init; }
    public required IReadOnlyList<TrailRenderer> tracks { get; init; }
    public WrestlerLook rival { get; set; } = null!;

    public void Push()
    {
        effort++;
        form.Hit(-Jolt);
        rival.form.Hit(Jolt);
        sand.Burst(SandOfPush);
    }

    public void Fall() => fellAt = World.Clock.Time;
    public void Win() => wonAt = World.Clock.Time;

    public void Reset()
    {
        (effort, lead, fellAt, wonAt) = (0, 0, double.PositiveInfinity, double.PositiveInfinity);
        foreach (TrailRenderer track in tracks) track.Clear();
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime, forward = side.ToForward();
        effort *= MathF.Exp(-seconds / EffortSeconds);
        float goal = Math.Clamp((effort - rival.effort) / ClearLead, -1, 1);
        lead += (goal - lead) * (1 - MathF.Exp(-seconds / LeadSeconds));
        if (body.Velocity.Y * forward < -SlideSpeed) sand.Burst(1);

        figure.LocalPosition = new(0, forward * lead * LeanIn, 0);
        figure.LocalScale = new(form.Step(seconds) * new Vector2(1 - lead * Stretch / 2, 1 + lead * Stretch) * (1 + Hop()), 1);
        figure.LocalAngle = Turn();
        head.LocalPosition = new(0, forward * (HeadPlace + lead * HeadReach), 0);
    }

    /// <summary>They wrestle from side to side, together.</summary>
    private float Turn()
    {
        float fallen = (float)(World.Clock.Time - fellAt) / FallSeconds;
        if (fallen > 0) return FallTurn * fall.At(MathF.Min(fallen, 1));
        return Sway * MathF.Min(effort + rival.effort, 1) * MathF.Sin((float)World.Clock.Time * SwayRounds * MathF.Tau);
    }

    /// <summary>Seen from above, a jump comes closer.</summary>
    private float Hop()
    {
        float time = (float)(World.Clock.Time - wonAt) / HopSeconds;
        return time > 0 ? HopSize * MathF.Abs(MathF.Sin(time * MathF.PI)) : 0;
    }
}
