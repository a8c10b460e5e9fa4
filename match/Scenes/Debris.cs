using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Flies off in an arc, turning, until it has faded: what was cut, knocked away or thrown out.</summary>
public sealed class Debris : Component
{
    private const float FadeSeconds = .5f;
    private SpriteGroup look = null!;
    private float age;

    /// <summary>Units a second, in the space of the object's parent.</summary>
    public required Vector2 Velocity { get; set; }

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public required float Spin { get; init; }
    public float Gravity { get; init; } = 26;

    /// <summary>Until the object is destroyed.</summary>
    public float Seconds { get; init; } = 1;

    protected override void Created() => look = GameObject.Get<SpriteGroup>() ?? GameObject.Add<SpriteGroup>();

    protected override void Frame()
    {
        float step = World.Clock.DeltaTime;
        age += step;
        Transform.LocalPosition += new Vector3(Velocity * step, 0);
        Transform.LocalAngle += Spin * step;
        Velocity -= new Vector2(0, Gravity * step);
        if (age < Seconds) look.SetAlfa(MathF.Min((Seconds - age) / FadeSeconds, 1));
        else GameObject.Destroy();
    }
}
