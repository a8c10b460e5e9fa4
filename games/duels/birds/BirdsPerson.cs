/*
 * Plays one side by tapping its control, as a scripted person. Created finds the controller and
 * the side's bird and draws the nerves once, and Act then weighs the bird's height against the
 * gap.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

/// <summary>Aims for the gap, but flaps a little too early or too late.</summary>
internal sealed class BirdsPerson : ScriptedPerson
{
    private const float Steady = .3f, Nervous = 1, Margin = .7f;
    private HappyBirdsController game = null!;
    private Bird own = null!;
    private float nerves;

    protected override (float Low, float High) Pace => (.05f, .12f);

    protected override void Created()
    {
        game = GameObject.Need<HappyBirdsController>();
        own = game.Of(Giocatore);
        nerves = Random.Between(Steady, Nervous);
    }

    protected override void Act()
    {
        // Heights are as the bird feels them, so one test serves both sides. With a gap at 1 and
        // nerves of .3, it taps somewhere below 0 to .6, and only while falling.
        if (game.canTap && own.isFalling && own.height < game.GapFor(own) - Margin + Random.Between(-nerves, nerves)) Tap(Control);
    }
}
