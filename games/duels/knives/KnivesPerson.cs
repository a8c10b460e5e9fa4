/*
 * Plays one side by script: Created picks its Thrower and a random patience, and Act throws into a
 * gap or, now and then, blindly.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>Waits for a gap, more or less patiently.</summary>
internal sealed class KnivesPerson : ScriptedPerson
{
    private const float Least = 0, Most = .8f, Gap = 14;
    private Thrower own = null!;
    private float patience;

    protected override (float Low, float High) Pace => (.12f, .5f);

    protected override void Created()
    {
        KnifeTrunkController game = GameObject.Need<KnifeTrunkController>();
        own = Seat == Seat.Red ? game.red : game.blue;
        patience = Random.Between(Least, Most);
    }

    protected override void Act()
    {
        if (!own.canThrow) return;
        // The place that will be under the knife when it lands: at 100 degrees a second and .16 s
        // of flight, 16 degrees back.
        float coming = own.angle - own.game.currentRotator.speed * own.flyTime;
        // With a patience of .8, a blocked throw still goes in about one call of five.
        if (own.game.trunk.IsFree(coming, Gap) || Random.NextSingle() > patience) Tap(Control);
    }
}
