using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>Hits its own moles, often beside them, and sometimes mistakes the other's for one.</summary>
internal sealed class WhackAMolePerson : ScriptedPerson
{
    private const float Confused = .07f, Widest = 1.25f, Quickest = .3f, Slowest = .62f;
    private ControllerWhackAMole game = null!;
    private BucaTalpa? seen;
    private float speed;

    protected override (float Low, float High) Pace => (speed * .6f, speed);

    protected override void Created()
    {
        game = GameObject.Need<ControllerWhackAMole>();
        speed = Random.Between(Quickest, Slowest);
    }

    protected override void Act()
    {
        if (!game.canTap) return;
        // What it saw a moment ago is what it hits now.
        if (seen is { } mole)
        {
            float aside = game.raggioBuca * Widest;
            Tap(mole.Transform.Position2 + new Vector2(Random.Between(-aside, aside), Random.Between(-aside, aside)) * .8f);
        }
        seen = game.buche.FirstOrDefault(hole => hole.IsFuori() && (hole.coloreTalpa == Player || Random.NextSingle() < Confused));
    }
}
