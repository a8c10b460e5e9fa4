using System.Numerics;

namespace Harrowmint.Doravix.KingYard;

/// <summary>A round patch of mud.</summary>
public readonly record struct MudPuddle(Vector2 Place, float Radius)
{
    public bool Contains(Vector2 place) => Vector2.Distance(place, Place) < Radius;
}
