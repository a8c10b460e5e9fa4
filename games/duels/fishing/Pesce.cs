/*
 * Moves a pooled fish from one side of the lake to the other and turns it into a point when it
 * touches a net. Resetta prepares it for a crossing, and from then on Frame asks Decide for a
 * heading and extra speed, turns the fish, and swims it forward. A net's trigger calls Pescato,
 * which stops this steering, lets a tween pull the fish ashore, scores and deactivates it. It
 * stays caught until the next Resetta.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>Crosses the water, unless a hook comes near: that one it follows wherever it goes, even into a net.</summary>
public sealed class Pesce : Component, ITriggers2D
{
    /// <summary>
    /// FishingTemplate puts these tags on the nets, and TriggerEnter tells the sides apart by them.
    /// </summary>
    public const string RedNet = "Rosso", BlueNet = "Blu";
    /// <summary>
    /// Nowhere only has to exceed the luring distance. NoChase is the distance from the hook at
    /// which the extra speed is 0, so sogliaPresoDallaCanna must be larger.
    /// </summary>
    private const float Nowhere = 1000, NoChase = .2f, CaughtSize = 1.2f, CaughtSeconds = .3f, LandingDelay = .2f, LandingSeconds = 1;
    private float velocitaIdle, velocitaPendoloCorpoIniziale, velocitaPendoloCodaIniziale, coordinataDiMorte;
    private Vector2 direzioneIniziale;
    private int kind;

    /// <summary>Slowest and fastest crossing, in units a second.</summary>
    public required float velocitaIdleMinima { get; init; }
    public required float velocitaIdleMassima { get; init; }

    /// <summary>What a fish that has only just noticed a hook adds to its speed.</summary>
    public float velocitaInseguimentoMassima { get; init; } = 1;
    public float velocitaLerpRotazione { get; init; } = 10;

    /// <summary>From how far a hook lures it.</summary>
    public float sogliaPresoDallaCanna { get; init; } = 1;
    public required Pendolo pendoloCorpo { get; init; }
    public required Pendolo pendoloCoda { get; init; }

    // Way of a frame at which body and tail swing fastest, and how slowly they swing at rest.
    public float velocitaMassimaAnimazionePendolo { get; init; } = 2;
    public float velocitaPendoloCorpoMinima { get; init; } = 1;
    public float velocitaPendoloCodaMinima { get; init; } = 1;
    public required SpriteRenderer figure { get; init; }
    public required SpriteRenderer coda { get; init; }
    public required Collider2D collisore { get; init; }
    public required CannaDaPesca cannaDaPescaRossa { get; init; }
    public required CannaDaPesca cannaDaPescaBlu { get; init; }

    /// <summary>
    /// Keeps its last value after the fish breaks loose, so it means something only while
    /// isAmmaliato is true.
    /// </summary>
    public Giocatore ammaliatore { get; private set; }
    public bool isAmmaliato { get; private set; }
    public bool isPescato { get; private set; }

    /// <param name="coordinataDiMorte">The x behind which it is gone.</param>
    public void Resetta(Vector2 direzione, float coordinataDiMorte)
    {
        (direzioneIniziale, this.coordinataDiMorte) = (direzione, coordinataDiMorte);
        // Neither position nor activity is set here, so both are up to the caller.
        velocitaIdle = World.Random.Between(velocitaIdleMinima, velocitaIdleMassima);
        (isPescato, isAmmaliato, collisore.Enabled) = (false, false, true);
        // Clears what the catch's punch may have left of its scaling.
        Transform.LocalScale = Vector3.One;
        Transform.Up = new(direzione, 0);
        kind = World.Random.Next(FishingArt.Kinds);
        (figure.Picture, coda.Picture) = (FishingArt.Fish(kind, false), FishingArt.Tail(kind));
    }

    public void Pescato(Giocatore giocatore)
    {
        // A fish counts once, even if it touches a net again or both nets in a frame.
        if (isPescato) return;
        (isPescato, collisore.Enabled) = (true, false);
        CannaDaPesca rod = giocatore == Giocatore.ROSSO ? cannaDaPescaRossa : cannaDaPescaBlu;
        figure.Picture = FishingArt.Fish(kind, true);
        Moment.Point(Transform.Position2, giocatore, Sounds.Splash);
        VelmaroTween.Punch(GameObject, CaughtSize, 1, CaughtSeconds);
        // Only y is tweened, so the fish lands level with the rod's tip as it was at the catch.
        // The point follows about 1.2 seconds after the catch, and the fish is deactivated only
        // then, since it has to be seen until it lands.
        VelmaroTween.MuoviY(GameObject, rod.tip.Position.Y, LandingSeconds).SetDelay(LandingDelay).SetCurvaAnimazione(CurvaAnimazione.Logaritmica()).SetOnComplete(() =>
        {
            rod.Punto();
            GameObject.SetActive(false);
        });
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag == RedNet) Pescato(Giocatore.ROSSO);
        else if (other.GameObject.Tag == BlueNet) Pescato(Giocatore.BLU);
    }

    /// <summary>
    /// Has to happen before the first Frame, which overwrites both speeds.
    /// </summary>
    protected override void Created() => (velocitaPendoloCorpoIniziale, velocitaPendoloCodaIniziale) = (pendoloCorpo.velocita, pendoloCoda.velocita);

    protected override void Frame()
    {
        // From here on the landing tween moves the fish, and steering would pull against it.
        if (isPescato) return;
        Vector3 before = Transform.Position;
        (Vector2 heading, float chase) = Decide();
        float seconds = World.Clock.DeltaTime;
        // Turns by a share of the way, .15 at a speed of 9 and 60 frames a second. The clamp keeps
        // a long frame from turning it past its heading.
        Transform.LocalAngle = Rotations.TurnTowards(Transform.LocalAngle, heading, Math.Clamp(seconds * velocitaLerpRotazione, 0, 1));
        Transform.Position += Transform.Up * ((velocitaIdle + chase) * seconds);
        // Distance per frame, not per second. At 1.5 units a second and 60 frames it is .025, and
        // with a maximum of .08 the body's pendulum gets 1 + .3125 * 1.4 = 1.44.
        float way = Vector3.Distance(before, Transform.Position);
        pendoloCorpo.velocita = way.Remappa(0, velocitaMassimaAnimazionePendolo, velocitaPendoloCorpoMinima, velocitaPendoloCorpoIniziale);
        pendoloCoda.velocita = way.Remappa(0, velocitaMassimaAnimazionePendolo, velocitaPendoloCodaMinima, velocitaPendoloCodaIniziale);
        // Multiplying by the direction makes one test do for both ways: going left with a limit of
        // -7.6, x -8 gives -.4 * -1 = .4, and the fish is gone. It uses the first direction, not
        // the present heading, so a lured fish that swims back isn't removed at the end it came
        // from.
        if ((Transform.Position.X - coordinataDiMorte) * direzioneIniziale.X > 0) GameObject.SetActive(false);
    }

    /// <summary>Where it wants to go, and how much faster than usual.</summary>
    private (Vector2 Heading, float Chase) Decide()
    {
        // Judged afresh in each frame, so a fish breaks loose as soon as the hook is too far away
        // or is cast again.
        float red = DistanceFrom(cannaDaPescaRossa), blue = DistanceFrom(cannaDaPescaBlu), nearest = MathF.Min(red, blue);
        bool wasLured = isAmmaliato;
        isAmmaliato = nearest <= sogliaPresoDallaCanna;
        // Only a change swaps the picture.
        if (isAmmaliato != wasLured) figure.Picture = FishingArt.Fish(kind, isAmmaliato);
        if (!isAmmaliato) return (direzioneIniziale, 0);
        // At equal distances red wins, here and in the choice of the hook below.
        ammaliatore = red <= blue ? Giocatore.ROSSO : Giocatore.BLU;
        Vector2 way = (red <= blue ? cannaDaPescaRossa : cannaDaPescaBlu).amo.Position2 - Transform.Position2;
        // The nearer the hook, the smaller the extra speed. With 5.5 and a luring distance of 1.8
        // it is 5.5 at 1.8, 2.75 at 1 and 0 at .2. Closer still it turns negative, -.69 at 0,
        // which slows the fish instead of letting it overshoot.
        return (way, velocitaInseguimentoMassima * (nearest - NoChase) / (sogliaPresoDallaCanna - NoChase));
    }

    /// <summary>
    /// While its line is being cast, a hook lures nothing.
    /// </summary>
    private float DistanceFrom(CannaDaPesca rod) => rod.isLanciando ? Nowhere : Vector2.Distance(rod.amo.Position2, Transform.Position2);
}
