using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>An anvil, or worse. A blade only turns it a little, and it has an opinion about that.</summary>
public sealed class UncuttableController : Component, IUncuttableItem
{
    private const float Turn = 35, Seconds = .15f;

    public required Figure figure { get; init; }

    /// <summary>How it looks at whoever has hit it.</summary>
    public required Mood opinion { get; init; }

    public void HitByBlade()
    {
        VelmaroTween.RuotaZ(GameObject, Transform.LocalAngle + Turn, Seconds);
        figure.Squash();
        figure.Mood = opinion;
    }
}
