/*
 * Plays a saber by script. Act looks at the current item on each call, decides once per item
 * whether and when to swing, and taps when that time has come.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>Sees something, thinks for a moment, and swings, sometimes at an anvil.</summary>
internal sealed class SabersPerson : ScriptedPerson
{
    private const float Quickest = .34f, Slowest = .72f, Spread = .16f, Mistakes = .08f;
    private ItemsController items = null!;
    private GameObject? seen;
    private float reaction;
    private double swingsAt;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        items = GameObject.GetInChildren<ItemsController>()!;
        reaction = Random.Between(Quickest, Slowest);
    }

    protected override void Act()
    {
        if (items._currentItem is not { } item) return;
        double now = World.Clock.Time;
        if (item != seen)
        {
            seen = item;
            // True if exactly one side holds: a cuttable item seen rightly, or another one
            // mistaken, which happens 8 times in 100.
            bool wants = items._currentCuttableItem is not null != Random.NextSingle() < Mistakes;
            // The wait lies between .34 - .16 = .18 and .72 + .16 = .88 seconds; infinity means no
            // swing at this item.
            swingsAt = wants ? now + reaction + Random.Between(-Spread, Spread) : double.PositiveInfinity;
        }
        if (now < swingsAt) return;
        swingsAt = double.PositiveInfinity;
        Tap(Control);
    }
}
