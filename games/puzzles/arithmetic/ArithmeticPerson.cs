/*
 * Plays one seat by tapping its controls. Act notes each new sum, sets a time for the answer and
 * taps once that has come. While no answer is allowed the noted sum is cleared, so that even a
 * repeated one is timed anew.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

/// <summary>Counts at its own speed, and is now and then a little off.</summary>
internal sealed class ArithmeticPerson : ScriptedPerson
{
    private MathController game = null!;
    private AnswerHalf half = null!;
    private float slowness;
    private string question = "";
    private double answersAt;

    protected override (float Low, float High) Pace => (.05f, .15f);

    protected override void Created()
    {
        game = GameObject.Need<MathController>();
        half = game.halves.First(h => h.player.ToSeat() == Seat);
        slowness = Random.Between(.7f, 1.35f);
    }

    protected override void Act()
    {
        if (!game.canAnswer) question = "";
        else if (question != game.mathGameLogic.mathQuestion)
        {
            question = game.mathGameLogic.mathQuestion;
            // Between .7 × 1.9 = 1.33 and 1.35 × 4.4 = 5.94 seconds.
            answersAt = World.Clock.Time + slowness * Random.Between(1.9f, 4.4f);
        }
        else if (World.Clock.Time >= answersAt)
        {
            int right = half.Slates.Index().First(slate => slate.Item.Number == game.mathGameLogic.correctAnswer).Index;
            // Adding 1 or 2 never gives the right index again: from 2 it leads to 0 or 1.
            Tap(Controls[Random.NextSingle() < .85f ? right : (right + Random.Next(1, 3)) % 3]);
        }
    }
}
