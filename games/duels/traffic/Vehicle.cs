using System.Numerics;

namespace Harrowmint.Doravix.Traffico;

/// <summary>What counts of a vehicle when a gap is looked for: its middle, its length, and its part of the road's speed.</summary>
public readonly record struct Vehicle(Vector2 Place, float Length, float Velocita)
{
    public Vehicle After(float strada) => this with { Place = Place with { X = Place.X + strada * Velocita } };

    /// <summary>Road that is free between the two, seen along the way; negative where they drive side by side.</summary>
    public float DistanceTo(in Vehicle other) => MathF.Abs(Place.X - other.Place.X) - (Length + other.Length) / 2;
}
