using System.Numerics;
using Doravix.Engine;

/// <summary>
/// The stick of a game in real time, part of the interface. It points where the knob is pulled on the screen, also for the player who sits
/// at the upper edge.
/// </summary>
public sealed partial class JoystickMobile : Component
{
    private static readonly Curve defaultCurve = new(new(0, 0, 3, 3), new(1, 1)) { Wrap = CurveWrap.PingPong };
    private Finger? pointer;
    private bool hasDragged;

    public TipoJoystick tipoJoystick { get; init; }
    public bool onPhysicsStep { get; init; }

    /// <summary>Where fingers are taken. A child, so that it can be switched off alone.</summary>
    public required UiBox triggerJoystick { get; init; }

    /// <summary>The stick's picture, with its middle on its object.</summary>
    public required UiBox graficaJoystick { get; init; }

    /// <summary>The part of the picture that follows the finger.</summary>
    public required UiBox manopola { get; init; }

    /// <summary>Shown in place of the stick while that is switched off.</summary>
    public GameObject? inactiveJoystick { get; init; }

    /// <summary>How far the knob moves, in units of the interface.</summary>
    public float distanzaMassima { get; set; } = 50;

    /// <summary>How quickly the knob follows the finger, and goes back, as a share per second.</summary>
    public float velocitaLerp { get; set; } = 35;
    public float velocitaRitorno { get; set; } = 10;

    /// <summary>A smaller deflection counts as none.</summary>
    public float deadzone { get; set; } = .05f;

    /// <summary>From the deflection to the length of the direction.</summary>
    public Curve curvaSensibilita { get; set; } = defaultCurve;

    /// <summary>Where the stick points, at most 1 long.</summary>
    public Vector2 direzione { get; private set; }

    /// <summary>The deflection itself, before curve and dead zone.</summary>
    public Vector2 direzioneRaw { get; private set; }
    public bool isPremuto => pointer is not null;

    /// <summary>Keys deflect it, which know eight directions only.</summary>
    public bool isFromKeys => pointer is { Source: FingerSource.Key };

    /// <summary>Game seconds since the finger came down.</summary>
    public float tempoPressione { get; private set; }
    public bool isInDeadzone { get; private set; } = true;
    public bool interactable { get; private set; } = true;

    public EventoWrapped eventoOnPress { get; set; } = new();

    /// <summary>Once in a press, when the deflection leaves the dead zone.</summary>
    public EventoWrapped<Vector2> eventoOnBeginDrag { get; set; } = new();

    /// <summary>In every update of a press, with the direction.</summary>
    public EventoWrapped<Vector2> eventoOnKeep { get; set; } = new();

    /// <summary>The finger was lifted. One that is taken away, as when a page opens, raises only <see cref="eventoOnPressEnd"/>.</summary>
    public EventoWrapped eventoOnRelease { get; set; } = new();

    /// <summary>Every end of a press, after the release if there was one: whatever the press began stops here.</summary>
    public EventoWrapped eventoOnPressEnd { get; } = new();

    /// <summary>Points the stick by code, as bots do. Without a finger on it the knob shows it.</summary>
    public void SetDirezione(Vector2 direzione) => this.direzione = direzione.Cap(1);

    /// <inheritdoc cref="SetDirezione"/>
    public void SetDirezioneRaw(Vector2 direzioneRaw) => this.direzioneRaw = direzioneRaw.Cap(1);

    /// <summary>Takes fingers or not. The looks stay.</summary>
    public void SetInteractable(bool interactable)
    {
        this.interactable = interactable;
        triggerJoystick.GameObject.SetActive(interactable);
    }

    public void AttivaInterazione() => SetInteractable(true);

    /// <summary>Lets go, without a release, and takes no more fingers.</summary>
    public void DisattivaInterazione()
    {
        CancellaTocco();
        SetInteractable(false);
    }

    public void AttivaCompletamente()
    {
        SetInteractable(true);
        if (tipoJoystick == TipoJoystick.Statico) Appari();
    }

    public void DisattivaCompletamente()
    {
        DisattivaInterazione();
        Scompari();
    }

    /// <summary>Shows the stick, or what stands in its place.</summary>
    public void SetJoystickActive(bool isActive)
    {
        graficaJoystick.GameObject.SetActive(isActive);
        triggerJoystick.GameObject.SetActive(isActive);
        inactiveJoystick?.SetActive(!isActive);
    }

    public void Appari(Action? callbackAppari = null) => graficaJoystick.GameObject.Appari(callbackAppari);
    public void Scompari(Action? callbackScompari = null) => graficaJoystick.GameObject.Scompari(true, callbackScompari);

    /// <summary>Forgets the finger without telling a release.</summary>
    public void CancellaTocco()
    {
        bool wasPressed = isPremuto;
        (pointer, tempoPressione, hasDragged, direzione) = (null, 0, false, Vector2.Zero);
        if (tipoJoystick == TipoJoystick.Dinamico) Scompari();
        if (wasPressed && IsAlive) eventoOnPressEnd.Invoke();
    }

    protected override void Created() => triggerJoystick.GameObject.Add(new Presa(this));

    protected override void Started()
    {
        if (tipoJoystick == TipoJoystick.Dinamico) graficaJoystick.GameObject.SetActive(false);
    }

    protected override void OnDisabled() => CancellaTocco();
}
