namespace Harrowmint.Doravix.Duell;

/// <summary>Stops a blade.</summary>
public interface IUncuttableItem
{
    void HitByBlade();
}
