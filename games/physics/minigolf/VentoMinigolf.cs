using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>Wind across the track, a little from ahead or from behind. It turns with the sides, so that both have it from the same hand.</summary>
public sealed class VentoMinigolf : Component
{
    private const float Leaves = 10, Seconds = 1;
    private static readonly float[] angoli = [0, 25, -25];

    public required ParticleEmitter particellaVento { get; init; }
    public required AudioSource suonoVento { get; init; }
    public required AreaForce spinta { get; init; }

    /// <summary>How strongly it pushes the ball.</summary>
    public required float forza { get; init; }

    public void MettiRotazioneCaso() => Transform.LocalAngle = angoli[World.Random.Next(angoli.Length)];

    /// <summary>The other side shoots: the wind changes ends too.</summary>
    public void Volta()
    {
        Transform.LocalAngle += 180;
        if (spinta.Enabled) Spingi();
    }

    public void AccendiVento()
    {
        VelmaroTween.Audio(suonoVento, 1, Seconds);
        particellaVento.Particles = particellaVento.Particles with { Rate = Leaves };
        particellaVento.Play();
        spinta.Enabled = true;
        Spingi();
    }

    public void SpegniVento()
    {
        VelmaroTween.Audio(suonoVento, 0, Seconds);
        particellaVento.Stop();
        spinta.Enabled = false;
    }

    private void Spingi()
    {
        (float sin, float cos) = MathF.SinCos(Transform.LocalAngle * MathF.PI / 180);
        spinta.Force = new Vector2(cos, sin) * forza;
    }
}
