using System.Numerics;

namespace Harrowmint.Doravix.KingYard;

/// <summary>A round patch of mud.</summary>
public readonly record struct PozzaDiFango(Vector2 Posto, float Raggio)
{
    public bool Contiene(Vector2 place) => Vector2.Distance(place, Posto) < Raggio;
}
