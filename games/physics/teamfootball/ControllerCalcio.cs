using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

/// <summary>A minute of football between two flocks. After a draw the next goal decides, on a field that empties until it falls.</summary>
public sealed class ControllerCalcio : ControllerLivello
{
    // The last seconds are counted where everybody looks.
    private const int SecondsInTheMiddle = 9;
    private const float SecondsToCheer = 1, SecondsToReturn = 1, WhistleVolume = .2f, WhistlePause = .22f, ShoutHeight = 8;

    /// <summary>After a draw, until the next member of each flock goes home. Then the egg rolls, so many units a second.</summary>
    private const float SecondsToLeave = 10, RollSpeed = 10;
    private float timerAggiornamento;
    private int timerMatch;

    // Teams and ball ask for it when they start.
    public ControllerCalcio() => StartOrder = -1;

    public required PalloneCalcio ball { get; init; }
    public Transform palla => ball.Transform;
    public required MatchClock scrittaSecondi { get; init; }

    /// <summary>Red's, then blue's.</summary>
    public required IReadOnlyList<SquadraCalcio> squadre { get; init; }
    public required Shout shout { get; init; }
    public required Heap heap { get; init; }
    public Sound suonoFischio { get; init; } = Sounds.Whistle;
    public Sound suonoOvazione { get; init; } = Sounds.Cheer;

    /// <summary>Seconds of regular time.</summary>
    public required int tempoMatch { get; init; }

    /// <summary>A goal is being celebrated.</summary>
    public bool isScoringGoal { get; private set; }

    /// <summary>Regular time runs.</summary>
    public bool matchInCorso { get; private set; }

    /// <summary>The result is out.</summary>
    public bool finished { get; private set; }

    /// <summary>Who touched the ball last.</summary>
    public GiocatoreCalcio? last { get; set; }

    public void Goal(Giocatore giocatore)
    {
        if (isScoringGoal || finished) return;
        isScoringGoal = true;
        Run(GoalCo(giocatore));
    }

    public void FermaPalla()
    {
        ball.myRigid.Kind = BodyKind.Kinematic;
        (ball.myRigid.Velocity, ball.myRigid.AngularVelocity) = (Vector2.Zero, 0);
    }

    public void AttivaPalla()
    {
        ball.myRigid.Position = Vector2.Zero;
        ball.myRigid.Kind = BodyKind.Dynamic;
        ball.look.Mend();
    }

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
        timerMatch = tempoMatch;
        scrittaSecondi.Show(timerMatch);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        (matchInCorso, finished) = (true, false);
        suonoFischio.Play(volume: WhistleVolume);
    }

    protected override void Frame()
    {
        if (!matchInCorso) return;
        timerAggiornamento += World.Clock.DeltaTime;
        if (timerAggiornamento < 1) return;
        timerAggiornamento = 0;
        timerMatch--;
        if (timerMatch == SecondsInTheMiddle) scrittaSecondi.MoveToMiddle();
        scrittaSecondi.Show(Math.Max(timerMatch, 0));
        if (timerMatch > 0) return;
        matchInCorso = false;
        if (punteggioRosso != punteggioBlu)
        {
            Vittoria();
            return;
        }
        scrittaSecondi.ShowGoldenGoal();
        Run(EmptyFieldCo());
    }

    /// <summary>A flock before its nest could keep it shut for ever: keepers go first, the others follow, and at last the egg rolls into the nearer nest.</summary>
    private IEnumerator EmptyFieldCo()
    {
        for (int next = 0; next < squadre[0].giocatoriSquadra.Length; next++)
        {
            yield return Wait.Seconds(SecondsToLeave);
            if (isScoringGoal) yield break;
            suonoFischio.Play(volume: WhistleVolume);
            foreach (SquadraCalcio squadra in squadre) squadra.giocatoriSquadra[next].Leave();
        }
        float place = ball.myRigid.Position.Y;
        if (place == 0) place = World.Random.Next(2) - .5f;
        var nest = new Vector2(0, MathF.CopySign(TeamFootballPitch.HalfHeight + TeamFootballPitch.GoalDepth, place));
        while (!isScoringGoal)
        {
            ball.myRigid.Velocity = Vector2.Normalize(nest - ball.myRigid.Position) * RollSpeed;
            yield return null;
        }
    }

    private IEnumerator GoalCo(Giocatore giocatore)
    {
        FermaPalla();
        canTap = false;
        suonoOvazione.Play();
        Moment.Round(palla.Position2, giocatore, suonoFischio);
        ball.look.Hatch(giocatore);
        // Over the other half: here somebody hatches.
        shout.Transform.Position2 = new(0, -MathF.Sign(palla.Position.Y) * ShoutHeight);
        shout.Say(TeamFootballGame.Gioco.TextOf("goal"));
        heap.Build(squadre[(int)giocatore], squadre[(int)giocatore.Inverso()], last);
        yield return Wait.Seconds(SecondsToCheer);
        // The clock may have ended the match meanwhile: this goal came too late.
        if (finished) yield break;
        AumentaPunteggioGiocatore(giocatore, chiamaCallbackVittoriaAutomatica: false, tempoAttesaVittoria: 0);
        if (!matchInCorso && punteggioRosso != punteggioBlu)
        {
            Vittoria();
            yield break;
        }
        AttivaPalla();
        foreach (SquadraCalcio squadra in squadre) squadra.ResettaGiocatori();
        yield return Wait.Seconds(SecondsToReturn);
        if (finished) yield break;
        canTap = true;
        suonoFischio.Play(volume: WhistleVolume);
        isScoringGoal = false;
    }

    /// <summary>Three whistles, once.</summary>
    private void Vittoria()
    {
        if (finished) return;
        finished = true;
        for (int i = 0; i < 3; i++) VelmaroTween.DelayedCall(GameObject, () => suonoFischio.Play(), i * WhistlePause);
        FermaPalla();
        Giocatore winner = GetGiocatoreConPunteggioMaggiore();
        heap.Cheer(squadre[(int)winner], squadre[(int)winner.Inverso()]);
        Vittoria(winner);
    }
}
