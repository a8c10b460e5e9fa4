using System.Numerics;

/// <summary>Makes its object pulse between its own size and another. It never goes beyond either.</summary>
public sealed class Scala() : CyclicAnimation(5, BackAndForth)
{
    public enum TipoScala { Assoluta, Relativa }

    private Vector3 scalaIniziale;
    private float waiting, timerAggiornamento;

    public Vector3 scalaFinale { get; set; } = new(1.1f);

    /// <summary>Whether the other size is a size, or a multiple of the object's own.</summary>
    public TipoScala tipoScala { get; init; }

    /// <summary>Moves in jerks, every so many real seconds, like a figure on old film.</summary>
    public bool dontRunEveryFrame { get; set; }
    public float frequenzaAggiornamento { get; set; } = .5f;

    protected override void Frame()
    {
        if (!isPlaying) return;
        waiting += DeltaTime;
        timerAggiornamento += World.Clock.UnscaledDeltaTime;
        if (dontRunEveryFrame && timerAggiornamento < frequenzaAggiornamento) return;
        timerAggiornamento = frequenzaAggiornamento > 0 ? timerAggiornamento % frequenzaAggiornamento : 0;
        Avanza(waiting);
        waiting = 0;
    }

    protected override void Started() => scalaIniziale = Transform.LocalScale;

    protected override void Apply(float valore)
    {
        Vector3 target = tipoScala == TipoScala.Relativa ? scalaIniziale * scalaFinale : scalaFinale;
        Transform.LocalScale = Vector3.Lerp(scalaIniziale, target, Math.Clamp(valore, 0, 1));
    }
}
