/*
 * Runs a minigolf match in which two players shoot in turn and each track lasts two turns.
 * CambiaTurno starts a coroutine that swaps the player, places ball and hole, then lets a person
 * aim or has the bot shoot. Lancia sets the ball going, and PhysicsStep, Collisione and
 * PallaInBuca follow it until PallaFerma ends the shot and either names the winner or changes
 * turns again. They share isInGioco, which only Lancia sets and without which they do nothing.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>
/// One shot each on every track. The ball rolls freely until it has bounced so often, then it brakes. From the eighth shot on, whoever leads
/// after both have shot wins.
/// </summary>
public sealed class ControllerMinigolf : ControllerLivello
{
    private const int FirstDecision = 7, MillTrack = 5;
    private const float StrongBrake = 10, DropSeconds = .2f, GlanceSeconds = .2f;
    private const float NearMiss = 1.8f, FarMiss = 2.6f;
    private float brakedTime;
    private bool isGrazing;
    private RandomizerNonRipete randomizzatorePiste = null!;

    public Giocatore turno { get; private set; }
    public Giocatore turnoIniziale { get; private set; }
    public int rimbalzi { get; private set; }
    public int pistaCorrente { get; private set; }
    /// <summary>
    /// Counts the shots of both players from 0. It starts at -1 because the first turn goes through
    /// ChangeTurnCo as well; even turns belong to turnoIniziale.
    /// </summary>
    public int numeroTurno { get; private set; } = -1;

    /// <summary>Units a second for each unit of the pull.</summary>
    public required float modificatorePotenza { get; init; }
    public float potenzaMassima { get; init; } = 5;
    public required float potenzaMassimaCPUEasy { get; init; }
    public required float potenzaMassimaCPUMedium { get; init; }
    public required float potenzaMassimaCPUHard { get; init; }
    public float potenzaMinima { get; init; } = 1;
    public required int rimbalziPrimaDiFermarsi { get; init; }

    /// <summary>Seconds of braking.</summary>
    public required float tempoFrenata { get; init; }

    public required Slingshot slingshot { get; init; }
    public required Stillness stillness { get; init; }
    public required MinigolfBall pallina { get; init; }
    public required Camera telecamera { get; init; }
    public required Eyes buca { get; init; }
    public required Transform posizioneGiocatoreBlu { get; init; }
    public required Transform posizioneGiocatoreRosso { get; init; }
    public required PistaMinigolf[] listaPiste { get; init; }
    public required VentoMinigolf wind { get; init; }

    public bool isCambiandoTurno { get; private set; }
    public bool isFrenando { get; private set; }

    /// <summary>The ball was shot and has not stopped yet.</summary>
    public bool isInGioco { get; private set; }

    /// <summary>A person may aim now.</summary>
    public bool CanShoot => canTap && !vinto && !isCambiandoTurno && !isInGioco && !TurnoCPU;

    private bool TurnoCPU => IsBots(turno);
    private Body2D Ball => pallina.myRigidbody;
    private PistaMinigolf Course => listaPiste[pistaCorrente];

    protected override void Started()
    {
        base.Started();
        controller.PlaceExitInBottomCenter();
        turnoIniziale = controller.GetNextStartingPlayer();
        // The other player, because CambiaTurno swaps once more before the first shot.
        turno = turnoIniziale.Inverso();
        randomizzatorePiste = new(0, listaPiste.Length);
        // The match begins on track 0, so it counts as drawn already.
        randomizzatorePiste.SetNumeroComeGiaEstratto(0);
        telecamera.Background = turnoIniziale.ToPlayer().GetBackgroundColor();
        CambiaTurno();
    }

    protected override void PhysicsStep()
    {
        if (!isInGioco) return;
        WatchNearMiss();
        if (isFrenando)
        {
            brakedTime += World.Clock.PhysicsStep;
            // The drag grows evenly from 0 to StrongBrake: with 2 seconds of braking it is 5 after
            // the first. When the time is up the ball is stopped, whatever speed it has left.
            Ball.Drag = StrongBrake * MathF.Min(brakedTime / tempoFrenata, 1);
            if (brakedTime >= tempoFrenata) PallaFerma();
        }
        // It may lie still before it has bounced often enough.
        else if (stillness.IsStill) PallaFerma();
    }

    public void CambiaTurno()
    {
        // A second change during the first would swap the player back and skip a turn.
        if (!isCambiandoTurno) Run(ChangeTurnCo());
    }

    /// <summary>Shoots the ball away from a point, as if it had been pulled there.</summary>
    public void Lancia(Vector2 release)
    {
        Vector2 pull = Ball.Position - release;
        float length = pull.Length(), longest = PrendiPotenzaMassima();
        if (length == 0) return;
        // Keeps the direction and brings the length between the limits: with a person's default
        // limits, 1 and 5, a pull of .3 becomes 1 and one of 8 becomes 5.
        pull *= Math.Clamp(length, potenzaMinima, longest) / length;
        isInGioco = true;
        stillness.Restart();
        // Not earlier: the wind would take the ball along while somebody aims.
        Ball.Kind = BodyKind.Dynamic;
        Ball.Velocity = pull * modificatorePotenza;
        MinigolfSounds.Putt.Play(1, .05f, .4f + .6f * pull.Length() / potenzaMassima);
    }

    /// <summary>The ball bounced.</summary>
    public void Collisione()
    {
        // With a limit of 3, the first two bounces return here and the third starts the brake.
        // Later ones must not, or brakedTime would begin at 0 again.
        if (!isInGioco || ++rimbalzi < rimbalziPrimaDiFermarsi || isFrenando) return;
        (isFrenando, brakedTime) = (true, 0);
    }

    public void PallaInBuca()
    {
        // The flag falls just below, so a second call for the same ball scores nothing and
        // PhysicsStep cannot end the turn while the ball drops.
        if (!isInGioco) return;
        // Nobody takes it out again: input opens with the next turn.
        canTap = isInGioco = isFrenando = false;
        BloccaPalla();
        Sounds.Plop.Play();
        // For a moment the two look at each other.
        buca.Feel(Mood.Shocked, GlanceSeconds + DropSeconds);
        VelmaroTween.Muovi(pallina.GameObject, buca.Transform.Position, DropSeconds).SetDelay(GlanceSeconds);
        VelmaroTween.Scala(pallina.GameObject, 0, DropSeconds).SetDelay(GlanceSeconds);
        VelmaroTween.DelayedCall(GameObject, Score, GlanceSeconds + DropSeconds);
    }

    public bool ControllaVittoria() => numeroTurno >= FirstDecision && Math.Abs(GetDifferenzaPunteggi()) >= punteggioPerVincere;

    /// <summary>The hole is amused when a ball just misses it.</summary>
    private void WatchNearMiss()
    {
        float distance = Vector2.Distance(Ball.Position, buca.Transform.Position2);
        if (isGrazing && distance > FarMiss)
        {
            buca.Feel(Mood.Joy, 1);
            Sounds.Squeak.Play();
        }
        // Two limits, so that a ball wavering around one of them does not set off the laugh again
        // and again: at 2.2 it still grazes if it was within 1.8 before, but not if it comes from
        // outside.
        isGrazing = distance < (isGrazing ? FarMiss : NearMiss);
    }

    private void Score()
    {
        Moment.Point(buca.Transform.Position2, turno, Sounds.Coin);
        // No victory from here: the other player may still have a shot on this track, so
        // PallaFerma decides.
        AumentaPunteggioGiocatore(turno, chiamaCallbackVittoriaAutomatica: false);
        PallaFerma();
    }

    private void PallaFerma()
    {
        (isInGioco, isFrenando) = (false, false);
        BloccaPalla();
        // Braking leaves drag behind that would slow the next shot.
        Ball.Drag = 0;
        // After an odd turn both have shot equally often, so a match can end after turn 7, 9, 11
        // and so on.
        if (numeroTurno % 2 == 1 && ControllaVittoria()) Vittoria(GetGiocatoreConPunteggioMaggiore(), 0);
        else CambiaTurno();
    }

    private void BloccaPalla() => (Ball.Velocity, Ball.Kind) = (Vector2.Zero, BodyKind.Kinematic);

    private float PrendiPotenzaMassima() => !TurnoCPU ? potenzaMassima : impostazioneDifficolta switch
    {
        Difficolta.Easy => potenzaMassimaCPUEasy,
        Difficolta.Medium => potenzaMassimaCPUMedium,
        Difficolta.Hard => potenzaMassimaCPUHard,
        _ => potenzaMassima,
    };

    private IEnumerator ChangeTurnCo()
    {
        isCambiandoTurno = true;
        turno = turno.Inverso();
        (rimbalzi, numeroTurno, isGrazing) = (0, numeroTurno + 1, false);
        wind.Change();
        // Turns 2, 4, 6 and so on bring a new track, since both have played the last one.
        if (numeroTurno % 2 == 0 && numeroTurno >= 2) CambiaPista();
        ShowTurn();
        yield return Wait.Seconds(.5f);
        // Ball and hole have shrunk to nothing by now, in .25 of the .5 seconds, so nobody sees
        // them jump.
        PosizionaBucaPalla();
        yield return Wait.Seconds(.2f);
        Course.StartMill();
        isCambiandoTurno = false;
        if (!TurnoCPU)
        {
            if (numeroTurno > 0) canTap = true;
            yield break;
        }
        if (numeroTurno == 0)
        {
            while (!inizializzato) yield return null;
            Course.StartMill();
        }
        // These waits are fixed and follow StartMill, so the bot shoots about 1 second after it,
        // or 1.2 on MillTrack.
        yield return Wait.Seconds(1);
        if (pistaCorrente == MillTrack) yield return Wait.Seconds(.2f);
        ShootAsCpu();
    }

    /// <summary>The view takes the colour of whoever plays, and ball and hole go, to change places.</summary>
    private void ShowTurn()
    {
        controller.Turno(turno);
        slingshot.Color = turno.ToColor();
        VelmaroTween.Colore(telecamera.GameObject, telecamera.Background!.Value, turno.ToPlayer().GetBackgroundColor(), .35f)
            .SetOnUpdate((Color color) => telecamera.Background = color);
        VelmaroTween.Scala(buca.Transform.Parent!.GameObject, 0, .25f);
        VelmaroTween.Scala(pallina.GameObject, 0, .25f);
    }

    /// <summary>The weaker the bot, the further off the perfect place it lets go.</summary>
    private void ShootAsCpu()
    {
        (float sin, float cos) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
        // The root spreads the errors evenly over a disc instead of crowding its middle: a draw of
        // .25 lands at half the radius. That radius is 2 at a difficoltaCalcolata of 0, .5 at .75
        // and 0 at 1.
        Vector2 error = new Vector2(cos, sin) * (MathF.Sqrt(World.Random.NextSingle()) * 2 * (1 - difficoltaCalcolata));
        Lancia(Course.posizioneLancioCpuPerfetto.Position2 + error);
    }

    private void PosizionaBucaPalla()
    {
        (Transform own, Transform other) = turno == Giocatore.ROSSO ? (posizioneGiocatoreRosso, posizioneGiocatoreBlu) : (posizioneGiocatoreBlu, posizioneGiocatoreRosso);
        GameObject hole = buca.Transform.Parent!.GameObject;
        (Ball.Velocity, Ball.Position) = (Vector2.Zero, own.Position2);
        hole.Transform.Position = other.Position;
        pallina.Dress(turno);
        foreach (GameObject thing in (ReadOnlySpan<GameObject>)[pallina.GameObject, hole]) VelmaroTween.Scala(thing, 1, .2f).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    private void CambiaPista()
    {
        // Course follows pistaCorrente, so the old track has to leave before the number changes
        // and the new one enters after it.
        Course.Esci();
        pistaCorrente = randomizzatorePiste.Estrai();
        Course.Entra();
        wind.MettiRotazioneCaso();
        // Tracks change on the turns of turnoIniziale, so this runs at every change if blue began
        // the match, and otherwise at none.
        if (turno == Giocatore.BLU) wind.Change();
        if (Course.hasWind) wind.AccendiVento();
        else wind.SpegniVento();
    }
}
