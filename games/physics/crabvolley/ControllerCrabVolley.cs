/*
 * Runs the rallies of two crabs, one of which may be a bot. Rimbalza takes a hit and sends the
 * ball along a curve whose end EffettoPalla can still move. If nobody hits it before the curve
 * ends, PallaTerra gives the point to the last hitter and, while play goes on, has
 * ResettaPosizioni set up the next serve. canTap gates this cycle: it is off from the landing
 * until half a second after the reset. Frame moves the bot and passes on a serve that nobody
 * takes.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.CrabVolley;

/// <summary>
/// Two crabs and a beach ball. Every hit sends it to the middle of the other court, and whoever hit it steers it while it flies. Where it
/// comes down without being hit is a point. The longer a rally, the shorter the flights.
/// </summary>
public sealed class ControllerCrabVolley : ControllerLivello
{
    private const float ShortestFlight = .7f, HitsToFastest = 50, SecondsToWave = .5f, SecondsToReset = 1, SecondsToServe = .5f, Patience = 8;
    private const float WeakMoment = .05f, WidestReturn = 8, BurstSize = .5f, LeaveSeconds = 1, UmbrellaAway = -7, PalmsAway = 5;
    private const int BurstOrder = 95;

    /// <summary>Even a weak bot walks to a ball that it has to serve.</summary>
    private const float LeastToServe = .3f;
    private CurvaBezier curvaTraiettoria = null!;
    private Tween? tweenTraiettoria;
    private Vector3 centroCampoNord, centroCampoSud;
    private bool canEffetto;
    private double servedAt;

    /// <summary>The bot's strength in the present rally.</summary>
    public float difficolta { get; private set; }

    /// <summary>How high a crab reaches.</summary>
    public float altezzaGranchio { get; init; } = .2f;

    /// <summary>Seconds of the longest flight.</summary>
    public float velocitaPalla { get; init; } = .7f;
    public Curve curvaAnimazioneTraiettoria { get; init; } = CurvaAnimazione.Lineare();

    /// <summary>Units in a frame by which a ball is steered, and the seconds after a hit until it obeys.</summary>
    public float potenzaEffetto { get; init; } = .5f;
    public float ritardoEffetto { get; init; } = .1f;
    public required Box campoNord { get; init; }
    public required Box campoSud { get; init; }
    public required Transform posizionePallaNord { get; init; }
    public required Transform posizionePallaSud { get; init; }
    public required GameObject onda { get; init; }
    public required Granchio granchioRosso { get; init; }
    public required Granchio granchioBlu { get; init; }

    /// <summary>They stand in the way until play begins.</summary>
    public required AncoraAiBordi scriptOmbrellone { get; init; }
    public required AncoraAiBordi scriptPalme { get; init; }
    public required PallaVolley scriptPalla { get; init; }
    public required TrailRenderer trail { get; init; }
    public required GameObject crater { get; init; }
    public required Touchable touchableRosso { get; init; }
    public required Touchable touchableBlu { get; init; }
    public Sound[] suonoRimbalzo { get; init; } = [Sounds.Bounce];
    public Sound suonoFallo { get; init; } = Sounds.Thud;

    // The flight follows these four while they move.
    public required Transform posizioneLancio { get; init; }
    public required Transform manigliaLancio { get; init; }
    public required Transform posizioneArrivo { get; init; }
    public required Transform manigliaArrivo { get; init; }

    /// <summary>Hits since the serve.</summary>
    public int rimbalzi { get; private set; }

    /// <summary>Seconds that the present flight takes.</summary>
    public float flightTime { get; private set; }

    private GameObject palla => scriptPalla.GameObject;

    public void Rimbalza(Vector3 posizione, Giocatore giocatore)
    {
        if (!canTap) return;
        // The old flight has to end first: left running, it would go on moving the ball and finish
        // in PallaTerra although the ball was hit.
        tweenTraiettoria?.Cancella();
        AudioManager.Instance!.Play(suonoRimbalzo, 1, .1f);
        rimbalzi++;
        (giocatore == Giocatore.ROSSO ? granchioRosso : granchioBlu).Hit();
        if (CPU)
        {
            CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
            // A draw below .05, about one hit in twenty, halves the bot's strength until it is
            // next drawn.
            difficolta = difficoltaCalcolata * (World.Random.NextSingle() < WeakMoment ? .5f : 1);
        }
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, posizione, new(0, 0, 0), BurstSize, BurstOrder);
        bool toNorth = giocatore == Giocatore.ROSSO;
        posizioneLancio.Position = posizione;
        // Red plays in the south, so red's hits go north. A bot's returns are then scattered
        // around the southern centre by up to 8 * difficolta, 4 units at a strength of .5, and
        // clamped to the court.
        Vector3 end = toNorth ? centroCampoNord : centroCampoSud;
        // Nobody could reach a ball beyond the court.
        if (CPU && !toNorth) end = campoSud.Clampa(end + new Vector3(PointInCircle() * WidestReturn * difficolta, 0));
        posizioneArrivo.Position = end;
        canEffetto = false;
        VelmaroTween.DelayedCall(palla, () => canEffetto = true, ritardoEffetto);
        float quicker = 1 - Math.Clamp(rimbalzi / HitsToFastest, 0, 1);
        // A velocitaPalla of 1.4 gives 1.12 seconds at the 10th hit and .7 from the 25th on; the
        // default of .7 equals the shortest flight and stays there. MathF.Max keeps the upper
        // bound from falling below the lower, for which Math.Clamp would throw.
        flightTime = Math.Clamp(velocitaPalla * quicker, ShortestFlight, MathF.Max(velocitaPalla, ShortestFlight));
        tweenTraiettoria = VelmaroTween.Muovi(palla, curvaTraiettoria, flightTime).SetCurvaAnimazione(curvaAnimazioneTraiettoria).SetOnComplete(PallaTerra);
    }

    /// <summary>Whoever hit last bends the flight, less and less towards its end.</summary>
    public void EffettoPalla(Vector2 direzione, Giocatore giocatore)
    {
        if (!canEffetto || giocatore != scriptPalla.ultimoGiocatoreCheHaColpito) return;
        float progress = tweenTraiettoria is { isPlaying: true } flight ? flight.GetPercentualeProgresso() : 0;
        Box court = giocatore == Giocatore.ROSSO ? campoNord : campoSud;
        // Steering fades with the square of the progress: halfway, 1 - .25 leaves .75, so a
        // direction of length 1 shifts the end by .5 * .75 = .375. The clamp keeps the end inside
        // the opponent's court, so nobody can steer a ball out.
        posizioneArrivo.Position = court.Clampa(posizioneArrivo.Position + new Vector3(direzione * potenzaEffetto * (1 - progress * progress), 0));
    }

    /// <summary>
    /// Called at the end of a flight that no hit cut short, so whoever hit last has scored: after a
    /// hit by red, blue is buried and red cheers.
    /// </summary>
    public void PallaTerra()
    {
        suonoFallo.Play();
        canTap = canEffetto = false;
        granchioRosso.Ferma();
        granchioBlu.Ferma();
        Giocatore scorer = scriptPalla.ultimoGiocatoreCheHaColpito;
        crater.Transform.Position2 = palla.Transform.Position2;
        crater.Appari();
        Moment.Point(palla.Transform.Position2, scorer);
        (scorer == Giocatore.ROSSO ? granchioBlu : granchioRosso).Bury();
        (scorer == Giocatore.ROSSO ? granchioRosso : granchioBlu).Cheer();
        // A true result stops here, with no wave and no further serve. Otherwise the wave appears
        // after .5 seconds, and the reset, which clears the crater, follows at 1.
        if (AumentaPunteggioGiocatore(scorer, tempoAttesaVittoria: 1, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Elastico)) return;
        VelmaroTween.DelayedCall(GameObject, () => onda.Appari(), SecondsToWave);
        VelmaroTween.DelayedCall(GameObject, () => ResettaPosizioni(scorer), SecondsToReset);
    }

    /// <summary>
    /// Gets the scorer and serves to the other side: when red has scored, the ball goes north to
    /// blue. vergine marks the ball as not yet served, which Frame reads for its patience and for
    /// the bot's serve.
    /// </summary>
    public void ResettaPosizioni(Giocatore giocatore)
    {
        granchioRosso.Resetta();
        granchioBlu.Resetta();
        crater.SetActive(false);
        Serve(north: giocatore == Giocatore.ROSSO);
        rimbalzi = 0;
        scriptPalla.vergine = true;
        if (CPU) DrawLots();
        VelmaroTween.DelayedCall(GameObject, () => canTap = true, SecondsToServe);
    }

    protected override void Started()
    {
        base.Started();
        controller.PlaceExitInBottomCenter();
        curvaTraiettoria = new(posizioneLancio, manigliaLancio, manigliaArrivo, posizioneArrivo);
        (centroCampoNord, centroCampoSud) = (campoNord.centro, campoSud.centro);
        // Against a bot the human in the south serves first, and the controller is not asked for a
        // starting player.
        Serve(north: !CPU && controller.GetNextStartingPlayer() == Giocatore.BLU);
        if (!CPU) return;
        DrawLots();
        // Who plays alone may touch anywhere.
        touchableRosso.Transform.LocalScale = touchableRosso.Transform.LocalScale with { Y = 50 };
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        servedAt = World.Clock.Time;
        MoveAway(scriptOmbrellone, UmbrellaAway);
        MoveAway(scriptPalme, PalmsAway);
    }

    /// <summary>
    /// Serve renews servedAt, so a ball that stays untouched changes sides each time Patience runs
    /// out.
    /// </summary>
    protected override void Frame()
    {
        // Nobody has to wait for ever for somebody who does not serve.
        if (canTap && scriptPalla.vergine && World.Clock.Time - servedAt > Patience) Serve(north: palla.Transform.Position.Y < 0);
        if (!CPU || !canTap) return;
        bool mustServe = scriptPalla.vergine && palla.Transform.Position.Y > 0;
        if (scriptPalla.ultimoGiocatoreCheHaColpito == Giocatore.BLU && !mustServe)
        {
            granchioBlu.Ferma();
            return;
        }
        // The bot walks to the ball when it must serve, otherwise to the point where the flight
        // will end. Ways longer than 1 are cut to 1 and shorter ones kept, so its push weakens as
        // it arrives.
        Vector2 way = (mustServe ? palla.Transform.Position2 : posizioneArrivo.Position2) - granchioBlu.Transform.Position2;
        if (way.Length() > 1) way = Vector2.Normalize(way);
        granchioBlu.Muovi(way * (mustServe ? MathF.Max(difficolta, LeastToServe) : difficolta));
    }

    private void Serve(bool north)
    {
        palla.Transform.Position = (north ? posizionePallaNord : posizionePallaSud).Position;
        // Cleared after the move, as otherwise the trail could draw a streak from the old place to
        // the new one.
        trail.Clear();
        servedAt = World.Clock.Time;
    }

    private void DrawLots()
    {
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        difficolta = difficoltaCalcolata;
    }

    private void MoveAway(AncoraAiBordi thing, float x) =>
        VelmaroTween.Valore(thing.GameObject, thing.offset.X, x, LeaveSeconds).SetCurvaAnimazione(CurvaAnimazione.BackIn())
            .SetOnUpdate((float now) => thing.offset = thing.offset with { X = now }).SetOnComplete(() => thing.GameObject.SetActive(false));

    private Vector2 PointInCircle()
    {
        (float sin, float cos) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
        // The root spreads the points evenly over the disc: a draw of .25 becomes radius .5, and
        // that inner circle holds a quarter of the area. Without it they would crowd in the
        // middle.
        return new Vector2(cos, sin) * MathF.Sqrt(World.Random.NextSingle());
    }
}
