using System.Numerics;

namespace Harrowmint.Doravix.Traffico;

/// <summary>What counts of a vehicle when a gap is looked for: its middle, its length, and its part of the road's speed.</summary>
public readonly record struct Veicolo(Vector2 Posto, float Lunghezza, float Velocita)
{
    public Veicolo Dopo(float strada) => this with { Posto = Posto with { X = Posto.X + strada * Velocita } };

    /// <summary>Road that is free between the two, seen along the way; negative where they drive side by side.</summary>
    public float Distanza(in Veicolo altro) => MathF.Abs(Posto.X - altro.Posto.X) - (Lunghezza + altro.Lunghezza) / 2;
}
