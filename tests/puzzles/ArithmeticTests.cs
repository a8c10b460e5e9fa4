/*
 * Checks the arithmetic duel on two levels: the question generator by itself, and whole matches
 * played with taps on a table. The generator test recomputes each answer from the question's text
 * and compares it with what the logic offers. The match tests open a game, tap slates through
 * Press and read both scores after letting time pass. Open waits until answers are accepted, so a
 * test that needs an earlier moment opens the table itself.
 */
using Harrowmint.Doravix.MathGame;

namespace Doravix.Games.Puzzles.Tests;

public sealed class ArithmeticTests
{
    [Theory]
    [InlineData(1, 9, 2, 21)]
    [InlineData(3, 20, 4, 82)]
    public void Every_sum_has_one_right_answer_above_nothing_and_two_near_ones(int low, int high, int dividendLow, int dividendHigh)
    {
        MathGameLogic logic = new(new((low, high), (dividendLow, dividendHigh)), .5f, .2f, new(4));
        HashSet<string> signs = [];
        for (int round = 0; round < 500; round++)
        {
            logic.DefineNextOperation();
            // The text has the form "7 * 3", so parts 0 and 2 are the operands and part 1 is the
            // sign.
            string[] question = logic.mathQuestion.Split(' ');
            (int a, int b) = (int.Parse(question[0]), int.Parse(question[2]));
            signs.Add(question[1]);
            int answer = question[1] switch { "+" => a + b, "-" => a - b, "*" => a * b, _ => a / b };

            Assert.Equal(answer, logic.correctAnswer);
            Assert.True(answer > 0 && (question[1] != "/" || a % b == 0), logic.mathQuestion);
            Assert.Equal(3, logic.answersList.Distinct().Count());
            Assert.Contains(answer, logic.answersList);
            // A wrong answer may lie 20 percent plus one away, but at least two: up to 2 for an
            // answer of 4, up to 11 for 50.
            Assert.All(logic.answersList, other => Assert.InRange(Math.Abs(other - answer), 0, Math.Max(2, answer * .2f + 1)));
            // Red gets the same answers, in reverse order once the right one is above 10.
            Assert.Equal(answer <= 10 ? logic.answersList : logic.answersList.Reverse(), logic.AnswersFor(Giocatore.ROSSO));
        }
        Assert.Equal(4, signs.Count);
    }

    [Fact]
    public void Of_two_presses_at_once_one_counts_and_neither_side_is_favoured()
    {
        int reds = 0;
        const int Matches = 12;
        for (int seed = 0; seed < Matches; seed++)
        {
            MatchTable table = new(ArithmeticGame.Gioco, seed);
            var game = Open(table);
            // Both halves press the right slate before the test lets any time pass, so the two
            // taps compete for a single point.
            foreach (AnswerHalf half in game.halves) Press(table, game, half, isRight: true);
            table.Wait(.5f);

            Assert.Equal(1, game.punteggioRosso + game.punteggioBlu);
            reds += game.punteggioRosso;
            table.World.Close();
        }
        // Over 12 seeds red must win at least once and lose at least once, so a fixed order of the
        // halves would fail here.
        Assert.InRange(reds, 1, Matches - 1);
    }

    [Fact]
    public void A_wrong_answer_is_the_rivals_point_and_later_ones_count_for_nothing()
    {
        MatchTable table = new(ArithmeticGame.Gioco);
        var game = Open(table);
        Press(table, game, game.halves[0], isRight: false);
        table.Wait(.2f);
        Press(table, game, game.halves[0], isRight: true);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));

        table.Until(() => game.canAnswer);
        Press(table, game, game.halves[0], isRight: true);
        table.Wait(.2f);
        Assert.Equal((1, 1), (game.punteggioRosso, game.punteggioBlu));
        table.World.Close();
    }

    [Fact]
    public void Whoever_presses_too_early_and_keeps_the_fingers_down_does_not_shut_out_the_other()
    {
        MatchTable table = new(ArithmeticGame.Gioco);
        var game = table.Open<MathController>(game => game.inizializzato);
        // These two presses come before answers are accepted, and their fingers are never
        // released. They must not block the other half's tap later.
        foreach (AnswerSlate slate in game.halves[0].Slates.Take(2)) table.Press(slate.Transform.Position2);
        table.Until(() => game.canAnswer);

        Press(table, game, game.halves[1], isRight: true);
        table.Wait(.2f);

        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
        table.World.Close();
    }

    private static MathController Open(MatchTable table) =>
        table.Open<MathController>(game => game.canAnswer);

    /// <summary>
    /// The comparison groups from the left, as (Number == correctAnswer) == isRight. With isRight
    /// false it therefore finds the first slate that shows a wrong number.
    /// </summary>
    private static void Press(MatchTable table, MathController game, AnswerHalf half, bool isRight) =>
        table.Tap(half.Slates.First(slate => slate.Number == game.mathGameLogic.correctAnswer == isRight).Transform.Position2);
}
