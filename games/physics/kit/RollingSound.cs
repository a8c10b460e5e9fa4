using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>One loop for all that rolls or slides on a table, as loud as the fastest of them.</summary>
public sealed class RollingSound : Component
{
    private const float Follow = 9, LowPitch = .75f;
    private AudioSource source = null!;

    public required Sound Sound { get; init; }
    public required IReadOnlyList<Body2D> Bodies { get; init; }

    /// <summary>The speed, in units a second, that is heard at full volume.</summary>
    public required float TopSpeed { get; init; }

    protected override void Created() => source = GameObject.Add(new AudioSource { Sound = Sound, Loop = true, Volume = 0, PlaysAtOnce = true });

    protected override void Frame()
    {
        float fastest = 0;
        for (int i = 0; i < Bodies.Count; i++) fastest = MathF.Max(fastest, Bodies[i].Velocity.Length());
        float speed = MathF.Min(fastest / TopSpeed, 1);
        source.Volume = float.Lerp(source.Volume, MathF.Sqrt(speed), Follow * World.Clock.DeltaTime);
        source.Pitch = float.Lerp(LowPitch, 1, speed);
    }
}
