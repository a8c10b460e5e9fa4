using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>The ball's shadow on the table. The higher the ball, the further away and the smaller it is.</summary>
public sealed class OmbraPallina : Component
{
    private const float Highest = 10, Shrinks = .1f;
    private Vector3 scalaIniziale, offset;

    // Before the ball goes to whoever serves.
    public OmbraPallina() => StartOrder = -1;

    public required Transform target { get; init; }

    /// <summary>Units aside for each unit of height.</summary>
    public float modificatoreAltezza { get; init; } = 1;
    public float coordinataYSuolo { get; init; }
    public float riduzioneScala { get; init; } = 1;
    public float altezzaPallinaDalSuolo { get; private set; }

    protected override void Started() => (scalaIniziale, offset) = (Transform.LocalScale, Transform.Position - target.Position);

    protected override void LateFrame()
    {
        Vector3 ball = target.Position;
        altezzaPallinaDalSuolo = ball.Y - coordinataYSuolo;
        Transform.Position = ball + offset + new Vector3(Math.Clamp(altezzaPallinaDalSuolo, 0, Highest) * modificatoreAltezza, 0, 0);
        Transform.LocalScale = ball.Y < 0 ? Vector3.Zero : scalaIniziale * ((1 - Shrinks * altezzaPallinaDalSuolo) * riduzioneScala);
    }
}
