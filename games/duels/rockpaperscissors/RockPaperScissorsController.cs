using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.RockPaperScissors;

/// <summary>
/// Both fists swing four times. Until the last swing ends each side may change its mind as often as it likes, with the buttons in full view of the
/// other; then the hands show what they chose.
/// </summary>
public sealed class RockPaperScissorsController : ControllerLivello
{
    private const int Swings = 4;

    /// <summary>A nap of so many rounds ends the match.</summary>
    private const int MostSleepyRounds = 8;
    private RPSHand[] hands = [];

    public required RPSHand redHand { get; init; }
    public required RPSHand blueHand { get; init; }

    /// <summary>Counts 3, 2, 1 between the hands.</summary>
    public required TextRenderer countdownText { get; init; }

    /// <summary>One for each swing.</summary>
    public required IReadOnlyList<Sound> swingClips { get; init; }

    /// <summary>Seconds until the first swing, of a swing, and between two of them.</summary>
    public required float initialDelay { get; init; }
    public required float swingTime { get; init; }
    public required float timeBetweenSwings { get; init; }

    /// <summary>Height of the fist over the time of a swing, and degrees by which it turns at height 1.</summary>
    public required Curve swingCurve { get; init; }
    public required float swingAngle { get; init; }
    public required float swingHeight { get; init; }

    /// <summary>Seconds in which all can see what is about to happen.</summary>
    public required float timeAfterShine { get; init; }
    public required float hitTime { get; init; }
    public required float yOffsetAtHit { get; init; }
    public required float timeAfterHit { get; init; }
    public required float delayBetweenRounds { get; init; }

    /// <summary>How far the winner draws back, and the loser flinches.</summary>
    public required float gatherDistance { get; init; }
    public required float flinchDistance { get; init; }

    /// <summary>For two of the same.</summary>
    public required Shout shout { get; init; }

    /// <summary>The buttons listen.</summary>
    public bool choosingAllowed { get; private set; }

    public RPSHand HandOf(Giocatore side) => side == Giocatore.ROSSO ? redHand : blueHand;

    /// <summary>The last press counts.</summary>
    public void Choose(Giocatore side, RPSType figure)
    {
        if (!choosingAllowed) return;
        HandOf(side).Choose(figure);
        RockPaperScissorsSounds.Button(figure).Play();
    }

    protected override void Started()
    {
        base.Started();
        hands = [redHand, blueHand];
        countdownText.Text = "";
        LockChoices();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        foreach (RPSHand hand in hands)
        {
            hand.arm.Order = RockPaperScissorsTemplate.HandOrder;
            hand.Reset();
        }
        VelmaroTween.DelayedCall(GameObject, () => Run(GameRoutine()), initialDelay);
    }

    private IEnumerator GameRoutine()
    {
        choosingAllowed = true;
        foreach (RPSHand hand in hands) hand.AllowChoosing();
        for (int swing = 0; swing < Swings; swing++)
        {
            yield return Swing();
            swingClips[swing].Play();
            bool isLast = swing == Swings - 1;
            countdownText.Text = isLast ? "" : $"{Swings - 1 - swing}";
            if (isLast) continue;
            VelmaroTween.Punch(countdownText.GameObject, 1.25f, 1, timeBetweenSwings + .1f);
            yield return Wait.Seconds(timeBetweenSwings);
        }
        LockChoices();
        yield return null;
        if (CPU) blueHand.ChooseBlindly(RPSRules.Answer(redHand.choice, GuessesRight(), World.Random));
        yield return Reveal(RPSRules.Fight(redHand.choice, blueHand.choice));
        if (!vinto) Inizializza();
    }

    private IEnumerator Swing()
    {
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / swingTime)
        {
            Lift(swingCurve.At(t));
            yield return null;
        }
        Lift(0);
        redHand.arm.Squash();
        blueHand.arm.Squash();

        void Lift(float height)
        {
            foreach (RPSHand hand in hands)
            {
                hand.Turn(height * swingAngle);
                hand.arm.Height = MathF.Max(height, 0) * swingHeight;
            }
        }
    }

    private IEnumerator Reveal(RPSResult result)
    {
        foreach (RPSHand hand in hands)
        {
            hand.ShowFigure();
            hand.arm.Squash(-1);
            if (hand.choice == RPSType.NONE) Run(hand.NoPressAnimation());
        }
        if (Array.Exists(hands, static hand => hand.choice != RPSType.NONE)) Ties = 0;
        else if (TieEndsMatch(most: MostSleepyRounds)) yield break;
        if (result == RPSResult.DRAW)
        {
            shout.Say(RockPaperScissorsGame.Gioco.TextOf("again"), delayBetweenRounds);
            Sounds.PointLost.Play();
            yield return Wait.Seconds(delayBetweenRounds + timeAfterShine);
            yield break;
        }
        Giocatore winner = result == RPSResult.RED ? Giocatore.ROSSO : Giocatore.BLU;
        (RPSHand better, RPSHand worse) = (HandOf(winner), HandOf(winner.Inverso()));
        better.shine.Play();
        better.Gather(gatherDistance, timeAfterShine);
        if (worse.choice != RPSType.NONE) worse.Flinch(flinchDistance, timeAfterShine);
        yield return Wait.Seconds(timeAfterShine);
        better.arm.Order = RockPaperScissorsTemplate.WinnerOrder;
        yield return better.Strike(yOffsetAtHit, hitTime);
        Moment.Round(worse.arm.Place, winner, RockPaperScissorsSounds.Victory(better.choice));
        worse.Suffer();
        yield return Wait.Seconds(timeAfterHit);
        better.arm.Wave(delayBetweenRounds);
        yield return Wait.Seconds(delayBetweenRounds);
        AumentaPunteggioGiocatore(winner, tempoAttesaVittoria: 0);
    }

    private void LockChoices()
    {
        choosingAllowed = false;
        foreach (RPSHand hand in hands) hand.LockChoice();
    }

    /// <summary>The interval is the bot's luck: so much of all chance lies in it.</summary>
    private bool GuessesRight()
    {
        Vector2 interval = PrendiIntervalloDifficolta();
        float luck = World.Random.NextSingle();
        return luck >= interval.X && luck <= interval.Y;
    }
}
