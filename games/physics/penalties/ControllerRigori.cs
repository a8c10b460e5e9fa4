/*
 * Runs the match shot by shot. A shot enters through Tira, from a person by way of ShootPerson or
 * from the bot, and ends in PallaFerma, either at its mark or after BallTouched has turned it into
 * a bounce. PallaFerma judges it, and unless the match is decided CambiaTurno swaps the roles and
 * TurnoCambiato opens the next turn. canTap, pallaLanciata, isLaunching and isBouncing say what is
 * allowed meanwhile, so their order of change matters.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

/// <summary>Both shoot and keep goal in turns. Shooter and keeper choose a side at the same time, and somebody is always wrong.</summary>
public sealed partial class ControllerRigori : ControllerLivello
{
    private const float CrowdSeconds = 2, CrowdVolume = .7f, GoalReach = .5f, NextShot = 1;
    /// <summary>
    /// Seconds after the change of turn: the view turns until .5, the ball rolls from .5 to 1.5,
    /// the keeper walks from 1 to 1.5. ChangeSeconds must outlast them all, or play opens while
    /// things still move.
    /// </summary>
    private const float TurnView = .5f, BallDelay = .5f, BallSeconds = 1, KeeperDelay = 1, KeeperSeconds = .5f, ChangeSeconds = 2;
    private const float ShortestSwipe = .5f, WideSwipe = .8f, SideSwipe = .2f, WaveSeconds = 1.4f, ShoutSeconds = .8f, KickSeconds = .12f;
    private const int KickChannel = 4, DiveChannel = 5, CrowdChannel = 2;

    /// <summary>Who shoots; the other keeps goal.</summary>
    public Giocatore turno { get; private set; } = Giocatore.ROSSO;
    public required Camera telecamera { get; init; }
    public required GameObject palla { get; init; }
    public required PallaCalcio scriptPalla { get; init; }
    public required Transform posizionePallaIniziale { get; init; }

    // The five shots. Those "fuori" pass beside the goal.
    public required Transform traiettoriaTiroSinistra { get; init; }
    public required Transform traiettoriaTiroSinistraFuori { get; init; }
    public required Transform traiettoriaTiroCentro { get; init; }
    public required Transform traiettoriaTiroDestra { get; init; }
    public required Transform traiettoriaTiroDestraFuori { get; init; }

    /// <summary>How much larger the ball is seen on its way.</summary>
    public required Curve curvaIngrandimentoPalla { get; init; }

    /// <summary>Seconds of a shot.</summary>
    public required float velocitaTiro { get; init; }
    public required Curve curvaAnimazionePalla { get; init; }
    public required AudioSource MyAudioSource { get; init; }
    public required GameObject goal { get; init; }
    public required Boot boot { get; init; }
    public required Shout shout { get; init; }

    /// <summary>The buttons of shooter and keeper.</summary>
    public required PenaltyButtons buttons { get; init; }

    /// <summary>
    /// True only in free flight, from Tira until a touch or the end of the path. pallaLanciata
    /// lasts longer, until the turn changes.
    /// </summary>
    public bool isLaunching { get; private set; }
    public bool isBouncing { get; private set; }

    /// <summary>A shot is under way.</summary>
    public bool pallaLanciata { get; set; }
    /// <summary>
    /// Growth over normal size: 0 is a scale of 1, and .5 a scale of 1.5. The ball's shadow drops
    /// by it too.
    /// </summary>
    public float percentualeIngrandimento { get; private set; }

    /// <summary>A person may shoot now.</summary>
    public bool CanShoot => canTap && !vinto && !pallaLanciata && !IsBots(turno);

    /// <summary>The half in which a swipe began tells whose it is, as the view lies now: a thumb may have come down before that turned.</summary>
    public void OnSwipe(Tocco tocco)
    {
        // One that only rested there trembles.
        if (WayOf(tocco).Length() < ShortestSwipe) return;
        // Below the middle of the world is the shooter's half, from 0 upwards the keeper's.
        if (PlaceOf(tocco.posizioneInizialePixel).Y < 0) OnSwipeTiratore(tocco);
        else OnSwipePortiere(tocco);
    }

    public void OnSwipeTiratore(Tocco tocco)
    {
        if (!CanShoot) return;
        // Only the direction counts, not the length: a way of (1, 1) gives .71 and goes right, (2,
        // 1) gives .89 and goes wide, (.1, 1) gives .1 and goes to the middle.
        float x = Vector2.Normalize(WayOf(tocco)).X;
        // The wide limits come first, as .9 would pass SideSwipe as well.
        ShootPerson(x switch
        {
            >= WideSwipe => traiettoriaTiroDestraFuori,
            <= -WideSwipe => traiettoriaTiroSinistraFuori,
            >= SideSwipe => traiettoriaTiroDestra,
            <= -SideSwipe => traiettoriaTiroSinistra,
            _ => traiettoriaTiroCentro,
        });
    }

    /// <summary>A shot by a button: -1 to the left, 0 to the middle, 1 to the right.</summary>
    public void Kick(int side)
    {
        if (CanShoot) ShootPerson(side switch { < 0 => traiettoriaTiroSinistra, > 0 => traiettoriaTiroDestra, _ => traiettoriaTiroCentro });
    }

    /// <summary>The ball met the keeper or a post.</summary>
    public void BallTouched(Vector2 point, Collider2D other)
    {
        // Contacts count only in flight, so a second touch during the bounce does not start
        // another one.
        if (!isLaunching) return;
        (isLaunching, isBouncing) = (false, true);
        bool isSaved = other.GameObject == portiere.GameObject;
        // Stops the flight, whose end would otherwise call PallaFerma too. It must precede the new
        // tweens on the ball, or it would cancel those.
        VelmaroTween.Cancella(palla);
        VelmaroTween.MuoviY(palla, palla.Transform.Position.Y - scriptPalla.potenzaRimbalzo, scriptPalla.velocitaRimbalzo)
            .SetCurvaAnimazione(scriptPalla.curvaAnimazioneRimbalzo).SetOnComplete(PallaFerma);
        VelmaroTween.Scala(palla, 1, scriptPalla.velocitaRimbalzo).SetCurvaAnimazione(scriptPalla.curvaAnimazioneRimbalzo);
        // Frame stands still once isLaunching is false, so the growth has to be brought back to 0
        // here for the shadow to follow.
        VelmaroTween.Valore(GameObject, percentualeIngrandimento, 0, scriptPalla.velocitaRimbalzo).SetOnUpdate((float growth) => percentualeIngrandimento = growth);
        if (isSaved) Saved(point);
        else PenaltiesSounds.Post.Play();
    }

    protected override void Started()
    {
        base.Started();
        controller.PlaceExitInBottomCenter();
        VelmaroTween.Audio(MyAudioSource, CrowdVolume, CrowdSeconds);
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        canTap = false;
        portiere.Dress(turno.Inverso());
        boot.Dress(turno);
        scriptPalla.Await();
        buttons.Show(turno, CPU);
        controller.Turno(turno);
    }

    protected override void Frame()
    {
        // Outside the flight, tweens own the ball's scale, and writing it here would fight them.
        if (!isLaunching) return;
        // The part of the climb from the spot to the middle mark: from -7.6 to 8.6, a ball at .5
        // has done 8.1 of 16.2, so .5. The two heights must differ. The clamp keeps a ball above
        // the mark at the end of the curve.
        float start = posizionePallaIniziale.Position.Y, part = (palla.Transform.Position.Y - start) / (traiettoriaTiroCentro.Position.Y - start);
        percentualeIngrandimento = curvaIngrandimentoPalla.At(Math.Clamp(part, 0, 1));
        palla.Transform.LocalScale = new(1 + percentualeIngrandimento);
    }

    /// <summary>
    /// Both ends go through the camera as it lies now, so a turn of the view during the swipe does
    /// not bend its way.
    /// </summary>
    private Vector2 WayOf(Tocco swipe) => PlaceOf(swipe.posizionePixel) - PlaceOf(swipe.posizioneInizialePixel);
    private Vector2 PlaceOf(Vector3 pixel) => telecamera.ToWorld(pixel.AsVector2()).AsVector2();

    /// <summary>
    /// For people only: the bot keeper is asked here, after the launch. The bot's own shots go
    /// straight to Tira, so a person has to save them.
    /// </summary>
    private void ShootPerson(Transform target)
    {
        Tira(target);
        if (CPU) ThinkKeeper(target);
    }

    /// <summary>
    /// Checks nothing itself; callers see to it that a shot is allowed. Lanciata sets
    /// pallaLanciata, which closes CanShoot for the rest of the turn.
    /// </summary>
    private void Tira(Transform target)
    {
        buttons.Hide(shooters: true);
        boot.Kick(KickSeconds);
        isLaunching = true;
        scriptPalla.Lanciata();
        Vector3 from = posizionePallaIniziale.Position, to = target.Position;
        VelmaroTween.Muovi(palla, new CurvaBezier(from, from, to - new Vector3(0, 15, 0), to), velocitaTiro).SetCurvaAnimazione(curvaAnimazionePalla)
            .SetRunOnPhysicsStep(true).SetOnComplete(PallaFerma);
        // Adds half a turn to whatever angle the ball has; TurnoCambiato sets it back to 0.
        VelmaroTween.RuotaZ(palla, 180, velocitaTiro).SetAdditivo(true);
        PenaltiesSounds.Kicks.Play(1, .05f, 1, KickChannel);
    }

    /// <summary>
    /// Reached from the end of the flight or of the bounce, once per shot. Clearing canTap shuts
    /// out late dives.
    /// </summary>
    private void PallaFerma()
    {
        scriptPalla.trailRenderer.IsEmitting = isLaunching = false;
        // Kept before the flag is cleared, because the verdict below needs it.
        bool bounced = isBouncing;
        isBouncing = canTap = false;
        StopKeeper();
        buttons.Hide(shooters: false);
        Vector2 place = palla.Transform.Position2;
        // A goal is a ball that touched nothing and stopped within GoalReach of one of the three
        // inner marks. After a bounce neither Punto nor Missed runs, as BallTouched has already
        // answered it.
        bool isGoal = !bounced && new[] { traiettoriaTiroCentro, traiettoriaTiroSinistra, traiettoriaTiroDestra }.Any(t => Vector2.Distance(t.Position2, place) < GoalReach);
        if (isGoal)
        {
            // A decided match gets no further turn, and pallaLanciata stays true.
            if (Punto(turno)) return;
        }
        else if (!bounced) Missed();
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            pallaLanciata = false;
            CambiaTurno();
        }, NextShot);
    }

    /// <summary>A goal. True if it decides the match.</summary>
    private bool Punto(Giocatore side)
    {
        Moment.Round(palla.Transform.Position2, side, PenaltiesSounds.Net);
        Sounds.Cheer.Play(channel: CrowdChannel);
        VelmaroTween.Punch(goal, new Vector3(1.04f, 1.08f, 1));
        portiere.Figure.Feel(Mood.Sad, WaveSeconds);
        return AumentaPunteggioGiocatore(side, tempoAttesaVittoria: .6f, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Casuale);
    }

    private void Missed()
    {
        Sounds.Whistle.Play();
        Sounds.Groan.Play(channel: CrowdChannel);
        portiere.Figure.Feel(Mood.Joy, WaveSeconds);
    }

    /// <summary>
    /// Input stays closed until TurnoCambiato. The ball waits for the view to turn, and its scale
    /// tween begins only with its roll, so that it keeps its size until then.
    /// </summary>
    private void CambiaTurno()
    {
        canTap = false;
        turno = turno.Inverso();
        controller.Turno(turno);
        VelmaroTween.RuotaZ(telecamera.GameObject, turno.ToReadingAngle(), TurnView);
        boot.Dress(turno);
        portiere.Dress(turno.Inverso());
        VelmaroTween.Muovi(palla, posizionePallaIniziale.Position, BallSeconds).SetDelay(BallDelay).SetCurvaAnimazione(CurvaAnimazione.Smooth())
            .SetOnStart(() => VelmaroTween.Scala(palla, 1, BallSeconds));
        // Waits as long as the ball does, so the shadow does not jump back ahead of it.
        VelmaroTween.DelayedCall(GameObject, () => percentualeIngrandimento = 0, BallDelay);
        VelmaroTween.Muovi(portiere.GameObject, posizionePortiereCentro.Position, KeeperSeconds).SetDelay(KeeperDelay).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        posizionePortiere = PosizionePortiere.Centro;
        VelmaroTween.DelayedCall(GameObject, TurnoCambiato, ChangeSeconds);
    }

    /// <summary>
    /// Opens the turn once everything is in place. The difficulty is worked out before
    /// ThinkShooter, whose roll depends on it.
    /// </summary>
    private void TurnoCambiato()
    {
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        palla.Transform.LocalAngle = 0;
        scriptPalla.Await();
        buttons.Show(turno, CPU);
        canTap = true;
        if (IsBots(turno)) ThinkShooter();
    }
}
