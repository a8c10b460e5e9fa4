using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared;

/// <summary>
/// One running animation: a property of an object, or a plain value, on its way from a start to a target. Configure it right after its
/// creation; it reads its start at its first step, even while its delay runs. Every kind of value travels as four numbers.
/// </summary>
public sealed partial class Tween
{
    private readonly VelmaroTween velmaroTween;
    private TintTargets? tints;
    private bool eventoOnStartInvocato;
    private float delayTrascorso;

    internal Tween(VelmaroTween velmaroTween, GameObject oggetto, TipoTween tipoTween, float tempo, Vector4 target = default)
    {
        this.velmaroTween = velmaroTween;
        (this.oggetto, this.tipoTween, this.tempo, TargetValue) = (oggetto, tipoTween, tempo, target);
        velmaroTween.AggiungiTween(this);
    }

    public GameObject oggetto { get; }
    public TipoTween tipoTween { get; }
    public float tempo { get; }
    public float percentualeProgresso { get; internal set; }
    public bool inPausa { get; private set; }
    public bool completato { get; private set; }
    public bool inizializzato { get; private set; }

    /// <summary>Completed and kept; it does nothing any more.</summary>
    public bool prontoPerEssereEliminato { get; private set; }
    public bool nonCancellabile { get; private set; }
    public bool runOnPhysicsStep { get; private set; }
    public bool isPlaying => inizializzato && !inPausa && !completato;

    /// <summary>The target of a move, scale or 3-vector value. It may be changed on the way.</summary>
    public Vector3 valoreVector3DaRaggiungere { get => TargetValue.AsVector3(); set => TargetValue = new(value, 0); }
    public float valoreFloatDaRaggiungere { get => TargetValue.X; set => TargetValue = new(value, 0, 0, 0); }

    internal bool InList { get; set; }
    internal Vector4 InitialValue { get; set; }
    internal Vector4 TargetValue { get; set; }

    /// <summary>0 to 2 for a move along one axis only.</summary>
    internal int SingleAxis { get; init; } = -1;
    internal CurvaBezier? Path { get; init; }
    internal ITinted? Elemento { get; init; }
    internal AudioSource? Source { get; init; }
    internal Action? DelayedCall { get; init; }

    public void Pausa() => inPausa = true;
    public void Riprendi() => inPausa = false;
    public void PlayTween() => inPausa = false;

    /// <summary>Reads the start values now instead of at the first step.</summary>
    public Tween Play()
    {
        if (!inizializzato) Inizializza();
        return this;
    }

    /// <summary>Ends the tween without its completion. One that may not be cancelled goes on.</summary>
    public void Cancella(bool chiamaEventoOnCancel = true)
    {
        if (nonCancellabile && oggetto.IsAlive) return;
        bool wasListed = InList;
        velmaroTween.RimuoviTween(this);
        if (chiamaEventoOnCancel && wasListed) Invoke(eventoOnCancel);
    }

    /// <summary>Cancels every tween of this type on this object, this one included.</summary>
    public void RimuoviTweenUguali() => velmaroTween.ForEach(static (t, own) =>
    {
        if (t.oggetto == own.oggetto && t.tipoTween == own.tipoTween) t.Cancella();
    }, this);

    public float GetDeltaTime() => usaUnscaledTimeScale ? velmaroTween.unscaledDeltaTime : velmaroTween.deltaTime;
    public float GetPercentualeProgresso() => percentualeProgresso;

    internal void Step()
    {
        if (prontoPerEssereEliminato) return;
        if (!oggetto.IsAlive) { Cancella(); return; }
        if (inPausa) return;
        if (!inizializzato)
        {
            Inizializza();
            if (!InList) return;
        }
        if (delayTrascorso < delay) { delayTrascorso += GetDeltaTime(); return; }
        if (tipoTween == TipoTween.DelayedCall)
        {
            Invoke(DelayedCall);
            completato = true;
        }
        if (!eventoOnStartInvocato)
        {
            eventoOnStartInvocato = true;
            Invoke(eventoOnStart);
        }
        if (completato) { Complete(); return; }
        percentualeProgresso = tempo > 0 ? percentualeProgresso + (runOnPhysicsStep ? velmaroTween.World.Clock.PhysicsStep : GetDeltaTime()) / tempo : 1;
        if (percentualeProgresso >= 1) (percentualeProgresso, completato) = (1, true);
        Apply(curvaAnimazione?.At(percentualeProgresso) ?? percentualeProgresso);
        Invoke(eventoOnUpdate);
    }

    private void Complete()
    {
        Invoke(eventoOnComplete);
        if (eliminaOnComplete) velmaroTween.RimuoviTween(this);
        else prontoPerEssereEliminato = true;
    }

    private static void Invoke(Action? callback)
    {
        if (callback is null) return;
        try { callback(); }
        catch (Exception fault) { Log.Exception(fault); }
    }

    private static void Invoke<T>(Action<T>? callback, T value)
    {
        if (callback is null) return;
        try { callback(value); }
        catch (Exception fault) { Log.Exception(fault); }
    }
}
