using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

// The bot is a thief: it casts at the other hook while that one comes home, with whatever follows it. If none comes for a while, it fishes for itself.
public sealed partial class CannaDaPesca
{
    private const float GreatestError = 20, Patience = 6, Lead = .8f;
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
        if (timerCPU <= sogliaCPU * weakness) return;
        bool canSteal = red is { isOut: true, isLanciando: false, isRitirando: true };
        if ((canSteal ? red.amo.Position2 : timerCPU > Patience ? FindFish() : null) is not { } goal) return;
        (float sin, float cos) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
        Lancia(goal - bordoSchermo.Position2 + new Vector2(cos, sin) * (MathF.Sqrt(World.Random.NextSingle()) * weakness * GreatestError));
        timerCPU = 0;
    }

    /// <summary>Where the fish nearest to the middle will be.</summary>
    private Vector2? FindFish()
    {
        (Vector2? found, float least) = (null, float.PositiveInfinity);
        foreach (GameObject fish in controller.poolPesci.oggettiPool)
        {
            float away = MathF.Abs(fish.Transform.Position.X);
            if (fish.ActiveSelf && away < least) (found, least) = (fish.Transform.Position2 + fish.Transform.Up.AsVector2() * Lead, away);
        }
        return found;
    }
}
