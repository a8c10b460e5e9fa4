using Doravix.Engine;

/// <summary>The way of a size from one coordinate to another.</summary>
public sealed class IntervalloScala
{
    public float coordinataA { get; set; }
    public float scalaA { get; set; } = 1;
    public float coordinataB { get; set; } = 10;
    public float scalaB { get; set; } = 2;
    public Curve curvaScala { get; init; } = CurvaAnimazione.Lineare();

    /// <summary>Hears how far along the way the object is, from 0 to 1.</summary>
    public EventoWrapped<float> eventoOnUpdate { get; } = new();

    internal float Share(float coordinata) => coordinata.Remappa(coordinataA, coordinataB, 0, 1);
    internal float ScaleAt(float share) => new System.Numerics.Vector2(scalaA, scalaB).Lerpa(share, curvaScala);
}
