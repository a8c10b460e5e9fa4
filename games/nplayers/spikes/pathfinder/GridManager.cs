using System.Numerics;

namespace Harrowmint.NPlayers.SpikeAttacks.PathFinder;

/// <summary>
/// The nodes between two corners of the lawn, row by row from the top left. It knows which of them lie in the shelter of an obstacle when a
/// spike comes from the right (0), the top (1), the left (2) or the bottom (3).
/// </summary>
public sealed class GridManager
{
    private const float HexStep = 1.5f, HexRow = 1.75f;

    /// <summary>An obstacle blocks a node only if it stands right on it.</summary>
    private const float SamePlace = .1f;

    public required Vector2 startPosition { get; init; }
    public required Vector2 endPosition { get; init; }
    public required NodeType nodeType { get; init; }
    public Vector2 hexagonSize { get; init; } = new(.333f, .245f);
    public float xOffsetMultiplierHex { get; init; } = .75f;
    public float gridDistanceSquare { get; init; } = 1;

    /// <summary>Nodes at most this far apart are neighbours.</summary>
    public required float reach { get; init; }

    public List<List<PathFinderNode>> nodeMatrix { get; } = [];
    public List<PathFinderNode> nodeList { get; } = [];
    public IReadOnlyList<List<PathFinderNode>> safeNodes { get; } = [[], [], [], []];

    public void SpawnGrid(IReadOnlyList<Vector2> obstacles)
    {
        bool isHex = nodeType == NodeType.Hex;
        Vector2 step = isHex ? hexagonSize * new Vector2(HexStep, HexRow) : new(gridDistanceSquare);
        // A little more than the end, so that rounding never costs a row.
        Vector2 end = endPosition + new Vector2(1, -1) * step * .01f;
        for (float y = startPosition.Y; y >= end.Y; y -= step.Y)
        {
            List<PathFinderNode> row = [];
            float shift = isHex && nodeMatrix.Count % 2 == 1 ? hexagonSize.X * xOffsetMultiplierHex : 0;
            for (float x = startPosition.X + shift; x <= end.X; x += step.X) row.Add(new(new(x, y)));
            nodeMatrix.Add(row);
            nodeList.AddRange(row);
        }
        foreach (PathFinderNode node in nodeList)
        {
            node.walkable = !obstacles.Any(place => Vector2.Distance(place, node.Place) < SamePlace);
            node.connectedNodes.AddRange(nodeList.Where(other => other != node && Vector2.Distance(other.Place, node.Place) <= reach));
        }
        for (int row = 0; row < nodeMatrix.Count; row++)
            for (int column = 0; column < nodeMatrix[row].Count; column++)
                if (!nodeMatrix[row][column].walkable) FindSafeNodes(row, column);
    }

    public PathFinderNode Nearest(Vector2 place) => nodeList.Where(node => node.walkable).MinBy(node => Vector2.Distance(node.Place, place))!;

    private void FindSafeNodes(int row, int column)
    {
        Sweep(0, 0, -1);
        Sweep(2, 0, 1);
        Sweep(1, 1, 0);
        Sweep(3, -1, 0);

        void Sweep(int spike, int down, int right)
        {
            // Every other row of hexagons is shorter.
            for (int r = row, c = column; r >= 0 && r < nodeMatrix.Count && c >= 0; r += down, c += right)
            {
                if (c >= nodeMatrix[r].Count)
                {
                    if (down == 0) break;
                    continue;
                }
                if (nodeMatrix[r][c].walkable) safeNodes[spike].Add(nodeMatrix[r][c]);
            }
        }
    }
}
