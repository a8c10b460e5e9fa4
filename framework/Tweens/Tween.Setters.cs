using System.Numerics;
using Doravix.Engine;

public sealed partial class Tween
{
    private Action? eventoOnStart, eventoOnComplete, eventoOnUpdate, eventoOnCancel;
    private Action<float>? eventoOnUpdateFloat;
    private Action<Vector2>? eventoOnUpdateVector2;
    private Action<Vector3>? eventoOnUpdateVector3;
    private Action<Color>? eventoOnUpdateColor;
    private Curve? curvaAnimazione;
    private float delay;
    private bool hasSetFrom, usaUnscaledTimeScale, localCoordinate, isAdditivo, cancellaTweenDelloStessoTipo, agisceSuiChildren, eliminaOnComplete = true;
    private TipoTween? tipoTweenDaControllare;

    public Tween SetDelay(float delay) { this.delay = delay; return this; }

    /// <summary>Without a curve the value travels evenly.</summary>
    public Tween SetCurvaAnimazione(Curve? curvaAnimazione) { this.curvaAnimazione = curvaAnimazione; return this; }
    public Tween SetCurvaAnimazione(TipoCurvaAnimazione tipoCurvaAnimazione) => SetCurvaAnimazione(CurvaAnimazione.TipoCurva(tipoCurvaAnimazione));

    public Tween SetFrom(Vector3 valore) => From(new(valore, 0));
    public Tween SetFrom(float valore) => From(new(valore, 0, 0, 0));
    public Tween SetFrom(Quaternion valore) => From(valore.AsVector4());
    public Tween SetFrom(Color valore) => From(valore.Vector);

    public Tween SetOnStart(Action action) { eventoOnStart = action; return this; }
    public Tween SetOnComplete(Action action) { eventoOnComplete = action; return this; }
    public Tween SetOnCancel(Action action) { eventoOnCancel = action; return this; }
    public Tween SetOnUpdate(Action action) { eventoOnUpdate = action; return this; }
    public Tween SetOnUpdate(Action<float> action) { eventoOnUpdateFloat = action; return this; }
    public Tween SetOnUpdate(Action<Vector2> action) { eventoOnUpdateVector2 = action; return this; }
    public Tween SetOnUpdate(Action<Vector3> action) { eventoOnUpdateVector3 = action; return this; }
    public Tween SetOnUpdate(Action<Color> action) { eventoOnUpdateColor = action; return this; }

    public Tween SetRunOnPhysicsStep(bool valore) { runOnPhysicsStep = valore; return this; }
    public Tween SetIgnoreTimeScale(bool ignoraTimeScale) { usaUnscaledTimeScale = ignoraTimeScale; return this; }

    /// <summary>Moves, jumps and turns in the parent's space instead of the world's.</summary>
    public Tween SetLocalCoordinate(bool localCoordinate) { this.localCoordinate = localCoordinate; return this; }

    /// <summary>The target counts from the start.</summary>
    public Tween SetAdditivo(bool isAdditivo) { this.isAdditivo = isAdditivo; return this; }

    /// <summary>Silently ends the object's other tweens of this type when this one begins.</summary>
    public Tween SetCancellaTweenSimili(bool cancella) { cancellaTweenDelloStessoTipo = cancella; return this; }

    /// <summary>Gives up at the beginning if the object already runs a tween of the given type.</summary>
    public Tween SetIgnoraSeIsTweening(TipoTween tipoTweenDaControllare, bool ignora) { this.tipoTweenDaControllare = ignora ? tipoTweenDaControllare : null; return this; }
    public Tween SetNonCancellabile(bool nonCancellabile) { this.nonCancellabile = nonCancellabile; return this; }

    /// <summary>Also tints or fades everything below the object.</summary>
    public Tween SetAgisceSuiChildren(bool agisceSuiChildren) { this.agisceSuiChildren = agisceSuiChildren; return this; }
    public Tween SetIniziaInPausa(bool inPausa) { this.inPausa = inPausa; return this; }

    /// <summary>False keeps the completed tween in the list until <see cref="VelmaroTween.CancellaTweenCompletati"/>.</summary>
    public Tween SetNonEliminareOnComplete(bool eliminaOnComplete) { this.eliminaOnComplete = eliminaOnComplete; return this; }

    private Tween From(Vector4 valore)
    {
        (InitialValue, hasSetFrom) = (valore, true);
        return this;
    }
}
