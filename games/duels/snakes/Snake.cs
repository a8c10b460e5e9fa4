/*
 * Drives the head of one snake. The stick's handler only stores a wish in direzione; Frame turns
 * the head part of the way towards it, moves it along the new heading, lets the controller carry
 * it over the edges and adds a joint when the timer is due. TriggerEnter sets colluso and reports
 * the blow, once even if both heads are told. Resetta goes back to the pose that Started stored,
 * so Started has to run first.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

/// <summary>A head that never stops. Its body grows joint by joint, and goes the way that the head went, over the edges too.</summary>
public sealed partial class Snake : Component, ITriggers2D
{
    public const string HeadTag = "TestaSerpente";
    private const int SmokeChannel = 3;
    private const float AppearSeconds = .5f, FirstDistance = 1.5f;
    private const float TongueSeconds = .22f, TonguePause = 1.3f, Fright = .4f, FrightSeconds = .25f, NoseDistance = .9f, NodHeight = .45f;
    private Vector3 posizioneIniziale;
    private Quaternion rotazioneIniziale;
    private float timerNuovoPezzo;

    public required Giocatore giocatore { get; init; }

    /// <summary>Units a second, and how quickly the head turns.</summary>
    public required float modificatoreVelocita { get; init; }
    public required float velocitaLerp { get; init; }

    /// <summary>How near its head comes to a body.</summary>
    public required float touch { get; init; }
    public required ParticleEmitter particellaFumo { get; init; }
    public required JoystickMobile joystick { get; init; }
    public required Figure figure { get; init; }
    public ControllerSnake controllerLivello => field ??= GameObject.NeedInParents<ControllerSnake>();

    /// <summary>Where the head turns to.</summary>
    public Vector2 direzione { get; private set; }
    public bool colluso { get; private set; }

    /// <summary>It was the other head that it hit.</summary>
    public bool isHeadOn { get; private set; }
    public Vector2 Forward => Transform.Up.AsVector2();
    private bool IsBot => controllerLivello.IsBots(giocatore);

    public void OnJoystickMoved(Vector2 way)
    {
        // Length one makes a half-pushed stick steer as hard as a full one. Zero is passed on as
        // it is, because normalizing it would give NaN.
        if (!IsBot) direzione = way == Vector2.Zero ? way : Vector2.Normalize(way);
    }

    public void Avvia()
    {
        particellaFumo.Play();
        Sounds.Puff.Play(channel: SmokeChannel, waitForComplete: true, playOnEmptyChannel: false);
        Segui(true);
    }

    public void Fermo() => Segui(false);

    public void CompariPrimiPezzi()
    {
        foreach (SpriteRenderer part in new[] { primoPezzo, figure.Sprite }) VelmaroTween.Alpha(part, 1, AppearSeconds).SetFrom(0).SetCancellaTweenSimili(true);
    }

    /// <summary>The other one has crashed.</summary>
    public void Cheer(float seconds)
    {
        figure.Relax();
        figure.Feel(Mood.Joy, seconds);
        figure.Hop(NodHeight, times: 3);
    }

    public void Resetta()
    {
        colluso = isHeadOn = false;
        SvuotaCoda();
        foreach (GameObject joint in poolCorpo.oggettiPool)
        {
            VelmaroTween.Cancella(joint);
            joint.Need<SpriteRenderer>().Color = Color.White;
        }
        Transform.Position = posizioneIniziale;
        Transform.Rotation = rotazioneIniziale;
        float forward = giocatore.ToForward();
        direzione = new(0, forward);
        // For forward 1 this is (0, -1.5, 0): the neck goes .75 behind the head, and the first
        // joint, if there is one, 1.5 behind.
        Vector3 back = new(0, -forward * FirstDistance, 0);
        Put(primoPezzo.GameObject, posizioneIniziale + back / 2);
        if (listaPezziAggiunti.Count > 0) Put(listaPezziAggiunti[0], posizioneIniziale + back);
        figure.Relax();
        Avvia();
        CompariPrimiPezzi();
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        // Once colluso is set, further touches are ignored until Resetta clears it.
        if (colluso || !controllerLivello.isCounting || IsNeck(other.GameObject)) return;
        bool isHead = other.GameObject.Tag == HeadTag;
        if (!isHead && other.Get<SeguiCatenaFisso>() is null) return;
        (colluso, isHeadOn) = (true, isHead);
        // Squashed before the check below, so that in a head-on blow both heads show it though
        // only one reports it.
        figure.Squash(2);
        // Two heads are told of the same blow.
        if (isHead && controllerLivello.Di(giocatore.Inverso()).colluso) return;
        Vector2 nose = controllerLivello.IntoView(Transform.Position2 + Forward * NoseDistance);
        // Null stands for no side when two heads meet; otherwise the other snake's side is named.
        Moment.Round(nose, isHead ? null : giocatore.Inverso(), isHead ? SnakesSounds.Heads : SnakesSounds.Hiss);
    }

    /// <summary>Where a head looks after some seconds that is told to turn.</summary>
    internal Vector2 Turn(Vector2 heading, Vector2 way, float seconds)
    {
        // With velocitaLerp 8 and a frame of 1/60 second the share is .133: from (0, 1) towards
        // (1, 0) that is a turn of about 9 degrees.
        Vector2 up = Vector2.Lerp(heading, way, Math.Clamp(seconds * velocitaLerp, 0, 1));
        // A zero way only shortens the heading, and normalizing restores it, so a released stick
        // means straight on. If nearly nothing is left, the old heading stays.
        return up.LengthSquared() > 1e-6f ? Vector2.Normalize(up) : heading;
    }

    protected override void Started()
    {
        (posizioneIniziale, rotazioneIniziale) = (Transform.Position, Transform.Rotation);
        direzione = Forward;
        // Everybody finds their own while the countdown runs.
        CompariPrimiPezzi();
    }

    protected override void Frame()
    {
        if (!controllerLivello.canTap) return;
        float seconds = World.Clock.DeltaTime;
        if (IsBot) Guida(seconds);
        timerNuovoPezzo += seconds;
        if (timerNuovoPezzo >= sogliaSecondiNuovoPezzo)
        {
            timerNuovoPezzo = 0;
            AggiungiPezzo();
        }
        Transform.LocalAngle = Rotations.AngleOf(Turn(Forward, direzione, seconds));
        // Runs after the turn, so Transform.Up is already the new heading. The place goes through
        // Teleport before it is set.
        Transform.Position = controllerLivello.Teleport(Transform.Position + Transform.Up * (seconds * modificatoreVelocita));
        // Fright goes first. Otherwise the remainder is smaller than one frame about once in 1.3
        // seconds, which makes one flick; blue is .65 seconds ahead, so the two take turns.
        if (!Outlook.IsFree(Fright)) figure.Feel(Mood.Shocked, FrightSeconds);
        else if ((World.Clock.Time + (giocatore == Giocatore.BLU ? TonguePause / 2 : 0)) % TonguePause < seconds) figure.Strike(SnakesArt.Tongue(giocatore), TongueSeconds);
    }
}
