/*
 * Plays one seat by itself. When the attacking fork changes, Act picks the safe node closest in a
 * straight line and a moment to start, and keeps both between calls. From then on it steers there
 * node by node and stands still once it is close. Created must run first, as it finds the game and
 * the dog.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.NPlayers.SpikeAttacks.PathFinder;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>Looks up when a lamp burns, sooner or later, and runs behind a present.</summary>
internal sealed class SpikesPerson : ScriptedPerson
{
    private const float Quickest = .05f, Slowest = .78f, Close = .3f;
    private ControllerSpikeAttacks game = null!;
    private PlayerSpikeAttacks own = null!;
    private SpikesController? seen;
    private PathFinderNode? target;
    private double startsAt;
    private float reaction;

    protected override (float Low, float High) Pace => (.04f, .1f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerSpikeAttacks>();
        own = game.playerList[Seat == Seat.Red ? 0 : 1];
        reaction = Random.Between(Quickest, Slowest);
    }

    protected override void Act()
    {
        if (!game.inited || game.gameWon) return;
        Vector2 here = own.rb.Position;
        if (game.attackingSpike != seen)
        {
            seen = game.attackingSpike;
            // Between .05 * .4 = .02 and .78 * 1.6 = 1.25 seconds from now, drawn anew for each
            // fork.
            startsAt = World.Clock.Time + reaction * Random.Between(.4f, 1.6f);
            target = seen?.safeNodes.MinBy(node => Vector2.Distance(node.Place, here));
        }
        if (target is null || World.Clock.Time < startsAt || Vector2.Distance(target.Place, here) < Close)
        {
            Steer(Vector2.Zero);
            return;
        }
        PathFinderNode nearest = game.gridManager.Nearest(here);
        // Searched from the target, so the list begins with nearest, and path[1] is the next step.
        List<PathFinderNode> path = PathFinding.FindPath(target, nearest) ?? [];
        Vector2 next = path.Count > 1 ? path[1].Place : target.Place;
        // Off its node, the dog first goes back to it and does not cut a corner.
        if (path.Count > 1 && Vector2.Distance(here, nearest.Place) > Close) next = nearest.Place;
        Steer(Vector2.Normalize(next - here));
    }
}
