namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>Finds ways over the ice.</summary>
/// <param name="size">Columns and rows.</param>
/// <param name="isBroken">Whether a tile of the grid is gone.</param>
internal sealed class BrokenTilesPaths(Cell size, Func<Cell, bool> isBroken)
{
    private static readonly Cell[] directions = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];
    private static readonly Cell[] allDirections = [new(1, 0), new(0, 1), new(-1, 0), new(0, -1), new(-1, 1), new(-1, -1), new(1, 1), new(1, -1)];

    /// <summary>All whole tiles that can be reached over whole ones, the start first, and the holes at their edges.</summary>
    public (List<Cell> Whole, List<Cell> Broken) Around(Cell start)
    {
        List<Cell> whole = [start], broken = [];
        HashSet<Cell> seen = [start];
        for (int i = 0; i < whole.Count; i++)
            foreach (Cell direction in directions)
            {
                Cell near = whole[i] + direction;
                if (!Holds(near) || seen.Contains(near)) continue;
                if (isBroken(near)) broken.Add(near);
                else if (seen.Add(near)) whole.Add(near);
            }
        return (whole, broken);
    }

    /// <summary>The tiles from the start, which is not among them, to the target; the start alone if there is no way.</summary>
    /// <param name="usesBroken">Holes count as ice: a way to get wet.</param>
    public List<Cell> Find(Cell start, Cell target, bool usesBroken)
    {
        var nodes = new BrokenTilesNode[size.Column, size.Row];
        List<Cell> open = [start];
        while (open.Count > 0)
        {
            Cell current = open.MinBy(cell => nodes[cell.Column, cell.Row].F);
            if (current == target) return Walk(nodes, start, target);
            open.Remove(current);
            nodes[current.Column, current.Row].IsClosed = true;
            foreach (Cell direction in allDirections)
            {
                Cell near = current + direction;
                if (!Holds(near) || (!usesBroken && isBroken(near))) continue;
                ref BrokenTilesNode node = ref nodes[near.Column, near.Row];
                int g = BrokenTilesNode.GetAGValue(nodes[current.Column, current.Row].G, direction);
                if (node.IsClosed || (node.IsOpen && g >= node.G)) continue;
                if (!node.IsOpen) open.Add(near);
                node.SetPathData(near, current, g, target);
            }
        }
        return [start];
    }

    private static List<Cell> Walk(BrokenTilesNode[,] nodes, Cell start, Cell target)
    {
        List<Cell> path = [];
        for (Cell cell = target; cell != start; cell = nodes[cell.Column, cell.Row].Parent) path.Add(cell);
        path.Reverse();
        return path;
    }

    private bool Holds(Cell cell) => cell.Column >= 0 && cell.Column < size.Column && cell.Row >= 0 && cell.Row < size.Row;
}
