using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>
/// The ball flies along a curve from one touch to the next. A flight that ends without a touch is a point: for whoever hit last if the ball
/// had been on the table, else for the other.
/// </summary>
public sealed class Pallina : Component
{
    private const float Quicker = .2f, HandlePlace = .2f, SecondsToServe = 1, BurstSize = .3f, Still = 1e-5f;
    private const float NarrowAim = .7f;

    /// <summary>After so many strokes each further one flies quicker and less straight: else two who miss nothing, or just stand there, never end.</summary>
    private const int EvenStrokes = 8;

    // Seconds that a stroke takes off the flight, the shortest one, and how far aside the ball may land.
    private const float QuickerEach = .02f, Quickest = .33f, CrookedEach = .1f, MostCrooked = 3, WidestCrooked = 6;

    /// <summary>Seconds for which the ball hangs there. Then it falls towards whoever should have served.</summary>
    private const float LongestServe = 8;
    private float waiting;
    private int strokes;
    private const float PointBurst = 1.6f;

    /// <summary>A point is seen where the ball was lost, or at the edge of the view before it.</summary>
    private static readonly Vector2 PointReach = new(9, 17);
    private const int BurstOrder = 10, UnderTable = -5, OverTable = 80;
    private readonly List<Collider3D> colliderToccati = [];
    private Collider3D? oldColliderToccato, colliderToccato;
    private Vector3 oldPosizione;
    private CurvaBezier? traiettoria;
    private Tween? tweenPallina;

    /// <summary>Unit direction and way of the last physics step.</summary>
    public Vector3 direzione { get; private set; }
    public Vector3 velocita { get; private set; }

    /// <summary>Seconds that a soft shot flies.</summary>
    public float tempoAnimazioneIniziale { get; init; } = .8f;
    public float tempoAnimazione { get; private set; } = .4f;
    public float raggioPallina { get; init; } = .4f;
    public float modificatoreDirezione { get; init; } = 8;

    /// <summary>How far a swipe bends the way in each physics step.</summary>
    public float modificatoreSpin { get; init; } = .2f;
    public float modificatorePotenza { get; init; } = 2;
    public float coefficienteRimbalzo { get; init; } = 2;
    public float altezzaArco { get; init; } = 3;
    public Curve curvaAnimazione { get; init; } = CurvaAnimazione.Smooth();
    public int layerMaskCollisori { get; init; } = ~0;
    public required Transform puntoCentraleCampoNord { get; init; }
    public required Transform puntoCentraleCampoSud { get; init; }
    public required Transform posizioneServizioNord { get; init; }
    public required Transform posizioneServizioSud { get; init; }
    public required Racchetta racchettaSud { get; init; }
    public required Racchetta racchettaNord { get; init; }

    /// <summary>Where a bounce ends, seen from where it began: below the table.</summary>
    public required float coordinataPavimento { get; init; }
    public required TrailRenderer trailRenderer { get; init; }
    public required PingPongBallLook look { get; init; }
    public ControllerPingPong controller => field ??= GameObject.NeedInParents<ControllerPingPong>();
    public Sound[] suoniPallina { get; init; } = [Sounds.PuckHit];
    public Player giocatoreCheServe { get; private set; }
    public TipoCollisore ultimoCollisoreToccato { get; private set; }
    public Racchetta? racchettaCheHaColpito { get; private set; }

    /// <summary>It hangs there and waits for a paddle.</summary>
    public bool isServing { get; private set; }

    public void Servizio(Player giocatore)
    {
        (isServing, giocatoreCheServe, waiting, strokes) = (true, giocatore, 0, 0);
        trailRenderer.IsEmitting = false;
        trailRenderer.Clear();
        this.InvokeNextFrame(() => trailRenderer.IsEmitting = true);
        VelmaroTween.Cancella(GameObject);
        (tweenPallina, traiettoria) = (null, null);
        ultimoCollisoreToccato = TipoCollisore.Tavolo;
        Transform.Position = oldPosizione = (giocatore == Player.BLUE ? posizioneServizioNord : posizioneServizioSud).Position;
        look.Arrive();
    }

    public void Collisione(TipoCollisore tipo)
    {
        Vector3 start = Transform.Position, landing;
        bool isPaddle = tipo != TipoCollisore.Tavolo;
        if (isPaddle)
        {
            if (ultimoCollisoreToccato != TipoCollisore.Tavolo) return;
            landing = Stroke(tipo == TipoCollisore.RacchettaNord);
        }
        else
        {
            if (velocita.Y > 0) return;
            landing = start + (direzione * coefficienteRimbalzo) with { Y = coordinataPavimento };
        }
        ultimoCollisoreToccato = tipo;
        Vector3 forward = -direzione with { Y = 0 };
        if (forward.LengthSquared() < Still) forward = Vector3.UnitZ;
        VFXManager.Instance.Esplosione(isPaddle ? TipoImpatto.Direzione : TipoImpatto.RadialePiccolo, start, Vector3.UnitY, forward, new(0, 0, 0), BurstSize, BurstOrder);
        AudioManager.Instance!.Play(suoniPallina, 1, .1f);
        if (isPaddle)
        {
            look.Colpita();
            racchettaCheHaColpito!.GameObject.Need<PaddleLook>().Hit();
        }
        Fly(start, landing);
    }

    /// <returns>Where the paddle sends it.</returns>
    private Vector3 Stroke(bool north)
    {
        Racchetta paddle = racchettaCheHaColpito = north ? racchettaNord : racchettaSud;
        if (paddle.CPU) paddle.CPUCaso();
        Racchetta.Parametri shot = paddle.parametri;
        Vector3 landing = (north ? puntoCentraleCampoSud : puntoCentraleCampoNord).Position;
        landing.X = shot.direzione * modificatoreDirezione * (NarrowAim + (1 - NarrowAim) * shot.potenza);
        landing.Z += shot.potenza * modificatorePotenza * paddle.giocatore.ToForward();
        tempoAnimazione = tempoAnimazioneIniziale - Quicker * shot.potenza;
        if (++strokes > EvenStrokes)
        {
            int late = strokes - EvenStrokes;
            tempoAnimazione = MathF.Max(tempoAnimazione - late * QuickerEach, Quickest);
            // Only whoever aims beside the table misses it.
            float crooked = MathF.Min(late * CrookedEach, MostCrooked), widest = MathF.Max(MathF.Abs(landing.X), WidestCrooked);
            landing.X = Math.Clamp(landing.X + World.Random.Between(-crooked, crooked), -widest, widest);
        }
        isServing = false;
        return landing;
    }

    /// <summary>A flight has ended in the air or on the floor.</summary>
    public void PallinaCaduta()
    {
        if (racchettaCheHaColpito is not { } hitter) return;
        Punto(ultimoCollisoreToccato == TipoCollisore.Tavolo ? hitter.giocatore : hitter.giocatore.Invert());
    }

    public void Punto(Player giocatore)
    {
        Sounds.Point.Play();
        Vector3 place = new(Math.Clamp(Transform.Position.X, -PointReach.X, PointReach.X), 0, Math.Clamp(Transform.Position.Z, -PointReach.Y, PointReach.Y));
        VFXManager.Instance.Esplosione(TipoImpatto.Radiale, place, Vector3.UnitY, Vector3.UnitZ, giocatore.ToColor(), PointBurst, OverTable);
        (giocatore == Player.RED ? racchettaNord : racchettaSud).GameObject.Need<PaddleLook>().Serve();
        (giocatore == Player.RED ? racchettaSud : racchettaNord).GameObject.Need<PaddleLook>().Cheer();
        controller.IncreasePlayerScore(giocatore, victoryScreenDelay: 0, difficultyCalculationType: DifficultyCalculationType.Variable);
        long red = controller.scores.Get(Player.RED), blue = controller.scores.Get(Player.BLUE);
        if (Math.Max(red, blue) >= controller.scoreToWin) return;
        if ((red + blue) % 2 == 0) giocatoreCheServe = giocatoreCheServe.Invert();
        VelmaroTween.DelayedCall(controller.GameObject, () => Servizio(giocatoreCheServe), SecondsToServe);
    }

    protected override void Started() => Servizio(controller.isVsComputer ? Player.RED : controller.gameView!.GetNextStartingPlayer());

    protected override void PhysicsStep()
    {
        if (traiettoria is not null && racchettaCheHaColpito is { } hitter) traiettoria.puntoFinale += new Vector3(hitter.parametri.spin * modificatoreSpin, 0, 0);
        velocita = Transform.Position - oldPosizione;
        direzione = velocita.Length() < Still ? Vector3.Zero : Vector3.Normalize(velocita);
        colliderToccato = Tap();
        if (controller.canTap && colliderToccato is { } collider && collider != oldColliderToccato) Collisione(collider.GameObject.Need<Collisore>().tipoCollisore);
        if (isServing && controller.canTap && (waiting += World.Clock.PhysicsStep) > LongestServe) Drop();
        look.Ordina(Transform.Position.Y < 0 ? UnderTable : OverTable);
        oldColliderToccato = colliderToccato;
        oldPosizione = Transform.Position;
    }

    /// <summary>The ball is in play as if the other one had hit it: it can still be returned.</summary>
    private void Drop()
    {
        isServing = false;
        racchettaCheHaColpito = giocatoreCheServe == Player.RED ? racchettaNord : racchettaSud;
        tempoAnimazione = tempoAnimazioneIniziale;
        Vector3 start = Transform.Position;
        Fly(start, start + new Vector3(0, coordinataPavimento, -giocatoreCheServe.ToForward() * coefficienteRimbalzo));
    }

    /// <summary>Paddles reach over the table: what the ball has to meet next goes first.</summary>
    private Collider3D? Tap()
    {
        World.Physics3D.OverlapSphere(Transform.Position, raggioPallina, colliderToccati, layerMaskCollisori);
        bool wantsPaddle = ultimoCollisoreToccato == TipoCollisore.Tavolo;
        Collider3D? found = null;
        foreach (Collider3D collider in colliderToccati)
            if (collider.Get<Collisore>() is { } kind && (found is null || kind.tipoCollisore != TipoCollisore.Tavolo == wantsPaddle)) found = collider;
        return found;
    }

    private void Fly(Vector3 start, Vector3 landing)
    {
        Vector3 handle = Vector3.Lerp(start, landing, HandlePlace) with { Y = altezzaArco };
        traiettoria = new(start, handle, landing with { Y = altezzaArco }, landing);
        tweenPallina?.Cancella();
        tweenPallina = VelmaroTween.Muovi(GameObject, traiettoria, tempoAnimazione).SetCurvaAnimazione(curvaAnimazione).SetRunOnPhysicsStep(true).SetOnComplete(PallinaCaduta);
    }
}
