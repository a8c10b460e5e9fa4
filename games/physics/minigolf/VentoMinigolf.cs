using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>Wind across the track, a little from ahead or from behind. It turns with the sides, so that both have it from the same hand.</summary>
public sealed class VentoMinigolf : Component
{
    private const float Leaves = 10, Seconds = 1;
    private static readonly float[] angles = [0, 25, -25];

    public required ParticleEmitter particellaVento { get; init; }
    public required AudioSource suonoVento { get; init; }
    public required AreaForce push { get; init; }

    /// <summary>How strongly it pushes the ball.</summary>
    public required float force { get; init; }

    public void MettiRotazioneCaso() => Transform.LocalAngle = angles[World.Random.Next(angles.Length)];

    /// <summary>The other side shoots: the wind changes ends too.</summary>
    public void Change()
    {
        Transform.LocalAngle += 180;
        if (push.Enabled) Push();
    }

    public void AccendiVento()
    {
        VelmaroTween.Audio(suonoVento, 1, Seconds);
        particellaVento.Particles = particellaVento.Particles with { Rate = Leaves };
        particellaVento.Play();
        push.Enabled = true;
        Push();
    }

    public void SpegniVento()
    {
        VelmaroTween.Audio(suonoVento, 0, Seconds);
        particellaVento.Stop();
        push.Enabled = false;
    }

    private void Push()
    {
        (float sin, float cos) = MathF.SinCos(Transform.LocalAngle * MathF.PI / 180);
        push.Force = new Vector2(cos, sin) * force;
    }
}
