namespace Harrowmint.NPlayers.SpikeAttacks.PathFinder;

public static class PathFinding
{
    /// <summary>The fewest steps between two nodes, told from the target back to the start, which is not among them. Null if there is no way.</summary>
    public static List<PathFinderNode>? FindPath(PathFinderNode startNode, PathFinderNode targetNode)
    {
        List<PathFinderNode> open = [startNode];
        HashSet<PathFinderNode> known = [startNode];
        for (int i = 0; i < open.Count; i++)
        {
            PathFinderNode current = open[i];
            if (current == targetNode) return Walk(startNode, targetNode);
            foreach (PathFinderNode near in current.connectedNodes)
            {
                if (!near.walkable || !known.Add(near)) continue;
                near.connection = current;
                open.Add(near);
            }
        }
        return null;
    }

    private static List<PathFinderNode> Walk(PathFinderNode start, PathFinderNode target)
    {
        List<PathFinderNode> path = [];
        for (PathFinderNode node = target; node != start; node = node.connection!) path.Add(node);
        return path;
    }
}
