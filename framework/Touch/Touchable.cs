using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Turns fingers into events on the object that carries it, which needs a collider. Every finger that goes down anywhere is followed as a
/// <see cref="Tocco"/>, so that an object also learns who slides onto it. Lengths on the screen are shares of the camera's view, times are
/// unscaled seconds.
/// </summary>
public sealed partial class Touchable : Component
{
    private const int FirstVirtualTouch = -11;
    private readonly List<Tocco> listaTocchi = [];
    private readonly List<IstanzaTap> listaIstanzeTap = [];

    /// <summary>The camera through which the object is touched; the main one without it.</summary>
    public Camera? telecamera { get; set; }

    /// <summary>The layers that touches meet, a bit for each.</summary>
    public int layerMask { get; set; } = ~0;

    /// <summary>How far away a solid object can be touched, in units of the world.</summary>
    public float lunghezzaRaycast { get; set; } = 100;

    /// <summary>How many fingers are followed at once. Those that come on top are ignored to their end.</summary>
    public int tocchiMassimiConsentiti { get; set; } = 2;

    /// <summary>While this many fingers are over the object, no new one is followed.</summary>
    public int tocchiMassimiConsentitiSuQuestoTouchable { get; set; } = 2;

    /// <summary>Neither limit holds, so that fingers which only rest on the screen keep nobody from playing.</summary>
    public bool everyFingerCounts { get; init; }

    /// <summary>A finger that slides onto the object presses it.</summary>
    public bool onEnterContaComePremuto { get; set; }
    public bool onPressNonChiamaOnEnter { get; set; }

    /// <summary>Also takes presses that the interface in front has taken.</summary>
    public bool canPassThroughUI { get; set; }
    public bool runOnPhysicsStep { get; init; }

    /// <summary>Nobody but code may touch: for the pieces of a bot.</summary>
    public bool permettiSoloTocchiVirtuali { get; set; }

    public float sogliaDistanzaDrag { get; set; } = .01f;
    public float sogliaTempoTap { get; set; } = .26f;
    public float sogliaTempoLongPress { get; set; } = .5f;
    public float sogliaTempoSwipe { get; set; } = .3f;
    public float sogliaDistanzaSwipe { get; set; } = .03f;

    /// <summary>In shares of the view per second.</summary>
    public float sogliaVelocitaSwipe { get; set; } = .2f;
    public float sogliaTempoDoubleTap { get; set; } = .5f;
    public float sogliaDistanzaDoubleTap { get; set; } = .03f;

    /// <summary>Writes every event to the log.</summary>
    public bool debug_log { get; set; }

    public EventiTocco eventiTocco { get; } = new();

    /// <summary>How many of the followed fingers are over the object.</summary>
    public int numeroTocchi
    {
        get
        {
            int count = 0;
            foreach (Tocco tocco in listaTocchi)
                if (tocco.isOnObject) count++;
            return count;
        }
    }

    /// <summary>The seconds that the present update stands for.</summary>
    internal float deltaTime { get; private set; }
    internal Camera? View => telecamera is { IsAlive: true } ? telecamera : telecamera = Camera.Main(World);

    public Tocco? TrovaToccoConFingerId(int fingerId) => listaTocchi.Find(tocco => tocco.fingerId == fingerId);

    /// <summary>Puts down a finger that code moves. Null where a limit refuses it.</summary>
    /// <param name="usaPosizioneWorld">The position is one of the world, not of the screen.</param>
    public Tocco? CreaToccoVirtuale(Vector3 posizioneVirtualePixelIniziale, bool usaPosizioneWorld = false)
    {
        int id = FirstVirtualTouch;
        while (TrovaToccoConFingerId(id) is not null) id--;
        return Segui(id, null, usaPosizioneWorld ? Pixel(posizioneVirtualePixelIniziale) : posizioneVirtualePixelIniziale);
    }

    /// <summary>Lifts a finger, with all that follows from it.</summary>
    public void DistruggiTocco(Tocco? tocco)
    {
        if (tocco?.Distruggi() == true) Forget(tocco);
    }

    /// <summary>Drops a finger: it raises nothing but its cancel event.</summary>
    public void CancellaTocco(Tocco? tocco)
    {
        if (tocco?.Cancella() == true) Forget(tocco);
    }

    public void DistruggiTuttiTocchi()
    {
        for (int i = listaTocchi.Count - 1; i >= 0; i--)
            if (i < listaTocchi.Count) DistruggiTocco(listaTocchi[i]);
    }

    public void CancellaTuttiTocchi()
    {
        for (int i = listaTocchi.Count - 1; i >= 0; i--)
            if (i < listaTocchi.Count) CancellaTocco(listaTocchi[i]);
    }

    protected override void Frame()
    {
        if (!runOnPhysicsStep) UpdateLoop();
    }

    protected override void PhysicsStep()
    {
        if (runOnPhysicsStep) UpdateLoop();
    }

    protected override void OnDisabled()
    {
        CancellaTuttiTocchi();
        CancellaGesture();
        listaIstanzeTap.Clear();
    }

    internal Vector3 Pixel(Vector3 world) => View is { } view ? new(view.ToScreen(world), 0) : Vector3.Zero;

    /// <summary>Notes a tap that a second one may follow.</summary>
    internal void AddTap(Vector3 posizioneScreen) => listaIstanzeTap.Add(new(posizioneScreen, World.Clock.UnscaledTime));

    /// <summary>Takes the first tap that was made near a place and is still fresh.</summary>
    internal bool FindTap(Vector3 posizioneScreen)
    {
        listaIstanzeTap.RemoveAll(tap => World.Clock.UnscaledTime - tap.Birth > sogliaTempoDoubleTap);
        int found = listaIstanzeTap.FindIndex(tap => Vector3.Distance(tap.posizioneScreen, posizioneScreen) < sogliaDistanzaDoubleTap);
        if (found >= 0) listaIstanzeTap.RemoveAt(found);
        return found >= 0;
    }

    private void UpdateLoop()
    {
        Clock clock = World.Clock;
        deltaTime = clock.InPhysicsStep ? clock.PhysicsStep / clock.TimeScale : clock.UnscaledDeltaTime;
        for (int i = 0; i < listaTocchi.Count;) i = After(i, listaTocchi[i], static tocco => tocco.Finish());
        if (!permettiSoloTocchiVirtuali)
            foreach (Finger finger in World.Input.Fingers)
                if (finger.Phase == FingerPhase.Began && (canPassThroughUI || !finger.IsOnInterface)) Segui(finger.Id, finger, default);
        for (int i = 0; i < listaTocchi.Count;) i = After(i, listaTocchi[i], static tocco => tocco.Update());
        UpdateGesture();
    }

    /// <summary>Lets one finger act, which may end any of them, and tells whose turn it is then.</summary>
    private int After(int place, Tocco tocco, Action<Tocco> act)
    {
        act(tocco);
        int now = listaTocchi.IndexOf(tocco);
        return now >= 0 ? now + 1 : place;
    }

    private Tocco? Segui(int fingerId, Finger? finger, Vector3 posizioneVirtuale)
    {
        if (!IsRunning) return null;
        if (!everyFingerCounts && (listaTocchi.Count >= tocchiMassimiConsentiti || numeroTocchi >= tocchiMassimiConsentitiSuQuestoTouchable)) return null;
        var tocco = new Tocco(this, fingerId, finger, posizioneVirtuale);
        listaTocchi.Add(tocco);
        tocco.Begin();
        if (listaTocchi.Count == 2 && listaTocchi[1] == tocco) CreaGesture(listaTocchi[0], tocco);
        return tocco;
    }

    private void Forget(Tocco tocco)
    {
        listaTocchi.Remove(tocco);
        if (listaTocchi.Count <= 1) DistruggiGesture();
    }

    /// <summary>A tap that waits for a second one.</summary>
    private readonly record struct IstanzaTap(Vector3 posizioneScreen, double Birth);
}
