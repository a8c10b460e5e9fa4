using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

/// <summary>
/// Both see the same sum. The first press decides it: a right answer is a point, a wrong one is the rival's. Then comes the next sum.
/// </summary>
public sealed class MathController : ControllerLivello
{
    /// <summary>The slower the less the bot is needed: half a second at most.</summary>
    private const float Mercy = .5f;

    // Pressed in this frame. Nobody's keys are read first.
    private readonly List<AnswerSlate> pressed = [];

    public required IReadOnlyList<AnswerHalf> halves { get; init; }

    /// <summary>Shown while the bot plays.</summary>
    public required GameObject botPanel { get; init; }

    /// <summary>Each level's numbers and the bot's head for them. Two people play with those of the middle one.</summary>
    public required IReadOnlyDictionary<Difficolta, (MathRanges Ranges, BotHead Bot)> levels { get; init; }
    public required float divisionChance { get; init; }
    public required float answerRangePercentage { get; init; }

    /// <summary>Seconds in which a result can be seen, and then without a question.</summary>
    public required float delayBeforeAnimationStart { get; init; }
    public required float nextAnswerTime { get; init; }

    /// <summary>Seconds between question and answers, between two answers, and until they can be pressed.</summary>
    public required float delay { get; init; }
    public required float delayBetweenAnswers { get; init; }
    public required float answersAnimationDuration { get; init; }
    public required float winScreenCallbackTime { get; init; }

    public MathGameLogic mathGameLogic { get; private set; } = null!;

    /// <summary>The answers are in place, and nobody has pressed one.</summary>
    public bool canAnswer { get; private set; }

    /// <summary>Somebody chooses an answer. Of two in one frame, either may count, but only one.</summary>
    public void SelectAnswer(AnswerSlate slate)
    {
        if (canAnswer) pressed.Add(slate);
    }

    protected override void Started()
    {
        base.Started();
        botPanel.SetActive(CPU);
        foreach (AnswerHalf half in halves) half.Hide();
        mathGameLogic = new(Level.Ranges, divisionChance, answerRangePercentage / 100, World.Random);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Run(AskNext());
    }

    protected override void LateFrame()
    {
        if (pressed.Count == 0) return;
        Decide(pressed[World.Random.Next(pressed.Count)]);
        pressed.Clear();
    }

    private (MathRanges Ranges, BotHead Bot) Level =>
        CPU && levels.TryGetValue(impostazioneDifficolta, out (MathRanges Ranges, BotHead Bot) level) ? level : levels[Difficolta.Medium];

    private IEnumerator AskNext()
    {
        mathGameLogic.DefineNextOperation();
        foreach (AnswerHalf half in halves) half.Ask(mathGameLogic, delay, delayBetweenAnswers);
        Sounds.CardFlip.Play();
        yield return Wait.Seconds(delay + 2 * delayBetweenAnswers + answersAnimationDuration);
        canAnswer = true;
        if (CPU) Run(BotActionThisRound());
    }

    /// <summary>The bot answers this question, unless somebody was faster.</summary>
    private IEnumerator BotActionThisRound()
    {
        CalcolaDifficolta(TipoCalcoloDifficolta.Elastico);
        BotHead bot = Level.Bot;
        double answersAt = World.Clock.Time + World.Random.Between(bot.Reaction.X, bot.Reaction.Y) + Mercy * difficoltaCalcolataInversa;
        yield return Wait.Until(() => !canAnswer || World.Clock.Time >= answersAt);
        if (!canAnswer) yield break;
        bool isRight = World.Random.NextSingle() <= bot.Correct;
        AnswerSlate[] choices = [.. halves[(int)Giocatore.BLU].Slates.Where(slate => slate.Number == mathGameLogic.correctAnswer == isRight)];
        SelectAnswer(choices[World.Random.Next(choices.Length)]);
    }

    private void Decide(AnswerSlate slate)
    {
        canAnswer = false;
        bool isRight = slate.Number == mathGameLogic.correctAnswer;
        Giocatore winner = isRight ? slate.player : slate.player.Inverso();
        foreach (AnswerHalf half in halves) half.Judge(slate, isRight, winner);
        if (isRight) Moment.Point(slate.Transform.Position2, winner);
        else
        {
            ArithmeticSounds.Crack.Play();
            Sounds.Buzz.Play();
        }
        if (!AumentaPunteggioGiocatore(winner, tempoAttesaVittoria: winScreenCallbackTime)) Run(RestartCoroutine());
    }

    private IEnumerator RestartCoroutine()
    {
        yield return Wait.Seconds(delayBeforeAnimationStart);
        foreach (AnswerHalf half in halves) half.Clear();
        yield return Wait.Seconds(nextAnswerTime);
        yield return AskNext();
    }
}
