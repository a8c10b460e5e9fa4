using System.Numerics;

/// <summary>Makes its object pulse between its own size and another. It never goes beyond either.</summary>
public sealed class Scala() : CyclicAnimation(5, BackAndForth)
{
    public enum TipoScala { Assoluta, Relativa }

    private Vector3 scalaIniziale;

    public Vector3 scalaFinale { get; set; } = new(1.1f);

    /// <summary>Whether the other size is a size, or a multiple of the object's own.</summary>
    public TipoScala tipoScala { get; init; }

    protected override void Started() => scalaIniziale = Transform.LocalScale;

    protected override void Apply(float valore)
    {
        Vector3 target = tipoScala == TipoScala.Relativa ? scalaIniziale * scalaFinale : scalaFinale;
        Transform.LocalScale = Vector3.Lerp(scalaIniziale, target, Math.Clamp(valore, 0, 1));
    }
}
