using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>An anvil, or worse. A blade only turns it a little.</summary>
public sealed class UncuttableController : Component, IUncuttableItem
{
    private const float Turn = 35, Seconds = .15f;

    public void HitByBlade() => VelmaroTween.RuotaZ(GameObject, Transform.LocalAngle + Turn, Seconds);
}
