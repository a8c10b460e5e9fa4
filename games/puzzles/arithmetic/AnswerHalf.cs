using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

/// <summary>What one side sees: a bee with the sum, and three slates to choose from.</summary>
public sealed class AnswerHalf : Component
{
    private const float SwellSeconds = .26f, ShrinkSeconds = .12f, FeelSeconds = 1.1f, HopHeight = .7f, ShakeAngle = 16, ShakePause = .1f;
    private const int Shakes = 6;

    public required Giocatore player { get; init; }
    public required Figure Bee { get; init; }
    public required GameObject Sign { get; init; }
    public required TextRenderer mathQuestionText { get; init; }
    public required IReadOnlyList<AnswerSlate> Slates { get; init; }

    /// <summary>Nothing is asked until the first question.</summary>
    public void Hide()
    {
        Sign.Transform.LocalScale = default;
        foreach (AnswerSlate slate in Slates) slate.Transform.LocalScale = default;
    }

    /// <summary>Shows the question, and a little later the answers.</summary>
    public void Ask(MathGameLogic question, float delay, float delayBetweenAnswers)
    {
        mathQuestionText.Text = question.mathQuestion;
        VelmaroTween.Scala(Sign, 1, SwellSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetCancellaTweenSimili(true);
        foreach ((int i, int answer) in question.AnswersFor(player).Index()) Slates[i].Arrive(answer, delay + i * delayBetweenAnswers);
    }

    public void Clear()
    {
        VelmaroTween.Scala(Sign, 0, ShrinkSeconds).SetCancellaTweenSimili(true);
        foreach (AnswerSlate slate in Slates) slate.Leave();
    }

    /// <summary>Somebody has answered, on one of these slates or across the table. Each bee is glad or sad for its own side.</summary>
    public void Judge(AnswerSlate chosen, bool isRight, Giocatore winner)
    {
        foreach (AnswerSlate slate in Slates)
        {
            if (slate == chosen) slate.Judge(isRight);
            else slate.Block();
        }
        if (winner == player)
        {
            Bee.Feel(Mood.Joy, FeelSeconds);
            Bee.Hop(HopHeight);
        }
        else
        {
            Bee.Feel(Mood.Sad, FeelSeconds);
            Run(ShakeHead());
        }
    }

    private IEnumerator ShakeHead()
    {
        for (int i = 0; i < Shakes; i++)
        {
            Bee.Lean = i % 2 == 0 ? ShakeAngle : -ShakeAngle;
            yield return Wait.Seconds(ShakePause);
        }
        Bee.Lean = 0;
    }
}
