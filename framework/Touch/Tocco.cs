using System.Numerics;
using Doravix.Engine;

/// <summary>
/// One finger as one <see cref="Touchable"/> follows it. Positions come in three spaces: units of the logical screen, shares of the
/// camera's view, and points on the object in the world. The last stand still while the finger is beside the object.
/// </summary>
public sealed partial class Tocco
{
    /// <summary>A hand that leans on the screen slips by no more than this share of the view.</summary>
    private const float Lean = .05f;

    /// <summary>The same for a finger that rests, in a single frame.</summary>
    private const float Tremble = .004f;
    private readonly Finger? finger;
    private TouchPath world, view;
    private Vector3 posizioneVirtuale;

    internal Tocco(Touchable manager, int fingerId, Finger? finger, Vector3 posizioneVirtuale)
    {
        (this.manager, this.fingerId, this.finger, this.posizioneVirtuale) = (manager, fingerId, finger, posizioneVirtuale);
        tempoInizioTocco = manager.World.Clock.UnscaledTime;
    }

    /// <summary>The engine's number of the finger; -11 and below for those that code moves.</summary>
    public int fingerId { get; }
    public Touchable manager { get; }
    public GameObject oggetto => manager.GameObject;

    public Vector3 posizioneInizialePixel { get; private set; }
    public Vector3 posizionePixel { get; private set; }

    public Vector3 posizioneInizialeScreen => view.Start;
    public Vector3 posizioneScreen => view.Now;
    public Vector3 deltaPosizioneScreen => view.Delta;
    public Vector3 deltaPosizioneScreenSmooth => view.SmoothDelta;
    public float distanzaPercorsaScreen => view.Length;

    public Vector3 posizioneInizialeWorld => world.Start;
    public Vector3 posizioneWorld => world.Now;

    /// <summary>Where the finger is in the plane of the object, beside it too: for whoever pulls back and lets go.</summary>
    public Vector3 planeWorldPosition => manager.View is { } camera ? TouchTarget.PointOnPlane(this, camera) : world.Now;

    /// <summary>The way since the last update.</summary>
    public Vector3 deltaPosizioneWorld => world.Delta;

    /// <summary>The mean of the last two updates.</summary>
    public Vector3 deltaPosizioneWorldSmooth => world.SmoothDelta;
    public float distanzaPercorsaWorld => world.Length;

    /// <summary>From the finger to the object when it came down: add it to the finger's position to drag without a jump.</summary>
    public Vector3 offsetToccoInizialeWorld { get; private set; }
    public Vector3 offsetToccoInizialeScreen { get; private set; }

    /// <summary>Where the finger last met the surface of a solid object.</summary>
    public RayHit3D? informazioniRaycast { get; internal set; }

    public bool isOnObject { get; private set; }

    /// <summary>It came down on the object, or counts as if it did. Only then may it drag, swipe, tap and release.</summary>
    public bool oggettoPremuto { get; private set; }
    public bool hasDragged { get; private set; }
    public bool hasLongPressed { get; private set; }

    /// <summary>Whose finger it is; null for those that code moves.</summary>
    public Seat? seat => finger?.Seat;

    /// <summary>Keys lead it.</summary>
    public bool fromKeys => finger?.Source == FingerSource.Key;

    /// <summary>Somebody touches the glass or presses the mouse, and can only mean what they see.</summary>
    internal bool isByHand => finger?.Source is FingerSource.Touch or FingerSource.Mouse;

    /// <summary>It ended by being lifted.</summary>
    public bool isDistrutto { get; private set; }

    /// <summary>It ended in either way.</summary>
    public bool isFinished { get; private set; }

    /// <summary>Unscaled seconds of being followed.</summary>
    public float tempoTocco { get; private set; }
    public double tempoInizioTocco { get; }
    public double tempoFineTocco { get; private set; }

    /// <summary>From the first to the last position of a swipe.</summary>
    public Vector3 direzioneSwipeScreen { get; private set; }
    public Vector3 direzioneSwipeWorld { get; private set; }

    /// <summary>Whether an element of the interface lies under the finger now.</summary>
    public bool isOverUI => finger is not null && manager.World.Ui.IsOver(posizionePixel.AsVector2());

    /// <summary>It has gone further than a hand that only leans on the screen.</summary>
    public bool HasPulled { get; private set; }

    /// <summary>It moves no more in this frame than one that rests.</summary>
    public bool IsStill => deltaPosizioneScreen.Length() <= Tremble;

    /// <summary>One that has not pulled may only rest there, and be the other person's: a newer finger takes over from it, and so does one that pulls.</summary>
    public bool GivesWayTo(Tocco other) => !HasPulled && (other.HasPulled || other.tempoInizioTocco > tempoInizioTocco);

    public float VelocitaMediaScreen() => tempoTocco > 0 ? view.Length / tempoTocco : 0;
    public float VelocitaMediaWorld() => tempoTocco > 0 ? world.Length / tempoTocco : 0;

    /// <summary>Moves a finger that belongs to code.</summary>
    public void SetPosizioneVirtuale(Vector3 posizioneVirtuale, bool usaPosizioneWorld = false) =>
        this.posizioneVirtuale = usaPosizioneWorld ? manager.Pixel(posizioneVirtuale) : posizioneVirtuale;

    private Vector3 Pixel => finger is null ? posizioneVirtuale : new(finger.Position, 0);

    private static Vector3 Screen(Camera camera, Vector3 pixel)
    {
        Vector2 share = (pixel.AsVector2() / camera.World.Screen.Size - camera.Viewport.Min) / camera.Viewport.Size;
        return new(Vector2.Clamp(share, Vector2.Zero, Vector2.One), 0);
    }
}
