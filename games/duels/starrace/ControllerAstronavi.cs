/*
 * Runs the race for stars. NextStar sets two delayed calls, one that shows the place with a
 * glitter and one that lets the star grow there; a saucer's touch leads to PrendiStella, which
 * scores and either ends the match or calls NextStar again. Apart from that, Frame switches the
 * black hole on and off by a timer. Star and hole are reused objects, and their colliders are on
 * only while they count.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Astronavi;

/// <summary>Two saucers after one star at a time, round an asteroid in a bad mood and a black hole that comes and goes.</summary>
public sealed class ControllerAstronavi : ControllerLivello
{
    public const string Star = "Porta", Asteroid = "Palla";
    /// <summary>
    /// Notice equals the shortest wait, so the delay before the glitter, seconds - Notice, lies
    /// between 0 and 3 and can't be negative.
    /// </summary>
    private const float FirstStar = 2, LastStar = 5, Notice = FirstStar, GlitterSeconds = .35f, MinDistance = 2;
    private CircleCollider stellaCollider = null!, bucoNeroCollider = null!;
    /// <summary>
    /// Set while a coroutine lets its object grow, so that a second call can't start another one.
    /// </summary>
    private bool isCreandoStella, isCreandoBucoNero;
    private float timerBucoNero;
    private Vector2 starPlace;

    /// <summary>Seconds without a black hole, and with one.</summary>
    public required float sogliaBucoNero { get; init; }
    public required float tempoRimaneBucoNero { get; init; }

    // The edges of the field.
    public required Vector2 limiteAltoDx { get; init; }
    public required Vector2 limiteBassoSx { get; init; }
    public required GameObject stella { get; init; }

    /// <summary>Glitters where the next star will be, so that both can fight for the place.</summary>
    public required GameObject glitter { get; init; }
    public required float velocitaEntrata { get; init; }
    public required float velocitaUscita { get; init; }

    /// <summary>Stars appear between these two corners; the black hole sits on the first.</summary>
    public required Vector2 limiteBox1 { get; init; }
    public required Vector2 limiteBox2 { get; init; }
    public required Astronave astronaveBlu { get; init; }
    public required Astronave astronaveRosso { get; init; }
    public required Muovi movimentoAsteroide { get; init; }

    /// <summary>Only one thing makes it laugh.</summary>
    public required Figure asteroid { get; init; }
    public required GameObject bucoNero { get; init; }
    public required AudioSource suonoBucoNero { get; init; }
    public required Sound suonoStella { get; init; }
    public required Sound suonoStellaCreata { get; init; }

    /// <summary>There is a star, or the place of the next one is known.</summary>
    public bool HasGoal => stella.ActiveSelf || glitter.ActiveSelf;

    public Astronave Of(Giocatore side) => side == Giocatore.ROSSO ? astronaveRosso : astronaveBlu;

    public void PrendiStella(JoystickMobile joystick, Giocatore giocatore)
    {
        // The collider serves as a lock too: it is off while the star grows and from the moment it
        // is taken, so one star gives one point.
        if (!canTap || !stellaCollider.Enabled) return;
        stellaCollider.Enabled = false;
        Moment.Point(stella.Transform.Position2, giocatore, suonoStella);
        VelmaroTween.Muovi(stella, PlaceOf(joystick), .5f * velocitaUscita);
        // The flight takes half as long as the shrinking, so the star reaches the stick before it
        // is gone. It stays active until then, and HasGoal stays true.
        VelmaroTween.Scala(stella, 0, velocitaUscita).SetCurvaAnimazione(CurvaAnimazione.BackIn()).SetOnComplete(() => stella.SetActive(false));
        Of(giocatore).pilot.Feel(Mood.Joy, 1);
        Of(giocatore.Inverso()).pilot.Feel(Mood.Shocked, 1);
        // The automatic call for a victory is turned off, so it is made here with no delay. The
        // return keeps a new star from being planned after the last point.
        if (AumentaPunteggioGiocatore(giocatore, chiamaCallbackVittoriaAutomatica: false))
        {
            Vittoria(giocatore, 0);
            return;
        }
        // Read again after each point. Only Think uses it, so it changes nothing when blue is
        // played by a person.
        astronaveBlu.difficolta = difficoltaCalcolata;
        NextStar();
    }

    public void CreaStella()
    {
        if (!isCreandoStella && canTap) Run(CreaStellaCoroutine());
    }

    public void CreaBucoNero()
    {
        if (!isCreandoBucoNero) Run(CreaBucoNeroCoroutine());
    }

    public void ScompariBucoNero()
    {
        // Off at once, so the hole does nothing more while it shrinks.
        bucoNeroCollider.Enabled = false;
        // The sound fades for twice as long as the hole shrinks, and only its end makes the object
        // inactive. Doing that after the shrinking would cut the sound off.
        VelmaroTween.Audio(suonoBucoNero, 0, 2 * velocitaUscita).SetOnComplete(() => bucoNero.SetActive(false));
        VelmaroTween.Scala(bucoNero, 0, velocitaUscita).SetCurvaAnimazione(CurvaAnimazione.BackIn());
    }

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
        (stellaCollider, bucoNeroCollider) = (stella.Need<CircleCollider>(), bucoNero.Need<CircleCollider>());
        stellaCollider.Enabled = bucoNeroCollider.Enabled = false;
        bucoNero.Transform.Position2 = limiteBox1;
        // Both grow from nothing when they first appear.
        bucoNero.Transform.LocalScale = stella.Transform.LocalScale = Vector3.Zero;
        astronaveBlu.CPU = CPU;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        movimentoAsteroide.isPlaying = true;
        stella.SetActive(false);
        if (CPU) astronaveBlu.difficolta = difficoltaCalcolata;
        NextStar();
    }

    protected override void Frame()
    {
        if (!inizializzato) return;
        timerBucoNero += World.Clock.DeltaTime;
        // The same timer measures both phases, with a hole and without, and starts anew at each
        // switch. Growing therefore counts as time with a hole.
        if (timerBucoNero <= (bucoNero.ActiveSelf ? tempoRimaneBucoNero : sogliaBucoNero)) return;
        timerBucoNero = 0;
        if (bucoNero.ActiveSelf) ScompariBucoNero();
        else CreaBucoNero();
    }

    private void NextStar()
    {
        float seconds = World.Random.Between(FirstStar, LastStar);
        // For 3.5 seconds the glitter comes after 1.5 and the star after 3.5, so there are always
        // two seconds to fight for the place.
        VelmaroTween.DelayedCall(GameObject, AnnounceStar, seconds - Notice);
        VelmaroTween.DelayedCall(GameObject, CreaStella, seconds);
    }

    private void AnnounceStar()
    {
        if (!canTap) return;
        starPlace = PickStarPlace();
        // A place less than 2 units from either saucer is drawn again, once; the second draw is
        // taken without a test.
        if (Vector2.Distance(starPlace, astronaveBlu.Transform.Position2) < MinDistance || Vector2.Distance(starPlace, astronaveRosso.Transform.Position2) < MinDistance)
            starPlace = PickStarPlace();
        // The star is still hidden but moves along, because the bot aims at its Transform as soon
        // as the glitter shows.
        stella.Transform.Position2 = glitter.Transform.Position2 = starPlace;
        glitter.Transform.LocalScale = Vector3.Zero;
        glitter.SetActive(true);
        VelmaroTween.Scala(glitter, 1, GlitterSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        Sounds.GlassPing.Play(2 / 3f, volume: .5f);
    }

    /// <summary>Where a stick lies, seen in the game.</summary>
    private Vector3 PlaceOf(JoystickMobile joystick) => joystick.triggerJoystick.Canvas is { } canvas && Camera.Main(World) is { } view
        ? view.ToWorld(canvas.View.ToScreen(joystick.graficaJoystick.Transform.Position)) with { Z = 0 }
        : stella.Transform.Position;

    private Vector2 PickStarPlace() => VelmaroFramework.RandomInsideBox(new Vector3(limiteBox1, 0), new Vector3(limiteBox2, 0)).AsVector2();

    private IEnumerator CreaStellaCoroutine()
    {
        isCreandoStella = true;
        suonoStellaCreata.Play();
        glitter.SetActive(false);
        // Ends what is left of the last star's exit. Its shrinking would work against the growth,
        // and its last step would hide the new star.
        VelmaroTween.Cancella(stella);
        stella.Transform.Position2 = starPlace;
        stella.Transform.LocalScale = Vector3.Zero;
        stella.SetActive(true);
        VelmaroTween.Scala(stella, 1, velocitaEntrata).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        yield return Wait.Seconds(velocitaEntrata);
        // It can be taken only once it is fully grown.
        stellaCollider.Enabled = true;
        isCreandoStella = false;
    }

    private IEnumerator CreaBucoNeroCoroutine()
    {
        isCreandoBucoNero = true;
        bucoNero.SetActive(true);
        VelmaroTween.Scala(bucoNero, 1, velocitaEntrata).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        VelmaroTween.Audio(suonoBucoNero, 1, 2 * velocitaEntrata);
        yield return Wait.Seconds(velocitaEntrata);
        // The hole must stay longer than velocitaEntrata, or this would switch the collider on
        // after ScompariBucoNero has switched it off.
        bucoNeroCollider.Enabled = true;
        isCreandoBucoNero = false;
    }
}
