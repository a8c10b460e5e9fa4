/*
 * Puts the red and blue pucks on their places in list order; the queen is not touched and stays
 * where she was built.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Where the pucks lie when a match begins; how many there are follows from it.</summary>
public sealed class CarromPucksLayout : Component
{
    public required IReadOnlyList<Transform> redPositions { get; init; }
    public required IReadOnlyList<Transform> bluePositions { get; init; }

    public void ConfigurePucksForLayout(IReadOnlyList<CarromPuck> pucks)
    {
        Place([.. pucks.Where(p => p.Type == PuckType.RED_PUCK)], redPositions);
        Place([.. pucks.Where(p => p.Type == PuckType.BLUE_PUCK)], bluePositions);
    }

    private static void Place(CarromPuck[] pucks, IReadOnlyList<Transform> places)
    {
        for (int i = 0; i < pucks.Length; i++)
        {
            // With fewer places than pucks the rest are switched off, and CarromController then
            // drops them from its list.
            if (i < places.Count) pucks[i].puckRigidbody.Position = places[i].Position2;
            else pucks[i].GameObject.SetActive(false);
        }
    }
}
