/*
 * Plays one side of the duel by script: Created finds that side's lumberjack and draws a pace and
 * a carelessness, then Act checks the bottom piece and taps one of two controls.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

/// <summary>Chops at a pace of its own and looks up before nearly every chop.</summary>
internal sealed class LumberjackPerson : ScriptedPerson
{
    private const float Fastest = .29f, Slowest = .5f, MostCareful = .02f, MostCareless = .1f;
    private Lumberjack own = null!;
    private float pace, carelessness;

    protected override (float Low, float High) Pace => (pace * .75f, pace * 1.25f);

    protected override void Created()
    {
        own = GameObject.Need<LumberjackController>().Of(Giocatore);
        (pace, carelessness) = (Random.Between(Fastest, Slowest), Random.Between(MostCareful, MostCareless));
    }

    protected override void Act()
    {
        if (!own.canHit) return;
        bool left = own.standsLeft, isSafe = own.tree.sequence.Chop(own.tree.currentIndex, left) == ChopOutcome.Clean;
        // An unsafe side is kept only when the draw falls below carelessness, so at .1 about one
        // bad chop in ten goes through.
        if (!isSafe && Random.NextSingle() >= carelessness) left = !left;
        Tap(Controls[left ? 0 : 1]);
    }
}
