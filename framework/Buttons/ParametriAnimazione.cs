using Doravix.Engine;

/// <summary>When and how one part of an animation runs. Times are seconds; without a curve it eases in and out.</summary>
public sealed record ParametriAnimazione(float delay = 0, float durata = .2f, Curve? curva = null)
{
    public Curve curva { get; } = curva ?? CurvaAnimazione.Smooth();
    public float DurataComplessiva() => durata + delay;

    /// <summary>Gives a tween this delay and curve. Its length it has already.</summary>
    internal void Apply(Tween tween, bool unscaled = true) => tween.SetDelay(delay).SetCurvaAnimazione(curva).SetIgnoreTimeScale(unscaled);
}
