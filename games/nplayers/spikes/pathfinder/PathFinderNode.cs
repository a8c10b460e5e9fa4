using System.Numerics;

namespace Harrowmint.NPlayers.SpikeAttacks.PathFinder;

/// <summary>A place on the lawn where somebody can stand, unless something else stands there.</summary>
public sealed class PathFinderNode(Vector2 place)
{
    public Vector2 Place => place;
    public List<PathFinderNode> connectedNodes { get; } = [];
    public bool walkable { get; set; } = true;

    /// <summary>From where the last search came here.</summary>
    public PathFinderNode? connection { get; set; }
}
