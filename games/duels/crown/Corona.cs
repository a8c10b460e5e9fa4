using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>The one crown. It lies in the grass, and then sits on somebody's head; from one head to another it turns over in the air.</summary>
public sealed class Corona : Component
{
    private const float FlightSeconds = .45f, Height = 2.2f, Sway = .06f;
    private Vector2 departure;
    private float flight = 1;

    /// <summary>From a head's place to the crown on it.</summary>
    public required Vector2 aboveHead { get; init; }
    public Transform? testa { get; private set; }

    public void Go(Transform testa)
    {
        (this.testa, departure, flight) = (testa, Transform.Position2, 0);
        Sounds.Crown.Play();
    }

    protected override void LateFrame()
    {
        float bob = MathF.Sin((float)World.Clock.Time * 5) * Sway;
        if (testa is null)
        {
            Transform.LocalAngle = bob * 60;
            return;
        }
        flight = MathF.Min(flight + World.Clock.DeltaTime / FlightSeconds, 1);
        Transform.Position2 = Vector2.Lerp(departure, testa.Position2 + aboveHead, flight) + new Vector2(0, 4 * Height * flight * (1 - flight) + bob);
        Transform.LocalAngle = -360 * flight;
    }
}
