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
    private const int MaxFingers = 20;

    private readonly List<Vincolo> constraints = [];
    private Touchable touchable = null!;
    private Body2D? flat;
    private Body3D? solid;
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

    /// <summary>For a body pulled over colliders: along one axis it is pulled all the way, however far the finger is.</summary>
    public bool distanzaMassimaCalcolataSuUnPiano { get; init; }
    public Asse asseDaEscluderePerIlCalcoloDellaDistanza { get; init; } = Asse.Y;

    /// <summary>The finger moves the body in a plane that faces the camera. Without it the body keeps its distance from the eye, as on a globe around it.</summary>
    public bool usaPianoOrthographic { get; init; } = true;

    /// <summary>Pulls the body's middle to the finger, which does not turn it.</summary>
    public bool centerOfMass { get; init; }

    /// <summary>With <see cref="centerOfMass"/>: the middle keeps its distance to the finger.</summary>
    public bool usaOffset { get; init; }

    /// <summary>How many fingers may hold the body at once; 0 keeps it from being taken.</summary>
    public int vincoliMassimiSuOggetto { get; set; } = 5;

    /// <summary>Force for each unit of distance, and the most that one finger has.</summary>
    public float potenza { get; set; } = 50;
    public float forzaMassimaPerVincolo { get; set; } = 100;

    /// <summary>What the force means to the body.</summary>
    public TipoForza tipoForza { get; init; }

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
    public int numeroVincoli => constraints.Count;

    private Camera? View => telecamera.OrNone() ?? Camera.Main(World);

    private OpzioniRigidbody Damping
    {
        get => solid is null ? new(flat!.Drag, flat.AngularDrag) : new(solid.Drag, solid.AngularDrag);
        set
        {
            if (solid is not null) (solid.Drag, solid.AngularDrag) = value;
            else (flat!.Drag, flat.AngularDrag) = value;
        }
    }

    /// <summary>Makes all fingers let go, which throws nothing.</summary>
    public void DistruggiTuttiVincoli()
    {
        if (constraints.Count == 0) return;
        constraints.Clear();
        Damping = opzioniRigidbodyIniziali;
        if (IsAlive) eventoOnPressEnd.Invoke();
    }

    protected override void Created()
    {
        (flat, solid) = (GameObject.Get<Body2D>(), GameObject.Get<Body3D>());
        if (flat is null && solid is null)
        {
            EngineLog.Error($"DRAGGABLE: L'oggetto {Name} non ha un rigidbody!");
            return;
        }
        touchable = GameObject.Get<Touchable>() ?? GameObject.Add(new Touchable { tocchiMassimiConsentiti = MaxFingers, tocchiMassimiConsentitiSuQuestoTouchable = MaxFingers });
        touchable.eventiTocco.onPress.Wire(OnPress);
        touchable.eventiTocco.onKeep.Wire(OnKeep);
        touchable.eventiTocco.onRelease.Wire(OnRelease);
        touchable.eventiTocco.onCancel.Wire(tocco =>
        {
            if (Release(tocco) && IsAlive) eventoOnPressEnd.Invoke();
        });
    }

    protected override void OnDisabled() => DistruggiTuttiVincoli();

    protected override void PhysicsStep()
    {
        if (constraints.Count == 0) return;
        float mass = solid?.Mass ?? flat!.Mass, step = World.Clock.PhysicsStep;
        float effect = tipoForza switch { TipoForza.Acceleration => mass, TipoForza.Impulse => 1 / step, TipoForza.VelocityChange => mass / step, _ => 1 };
        float spring = MathF.Min(potenza, mass * StiffestSpring / (step * step * constraints.Count));
        foreach (Vincolo vincolo in constraints)
        {
            Vector3 anchor = Presa(vincolo), way = vincolo.Posizione - anchor, force = way.Cap(distanzaMassimaVincolo);
            if (distanzaMassimaCalcolataSuUnPiano && modalita == Modalita.TriggerCollider)
                force = force.Modifica(asseDaEscluderePerIlCalcoloDellaDistanza, way.Along(asseDaEscluderePerIlCalcoloDellaDistanza));
            force = (force * spring).Cap(forzaMassimaPerVincolo) * effect;
            if (solid is not null && centerOfMass) solid.Push(force);
            else if (solid is not null) solid.Push(force, anchor);
            else if (centerOfMass) flat!.Push(force.AsVector2());
            else flat!.Push(force.AsVector2(), anchor.AsVector2());
        }
    }

    private void OnPress(Tocco tocco)
    {
        if (!IsRunning || constraints.Count >= vincoliMassimiSuOggetto) return;
        if (ignoraKinematic && (solid?.Kind ?? flat!.Kind) != BodyKind.Dynamic) return;
        Vector3 point = tocco.posizioneWorld;
        float distance = View is { } view ? Vector3.Distance(view.RayThrough(tocco.posizionePixel.AsVector2()).Origin, point) : 0;
        constraints.Add(new(tocco, Transform.ToLocal(point), point, distance) { Posizione = point });
        if (constraints.Count > 1) return;
        opzioniRigidbodyIniziali = Damping;
        Damping = opzioniRigidbodyPreso;
        eventoOnBeginDrag.Invoke(tocco);
    }

    private void OnKeep(Tocco tocco)
    {
        foreach (Vincolo vincolo in constraints)
            if (vincolo.Tocco == tocco && View is { } view) vincolo.Posizione = TargetOf(vincolo, view) ?? vincolo.Posizione;
    }

    private void OnRelease(Tocco tocco)
    {
        if (!Release(tocco)) return;
        if (solid is not null) solid.Velocity *= modificatorePotenzaThrow;
        else flat!.Velocity *= modificatorePotenzaThrow;
        eventoOnEndDrag.Invoke(tocco);
        // Its listeners may have caused a new grip.
        if (constraints.Count == 0) eventoOnPressEnd.Invoke();
    }

    /// <summary>True if this was the last finger.</summary>
    private bool Release(Tocco tocco)
    {
        if (constraints.RemoveAll(v => v.Tocco == tocco) == 0 || constraints.Count > 0) return false;
        Damping = opzioniRigidbodyIniziali;
        return true;
    }

    /// <summary>The point that a finger pulls, as the body is now.</summary>
    private Vector3 Presa(Vincolo vincolo) => centerOfMass && !usaOffset ? Transform.Position : Transform.ToWorld(vincolo.LocalPoint);

    private Vector3? TargetOf(Vincolo vincolo, Camera view)
    {
        Ray ray = view.RayThrough(vincolo.Tocco.posizionePixel.AsVector2());
        if (modalita == Modalita.CameraPlane && !usaPianoOrthographic) return ray.At(vincolo.Distance);
        if (modalita == Modalita.CameraPlane) return ray.To(vincolo.StartPoint, view.Transform.Forward) is { } way ? ray.At(way) : null;
        return Intersect(ray, layerMaskBloccaRaycast) is null ? Intersect(ray, layerMaskCollider) : null;
    }

    private Vector3? Intersect(Ray ray, int layers)
    {
        if (layers == 0) return null;
        if (solid is not null) return World.Physics3D.Raycast(ray, distanzaRaycast, layers)?.Point;
        Vector3 point = ray.At(ray.To(Vector3.Zero, Vector3.UnitZ) ?? 0);
        return World.Physics2D.OverlapPoint(point.AsVector2(), layers) is null ? null : point;
    }

    /// <summary>How quickly a body loses its speed and its spin.</summary>
    public readonly record struct OpzioniRigidbody(float drag, float angularDrag);

    private sealed record Vincolo(Tocco Tocco, Vector3 LocalPoint, Vector3 StartPoint, float Distance)
    {
        public Vector3 Posizione { get; set; }
    }
}
