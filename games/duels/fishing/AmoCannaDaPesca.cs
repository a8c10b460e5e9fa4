using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>A hook. After a shock no jellyfish can hurt it for a while.</summary>
public sealed class AmoCannaDaPesca : Component, ITriggers2D
{
    private const float ImmuneSeconds = 2;
    private double immuneUntil;

    public required CannaDaPesca canna { get; init; }

    void ITriggers2D.TriggerStay(Collider2D own, Collider2D other)
    {
        if (canna.isLanciando || World.Clock.Time < immuneUntil || other.Get<Medusa>() is null) return;
        immuneUntil = World.Clock.Time + ImmuneSeconds;
        canna.Scossa();
    }
}
