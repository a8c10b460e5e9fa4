/*
 * Measures two touches against each other and turns the result into gesture events. The
 * constructor notes the starting midpoint, distance and angle; Begin announces the gesture, each
 * Update measures again, and Distruggi or Cancella stamps the end time and raises the last event.
 * Update reads the positions the two touches hold at that moment, so they must have been brought
 * up to date first. Pinch, pan and turn share one pattern in Segui, and their flags stay set once
 * they have begun.
 */
using System.Numerics;
using Doravix.Engine;

/// <summary>
/// What two fingers of one <see cref="Touchable"/> do together: they pinch, pan and turn, each from its threshold on. Lengths are shares
/// of the camera's view, or units of the world; angles are degrees.
/// </summary>
public sealed class Gesture
{
    /// <summary>
    /// Compared with a squared length, so it stands for a shift of 1e-5 of the view.
    /// </summary>
    private const float Moved = 1e-10f;
    private TouchPath screen, world;

    internal Gesture(Touchable manager, Tocco tocco_1, Tocco tocco_2)
    {
        (this.manager, this.tocco_1, this.tocco_2) = (manager, tocco_1, tocco_2);
        tempoInizioGesture = manager.World.Clock.UnscaledTime;
        (screen, world) = (new(AverageScreen), new(AverageWorld));
        distanzaTocchiInizialeScreen = distanzaTocchiScreen = Vector3.Distance(tocco_1.posizioneScreen, tocco_2.posizioneScreen);
        distanzaTocchiInizialeWorld = distanzaTocchiWorld = Vector3.Distance(tocco_1.posizioneWorld, tocco_2.posizioneWorld);
        rotazioneIniziale = rotazione = GetRotation();
    }

    public Touchable manager { get; }
    public Tocco tocco_1 { get; }
    public Tocco tocco_2 { get; }

    public float tempoGesture { get; private set; }
    public double tempoInizioGesture { get; }
    public double tempoFineGesture { get; private set; }

    /// <summary>The point between the fingers.</summary>
    public Vector3 posizioneMediaScreen => screen.Now;
    public Vector3 posizioneMediaInizialeScreen => screen.Start;
    public Vector3 deltaPosizioneScreen => screen.Delta;
    public Vector3 posizioneMediaWorld => world.Now;
    public Vector3 posizioneMediaInizialeWorld => world.Start;
    public Vector3 deltaPosizioneWorld => world.Delta;

    public float distanzaTocchiInizialeScreen { get; }
    public float distanzaTocchiScreen { get; private set; }
    public float deltaDistanzaTocchiScreen { get; private set; }
    public float distanzaTocchiInizialeWorld { get; }
    public float distanzaTocchiWorld { get; private set; }
    public float deltaDistanzaTocchiWorld { get; private set; }

    /// <summary>The angle of the line between the fingers, from -180 to 180. It jumps where the line passes the camera's down.</summary>
    public float rotazione { get; private set; }
    public float rotazioneIniziale { get; }
    public float deltaRotazione { get; private set; }

    public bool hasPinched { get; private set; }
    public bool hasPanned { get; private set; }
    public bool hasRotated { get; private set; }

    private EventiGesture Events => manager.eventiGestures;
    private Vector3 AverageScreen => (tocco_1.posizioneScreen + tocco_2.posizioneScreen) / 2;
    private Vector3 AverageWorld => (tocco_1.posizioneWorld + tocco_2.posizioneWorld) / 2;

    internal void Begin() => Call(Events.onGestureBegin, "OnGestureBegin");

    internal void Update()
    {
        float oldScreen = distanzaTocchiScreen, oldWorld = distanzaTocchiWorld, oldAngle = rotazione;
        distanzaTocchiScreen = Vector3.Distance(tocco_1.posizioneScreen, tocco_2.posizioneScreen);
        distanzaTocchiWorld = Vector3.Distance(tocco_1.posizioneWorld, tocco_2.posizioneWorld);
        rotazione = GetRotation();
        (deltaDistanzaTocchiScreen, deltaDistanzaTocchiWorld, deltaRotazione) = (distanzaTocchiScreen - oldScreen, distanzaTocchiWorld - oldWorld, rotazione - oldAngle);
        screen.GoTo(AverageScreen);
        world.GoTo(AverageWorld);
        tempoGesture += manager.deltaTime;
        // Raised after the measures are new but before the thresholds are judged: a listener still
        // sees the three flags of the last update.
        Call(Events.onGestureKeep, "OnGestureKeep");

        // With one gesture at a time, the first movement to begin shuts out the other two for
        // good. The order decides ties: if pinch and turn reach their thresholds in the same
        // update, hasPinched is already true when the turn is judged.
        bool isAlone = manager.permettiSoloUnGestureAllaVolta;
        // Taken from the start, not the last update: going from 0.30 to 0.42 in small steps gives
        // 0.12.
        float spread = MathF.Abs(distanzaTocchiScreen - distanzaTocchiInizialeScreen);
        if (!isAlone || !(hasPanned || hasRotated))
            hasPinched = Segui(hasPinched, spread >= manager.sogliaDistanzaPinch, deltaDistanzaTocchiScreen != 0,
                Events.onPinchBegin, "OnPinchBegin", Events.onPinchChanged, "OnPinchChanged");
        // A growing distance between the fingers keeps a pan from beginning, but does not stop one
        // that has begun.
        if (!isAlone || !(hasPinched || hasRotated))
            hasPanned = Segui(hasPanned, Vector3.Distance(screen.Start, screen.Now) >= manager.sogliaDistanzaPan && spread < manager.sogliaDistanzaTocchiPan,
                screen.Delta.LengthSquared() >= Moved, Events.onPanBegin, "OnPanBegin", Events.onPanChanged, "OnPanChanged");
        if (!isAlone || !(hasPinched || hasPanned))
            hasRotated = Segui(hasRotated, MathF.Abs(rotazione - rotazioneIniziale) > manager.sogliaRotazione, deltaRotazione != 0,
                Events.onRotateBegin, "OnRotateBegin", Events.onRotateChanged, "OnRotateChanged");
    }

    internal void Distruggi() => Finish(Events.onGestureEnd, "OnGestureEnd");
    internal void Cancella() => Finish(Events.onGestureCancel, "OnGestureCancel");

    private void Finish(EventoWrapped<Gesture> evento, string name)
    {
        tempoFineGesture = manager.World.Clock.UnscaledTime;
        Call(evento, name);
    }

    /// <summary>One of the three movements: it begins at its threshold and then tells its changes. Returns whether it has begun.</summary>
    private bool Segui(bool hasBegun, bool begins, bool changes, EventoWrapped<Gesture> onBegin, string beginName, EventoWrapped<Gesture> onChanged, string changedName)
    {
        // The caller stores the flag after this returns, so in the begin event hasPinched,
        // hasPanned or hasRotated is still false. The first change event comes with a later
        // update.
        if (!hasBegun && begins) Call(onBegin, beginName);
        else if (hasBegun && changes) Call(onChanged, changedName);
        return hasBegun || begins;
    }

    private float GetRotation()
    {
        if (manager.View is not { } camera) return 0;
        Vector3 line = tocco_1.posizioneWorld - tocco_2.posizioneWorld, up = camera.Transform.Up;
        // Fingers in one spot have no direction, and normalizing a zero vector would give NaN.
        if (line.Length() <= 1e-5f) return 0;
        // Rounding can push the dot product just past 1, where Acos returns NaN.
        float angle = MathF.Acos(Math.Clamp(Vector3.Dot(up, Vector3.Normalize(line)), -1, 1)) * 180 / MathF.PI;
        // Acos knows only 0 to 180; the side of the line gives the sign. With up (0,1,0), forward
        // (0,0,1) and line (1,0,0) the cross product is (0,0,-1), so 90 becomes -90.
        return Vector3.Dot(Vector3.Cross(up, line), camera.Transform.Forward) < 0 ? -angle : angle;
    }

    private void Call(EventoWrapped<Gesture> evento, string name)
    {
        if (manager.debug_log) EngineLog.Write(new(LogKind.Debug, name));
        if (evento.GetPersistentEventCount() > 0) evento.Invoke(this);
    }
}
