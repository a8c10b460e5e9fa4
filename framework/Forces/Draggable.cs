using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Lets fingers drag their object's body. Each finger pulls by a spring at the point where it took hold, so that the body swings, bumps into
/// things, and flies on when it is let go. Fingers come through the object's <see cref="Touchable"/>; it gets one if it has none.
/// </summary>
public sealed class Draggable : Component
{
    // The part of a body's mass times steps per second squared beyond which a spring would throw it about instead of pulling it.
    private const float StiffestSpring = .15f;

    // All that two people have. How many may really pull is the draggable's own business.
    private const int DitaMassime = 20;

    private readonly List<Vincolo> vincoli = [];
    private Touchable touchable = null!;
    private Body2D? piano;
    private Body3D? solido;
    private OpzioniRigidbody opzioniRigidbodyIniziali;

    /// <summary>Where the body is pulled to: under the finger at the depth of the grab, or to where the finger meets a collider.</summary>
    public enum Modalita { CameraPlane, TriggerCollider }

    public Modalita modalita { get; init; }

    /// <summary>The layers of those colliders, a bit for each.</summary>
    public int layerMaskCollider { get; init; }

    /// <summary>While the finger is over one of these layers, the body is pulled to where the finger was before.</summary>
    public int layerMaskBloccaRaycast { get; init; }
    public float distanzaRaycast { get; init; } = 100;
    public Camera? telecamera { get; set; }

    /// <summary>How far away from the point it pulls a finger counts, in units of the world.</summary>
    public float distanzaMassimaVincolo { get; set; } = float.PositiveInfinity;

    /// <summary>Pulls the body's middle to the finger, which does not turn it.</summary>
    public bool centerOfMass { get; init; }

    /// <summary>With <see cref="centerOfMass"/>: the middle keeps its distance to the finger.</summary>
    public bool usaOffset { get; init; }

    /// <summary>How many fingers may hold the body at once; 0 keeps it from being taken.</summary>
    public int vincoliMassimiSuOggetto { get; set; } = 5;

    /// <summary>Force for each unit of distance, and the most that one finger has.</summary>
    public float potenza { get; set; } = 50;
    public float forzaMassimaPerVincolo { get; set; } = 100;

    /// <summary>A kinematic body cannot be taken.</summary>
    public bool ignoraKinematic { get; init; }

    /// <summary>What slows the body down while it is held.</summary>
    public OpzioniRigidbody opzioniRigidbodyPreso { get; init; } = new(5, 10);

    /// <summary>Multiplies the speed with which it flies on.</summary>
    public float modificatorePotenzaThrow { get; set; } = 1;

    /// <summary>The first finger takes hold; the last one lets go and throws.</summary>
    public EventoWrapped<Tocco> eventoOnBeginDrag { get; } = new();
    public EventoWrapped<Tocco> eventoOnEndDrag { get; } = new();

    /// <summary>Nobody holds the body any more, whether it was thrown or its last finger was taken away.</summary>
    public EventoWrapped eventoOnPressEnd { get; } = new();

    /// <summary>How many fingers hold the body.</summary>
    public int numeroVincoli => vincoli.Count;

    private Camera? Vista => telecamera.OrNone() ?? Camera.Main(World);

    private OpzioniRigidbody Smorzamento
    {
        get => solido is null ? new(piano!.Drag, piano.AngularDrag) : new(solido.Drag, solido.AngularDrag);
        set
        {
            if (solido is not null) (solido.Drag, solido.AngularDrag) = value;
            else (piano!.Drag, piano.AngularDrag) = value;
        }
    }

    /// <summary>Makes all fingers let go, which throws nothing.</summary>
    public void DistruggiTuttiVincoli()
    {
        if (vincoli.Count == 0) return;
        vincoli.Clear();
        Smorzamento = opzioniRigidbodyIniziali;
        if (IsAlive) eventoOnPressEnd.Invoke();
    }

    protected override void Created()
    {
        (piano, solido) = (GameObject.Get<Body2D>(), GameObject.Get<Body3D>());
        if (piano is null && solido is null)
        {
            EngineLog.Error($"DRAGGABLE: L'oggetto {Name} non ha un rigidbody!");
            return;
        }
        touchable = GameObject.Get<Touchable>() ?? GameObject.Add(new Touchable { tocchiMassimiConsentiti = DitaMassime, tocchiMassimiConsentitiSuQuestoTouchable = DitaMassime });
        touchable.eventiTocco.onPress.Wire(OnPress);
        touchable.eventiTocco.onKeep.Wire(OnKeep);
        touchable.eventiTocco.onRelease.Wire(OnRelease);
        touchable.eventiTocco.onCancel.Wire(tocco =>
        {
            if (Lascia(tocco) && IsAlive) eventoOnPressEnd.Invoke();
        });
    }

    protected override void OnDisabled() => DistruggiTuttiVincoli();

    protected override void PhysicsStep()
    {
        if (vincoli.Count == 0) return;
        float mass = solido?.Mass ?? piano!.Mass, step = World.Clock.PhysicsStep;
        float spring = MathF.Min(potenza, mass * StiffestSpring / (step * step * vincoli.Count));
        foreach (Vincolo vincolo in vincoli)
        {
            Vector3 anchor = Presa(vincolo), force = Entro(vincolo.Posizione - anchor, distanzaMassimaVincolo) * spring;
            force = Entro(force, forzaMassimaPerVincolo);
            if (solido is not null && centerOfMass) solido.Push(force);
            else if (solido is not null) solido.Push(force, anchor);
            else if (centerOfMass) piano!.Push(force.AsVector2());
            else piano!.Push(force.AsVector2(), anchor.AsVector2());
        }
    }

    private void OnPress(Tocco tocco)
    {
        if (!IsRunning || vincoli.Count >= vincoliMassimiSuOggetto) return;
        if (ignoraKinematic && (solido?.Kind ?? piano!.Kind) != BodyKind.Dynamic) return;
        Vector3 point = tocco.posizioneWorld;
        vincoli.Add(new(tocco, Transform.ToLocal(point), point) { Posizione = point });
        if (vincoli.Count > 1) return;
        opzioniRigidbodyIniziali = Smorzamento;
        Smorzamento = opzioniRigidbodyPreso;
        eventoOnBeginDrag.Invoke(tocco);
    }

    private void OnKeep(Tocco tocco)
    {
        foreach (Vincolo vincolo in vincoli)
            if (vincolo.Tocco == tocco && Vista is { } view) vincolo.Posizione = Bersaglio(vincolo, view) ?? vincolo.Posizione;
    }

    private void OnRelease(Tocco tocco)
    {
        if (!Lascia(tocco)) return;
        if (solido is not null) solido.Velocity *= modificatorePotenzaThrow;
        else piano!.Velocity *= modificatorePotenzaThrow;
        eventoOnEndDrag.Invoke(tocco);
        // Its listeners may have caused a new grip.
        if (vincoli.Count == 0) eventoOnPressEnd.Invoke();
    }

    /// <summary>True if this was the last finger.</summary>
    private bool Lascia(Tocco tocco)
    {
        if (vincoli.RemoveAll(v => v.Tocco == tocco) == 0 || vincoli.Count > 0) return false;
        Smorzamento = opzioniRigidbodyIniziali;
        return true;
    }

    /// <summary>The point that a finger pulls, as the body is now.</summary>
    private Vector3 Presa(Vincolo vincolo) => centerOfMass && !usaOffset ? Transform.Position : Transform.ToWorld(vincolo.PuntoLocale);

    private Vector3? Bersaglio(Vincolo vincolo, Camera view)
    {
        Ray ray = view.RayThrough(vincolo.Tocco.posizionePixel.AsVector2());
        if (modalita == Modalita.CameraPlane) return ray.To(vincolo.PuntoIniziale, view.Transform.Forward) is { } way ? ray.At(way) : null;
        return Incontra(ray, layerMaskBloccaRaycast) is null ? Incontra(ray, layerMaskCollider) : null;
    }

    private Vector3? Incontra(Ray ray, int layers)
    {
        if (layers == 0) return null;
        if (solido is not null) return World.Physics3D.Raycast(ray, distanzaRaycast, layers)?.Point;
        Vector3 point = ray.At(ray.To(Vector3.Zero, Vector3.UnitZ) ?? 0);
        return World.Physics2D.OverlapPoint(point.AsVector2(), layers) is null ? null : point;
    }

    private static Vector3 Entro(Vector3 vector, float length) => vector.Length() is var now && now > length ? vector * (length / now) : vector;

    /// <summary>How quickly a body loses its speed and its spin.</summary>
    public readonly record struct OpzioniRigidbody(float drag, float angularDrag);

    private sealed record Vincolo(Tocco Tocco, Vector3 PuntoLocale, Vector3 PuntoIniziale)
    {
        public Vector3 Posizione { get; set; }
    }
}
