using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>The one crown. It lies in the grass, and then sits on somebody's head; from one head to another it turns over in the air.</summary>
public sealed class Corona : Component
{
    private const float SecondiVolo = .45f, Altezza = 2.2f, Ondeggio = .06f;
    private Vector2 partenza;
    private float volo = 1;

    /// <summary>From a head's place to the crown on it.</summary>
    public required Vector2 sopraLaTesta { get; init; }
    public Transform? testa { get; private set; }

    public void Vai(Transform testa)
    {
        (this.testa, partenza, volo) = (testa, Transform.Position2, 0);
        Sounds.Crown.Play();
    }

    protected override void LateFrame()
    {
        float bob = MathF.Sin((float)World.Clock.Time * 5) * Ondeggio;
        if (testa is null)
        {
            Transform.LocalAngle = bob * 60;
            return;
        }
        volo = MathF.Min(volo + World.Clock.DeltaTime / SecondiVolo, 1);
        Transform.Position2 = Vector2.Lerp(partenza, testa.Position2 + sopraLaTesta, volo) + new Vector2(0, 4 * Altezza * volo * (1 - volo) + bob);
        Transform.LocalAngle = -360 * volo;
    }
}
