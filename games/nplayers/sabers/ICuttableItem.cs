namespace Harrowmint.Doravix.Duell;

/// <summary>Falls apart under a blade.</summary>
public interface ICuttableItem
{
    void CutByBladeFromLeftDirection();
    void CutByBladeFromRightDirection();
}
