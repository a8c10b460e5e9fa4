namespace Harrowmint.NPlayers.Mill;

/// <summary>
/// Chooses a whole turn by a Monte Carlo tree search. Its strength is the number of its iterations.
/// The tree is kept in one array that serves for every turn.
/// </summary>
public sealed class MillBot(int iterationNumber, Random random)
{
    private const int RolloutPlies = 6;

    private readonly MillMove[] moves = new MillMove[MillPosition.MaxNumberOfMoves];
    private readonly List<int> path = [];
    private Node[] nodes = new Node[1 << 12];
    private int nodeCount;

    /// <summary>The iterations for a difficulty.</summary>
    public static int Iterations(Difficulty level) => level.Choose(3, 40, 150, online: 50);

    /// <summary>The chosen turn of the side to move, which must have one.</summary>
    public MillMove GetMove(MillPosition position)
    {
        nodes[0] = new() { Position = position };
        nodeCount = 1;
        for (int i = 0; i < iterationNumber; i++)
            IterateMCTS();

        return nodes[Select(0)].Move;
    }

    private void IterateMCTS()
    {
        path.Clear();
        int node = 0;
        path.Add(node);
        while (nodes[node].ChildCount > 0)
        {
            node = Select(node);
            path.Add(node);
        }

        if (nodes[node].Position.Winner is null)
        {
            Expand(node);
            node = Select(node);
            path.Add(node);
        }

        // A node is worth what its move brings the player who made it.
        MillPosition end = Simulate(nodes[node].Position);
        foreach (int visited in path)
        {
            nodes[visited].Visits++;
            nodes[visited].TotalValue += end.Value(nodes[visited].Position.CurrentPlayer.Invert());
        }
    }

    /// <summary>The child that promises most for its number of visits. A new node draws one, an older one tries all in turn.</summary>
    private int Select(int parent)
    {
        int first = nodes[parent].FirstChild, end = first + nodes[parent].ChildCount, visits = nodes[parent].Visits;
        if (visits == 0)
            return random.Next(first, end);

        int best = first;
        double bestValue = double.MinValue, exploration = Math.Log(visits + 1);
        for (int child = first; child < end; child++)
        {
            int childVisits = nodes[child].Visits;
            if (childVisits == 0)
                return child;

            double value = nodes[child].TotalValue / childVisits + Math.Sqrt(exploration / childVisits);
            if (value > bestValue)
                (best, bestValue) = (child, value);
        }

        return best;
    }

    private void Expand(int node)
    {
        MillPosition position = nodes[node].Position;
        int count = GenerateCandidates(position);
        if (nodeCount + count > nodes.Length)
            Array.Resize(ref nodes, Math.Max(nodes.Length * 2, nodeCount + count));

        nodes[node].FirstChild = nodeCount;
        nodes[node].ChildCount = count;
        foreach (MillMove move in moves.AsSpan(0, count))
            nodes[nodeCount++] = new() { Move = move, Position = position.After(move) };
    }

    /// <summary>Plays on for a few turns and returns where that led.</summary>
    private MillPosition Simulate(MillPosition position)
    {
        for (int ply = 0; ply < RolloutPlies && position.Winner is null; ply++)
            position = position.After(moves[random.Next(GenerateCandidates(position))]);
        return position;
    }

    /// <summary>The turns worth a look: those that close a mill, else those that prevent one, else all.</summary>
    private int GenerateCandidates(MillPosition position)
    {
        int count = position.GenerateMoves(moves, position.MillPoints(position.CurrentPlayer));
        if (count == 0)
            count = position.GenerateMoves(moves, position.MillPoints(position.CurrentPlayer.Invert()));
        return count > 0 ? count : position.GenerateMoves(moves);
    }

    private struct Node
    {
        public MillPosition Position;
        public MillMove Move;
        public int FirstChild;
        public int ChildCount;
        public int Visits;
        public double TotalValue;
    }
}
