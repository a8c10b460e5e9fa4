using Doravix.Engine;

/// <summary>The way of a size from one coordinate to another.</summary>
public sealed class IntervalloScala
{
    public float coordinataA { get; set; }
    public float scalaA { get; set; } = 1;
    public float coordinataB { get; set; } = 10;
    public float scalaB { get; set; } = 2;
    public Curve curvaScala { get; init; } = CurvaAnimazione.Lineare();

    internal float ScalaA(float coordinata) => new System.Numerics.Vector2(scalaA, scalaB).Lerpa(coordinata.Remappa(coordinataA, coordinataB, 0, 1), curvaScala);
}
