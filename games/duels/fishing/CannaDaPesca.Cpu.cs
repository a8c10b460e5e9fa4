using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

// The bot is a thief: it casts at the other hook while that one comes home, with whatever follows it.
public sealed partial class CannaDaPesca
{
    private const float GreatestError = 20;
    private float timerCPU;

    public bool CPU { get; set; }

    /// <summary>Seconds that the weakest bot waits before a cast.</summary>
    public required float sogliaCPU { get; init; }

    private void Fish()
    {
        if (isOut)
        {
            if (!isLanciando) Ritira(bordoSchermo.Position);
            return;
        }
        timerCPU += World.Clock.DeltaTime;
        float weakness = 1 - controller.difficoltaCalcolata;
        CannaDaPesca red = controller.cannaRossa;
        if (timerCPU <= sogliaCPU * weakness || !red.isOut || red.isLanciando || !red.isRitirando) return;
        (float sin, float cos) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
        Lancia((red.amo.Position - bordoSchermo.Position).AsVector2() + new Vector2(cos, sin) * (MathF.Sqrt(World.Random.NextSingle()) * weakness * GreatestError));
        timerCPU = 0;
    }
}
