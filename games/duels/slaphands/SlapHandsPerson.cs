/*
 * Plays one seat by tapping its button: it answers a slap after a delay drawn anew for each, and
 * otherwise taps by chance.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.RedHands;

/// <summary>Slaps when it feels like it. It sees a slap coming after a moment, and sometimes one that is not there.</summary>
internal sealed class SlapHandsPerson : ScriptedPerson
{
    private const float Fear = .05f, Boldness = .45f;
    private ControllerRedHands game = null!;
    private double dodgesAt, thinksAt;
    private bool isThreatened;
    private float reaction;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        game = GameObject.Need<ControllerRedHands>();
        reaction = Random.Between(.24f, .4f);
    }

    protected override void Act()
    {
        double now = World.Clock.Time;
        bool sees = game.attacker != Giocatore && game.HandOf(game.attacker).isSlapping;
        // Drawn only on the step from no slap to a slap, between .24 * .8 = .192 and .4 * 1.4 =
        // .56 seconds.
        if (sees && !isThreatened) dodgesAt = now + reaction * Random.Between(.8f, 1.4f);
        isThreatened = sees;
        if (sees)
        {
            if (now < dodgesAt) return;
            // One tap for each slap: the next one sets a new time.
            dodgesAt = double.PositiveInfinity;
            Tap(Control);
        }
        else if (now >= thinksAt)
        {
            thinksAt = now + Random.Between(.35f, .7f);
            // NextSingle is never below 0, so a chance of 0 means no tap.
            if (Random.NextSingle() < (game.attacker != Giocatore ? Fear : game.canAttack ? Boldness : 0)) Tap(Control);
        }
    }
}
