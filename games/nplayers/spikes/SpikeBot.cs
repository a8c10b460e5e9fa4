using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.SpikeAttacks.PathFinder;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>
/// Strolls over the lawn until a fork announces itself. Then it runs for the nearest shelter, or, if it loses its head, as far away as it can.
/// </summary>
internal sealed class SpikeBot(PlayerSpikeAttacks dog, ControllerSpikeAttacks game)
{
    private const float Arrived = .3f, Near = .5f, Turn = .2f, LastTurn = .5f, Ahead = .1f, Grip = .8f;
    private const int Draws = 50;
    private PathFinderNode? targetNode;
    private List<PathFinderNode>? path;
    private int currentPathIndex;
    private bool isLookingForSafeNode;

    private Vector2 Here => dog.rb.Position;
    private Vector2 Forward => dog.mesh.Up.AsVector2() * dog.playerSpeed;

    /// <summary>One physics step: turns the dog and gives its new velocity.</summary>
    public Vector2 PlayCpu(Vector2 velocity)
    {
        if (game.attackingSpike is { } spike)
        {
            if (!isLookingForSafeNode) Choose(Flee(spike), flees: true);
        }
        else if (targetNode is null || isLookingForSafeNode) Choose(AnyNode(), flees: false);
        if (targetNode is not { } target) return velocity;

        float distance = Vector2.Distance(Here, target.Place);
        if (distance < Arrived)
        {
            if (!isLookingForSafeNode) targetNode = null;
            return velocity;
        }
        if (distance < Near)
        {
            Face(target.Place, Turn);
            return Forward * distance;
        }
        return FollowPath(target) ? velocity + (Forward - velocity) * Grip : velocity;
    }

    /// <summary>Turns towards the next piece of the way. Not in the step in which one has just been reached.</summary>
    private bool FollowPath(PathFinderNode target)
    {
        // Without a way the dog at least tries.
        path ??= PathFinding.FindPath(target, game.gridManager.Nearest(Here)) ?? [];
        if (currentPathIndex < path.Count)
        {
            Vector2 waypoint = path[currentPathIndex].Place;
            if (Vector2.Distance(Here, waypoint) < Arrived)
            {
                currentPathIndex++;
                return false;
            }
            Vector2 next = (currentPathIndex + 1 < path.Count ? path[currentPathIndex + 1] : target).Place;
            Face(waypoint + (next - waypoint) * Ahead, Turn);
        }
        else Face(target.Place, LastTurn);
        return true;
    }

    private void Choose(PathFinderNode node, bool flees) => (targetNode, isLookingForSafeNode, path, currentPathIndex) = (node, flees, null, 0);

    private void Face(Vector2 place, float share) => dog.mesh.Angle = Rotations.TurnTowards(dog.mesh.Angle, place - Here, share);

    private PathFinderNode Flee(SpikesController spike)
    {
        Vector2 interval = game.GetDifficultyInterval();
        float keepsItsHead = float.Lerp(interval.X, interval.Y, Math.Clamp(game.difficultyCalculatedInverse, 0, 1));
        Vector2 here = Here;
        return spike.safeNodes.Count > 0 && game.World.Random.NextSingle() <= keepsItsHead
            ? spike.safeNodes.MinBy(node => Vector2.Distance(node.Place, here))!
            : game.gridManager.nodeList.Where(node => node.walkable).MaxBy(node => Vector2.Distance(node.Place, here))!;
    }

    private PathFinderNode AnyNode()
    {
        List<PathFinderNode> nodes = game.gridManager.nodeList;
        PathFinderNode node = nodes[0];
        for (int i = 0; i < Draws; i++)
            if ((node = nodes[game.World.Random.Next(nodes.Count)]).walkable) break;
        return node;
    }
}
