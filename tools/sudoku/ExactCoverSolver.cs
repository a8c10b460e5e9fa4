/*
 * Counts a sudoku's solutions, up to 2, with dancing links kept in arrays: a number names a node,
 * and the arrays hold its four neighbours and its demand. The constructor links the heads and adds
 * four nodes for each placement the grid allows. Search takes the demand with the fewest
 * placements, tries each one and calls itself. Cover and Uncover must mirror each other exactly,
 * or the links do not return to their earlier state. CountSolutions builds a new solver for each
 * call and leaves the grid unchanged.
 */
namespace Harrowmint.Doravix.Sudoku;

/// <summary>
/// Counts solutions a second way, to check the maker. A sudoku is an exact cover: each placement of a digit satisfies
/// four demands, and each of the 324 demands must be met once. Met demands leave a ring of linked nodes and return to
/// it when the search steps back.
/// </summary>
internal sealed class ExactCoverSolver
{
    private const int Size = 9;
    private const int Demands = 4 * Size * Size;
    private const int DemandsPerPlacement = 4;
    /// <summary>
    /// 1 + 324 + 729 * 4 = 3241 nodes, enough for an empty grid; known digits leave the end of the
    /// arrays unused.
    /// </summary>
    private const int NodesCount = 1 + Demands + (Size * Size * Size * DemandsPerPlacement);

    private readonly int[] left = new int[NodesCount];
    private readonly int[] right = new int[NodesCount];
    private readonly int[] up = new int[NodesCount];
    private readonly int[] down = new int[NodesCount];
    private readonly int[] demand = new int[NodesCount];
    private readonly int[] sizes = new int[Demands + 1];

    /// <summary>Node 0 opens the ring of demands, nodes 1 to 324 head their columns.</summary>
    private ExactCoverSolver(int[,] grid)
    {
        for (var head = 0; head <= Demands; head++)
        {
            (left[head], right[head]) = (head == 0 ? Demands : head - 1, head == Demands ? 0 : head + 1);
            (up[head], down[head], demand[head]) = (head, head, head);
        }

        var node = Demands + 1;
        for (var cell = 0; cell < Size * Size; cell++)
        {
            for (var digit = 1; digit <= Size; digit++)
            {
                // An empty cell offers nine placements, a known one only its own. Two equal digits
                // in a row need no check: choosing one removes the other's only placement, so the
                // count is 0.
                if (grid[cell / Size, cell % Size] is var known && (known == 0 || known == digit))
                    AddPlacement(ref node, cell / Size, cell % Size, digit - 1);
            }
        }
    }

    /// <summary>0, 1 or 2, where 2 stands for any larger number.</summary>
    public static int CountSolutions(int[,] grid) => new ExactCoverSolver(grid).Search(0);

    private void AddPlacement(ref int node, int row, int column, int digit)
    {
        var box = (row / 3 * 3) + (column / 3);
        // In order: the cell is filled, the row has the digit, the column has it, the box has it.
        // Row 0, column 4, digit index 6 gives 4, 6, 42 and 15, which become heads 5, 88, 205 and
        // 259.
        int[] pairs = [(row * Size) + column, (row * Size) + digit, (column * Size) + digit, (box * Size) + digit];
        var first = node;
        for (var kind = 0; kind < DemandsPerPlacement; kind++, node++)
        {
            var head = 1 + (kind * Size * Size) + pairs[kind];
            (demand[node], up[node], down[node]) = (head, up[head], head);
            // Hangs the node in at the bottom of the column. The index up[head] on the left is
            // read before up[head] is assigned, so the former last node is the one that gets
            // linked.
            down[up[head]] = up[head] = node;
            // The four nodes of a placement form a ring without a head, so a walk from any of them
            // meets the other three.
            left[node] = first + ((kind + DemandsPerPlacement - 1) % DemandsPerPlacement);
            right[node] = first + ((kind + 1) % DemandsPerPlacement);
            sizes[head]++;
        }
    }

    private int Search(int count)
    {
        // No head left in the ring means that every demand is met.
        if (right[0] == 0)
            return count + 1;

        // A demand without placements has size 0 and is chosen ahead of the others; its loop below
        // ends at once, which drops a dead branch early. Few choices also keep the search narrow.
        var rarest = right[0];
        for (var head = right[0]; head != 0; head = right[head])
        {
            if (sizes[head] < sizes[rarest])
                rarest = head;
        }

        Cover(rarest);
        // A count of 2 ends the loop, but the links are still restored on the way out.
        for (var node = down[rarest]; node != rarest && count < 2; node = down[node])
        {
            for (var other = right[node]; other != node; other = right[other])
                Cover(demand[other]);
            count = Search(count);
            // Walks left where the loop above walked right, so the demands come back in the
            // reverse order.
            for (var other = left[node]; other != node; other = left[other])
                Uncover(demand[other]);
        }

        Uncover(rarest);
        return count;
    }

    private void Cover(int head)
    {
        (right[left[head]], left[right[head]]) = (right[head], left[head]);
        // Nodes taken out keep their own up and down, and the covered column keeps its rows
        // linked; Uncover finds its way back by these.
        for (var row = down[head]; row != head; row = down[row])
        {
            for (var node = right[row]; node != row; node = right[node])
            {
                (down[up[node]], up[down[node]]) = (down[node], up[node]);
                sizes[demand[node]]--;
            }
        }
    }

    private void Uncover(int head)
    {
        for (var row = up[head]; row != head; row = up[row])
        {
            for (var node = left[row]; node != row; node = left[node])
            {
                down[up[node]] = up[down[node]] = node;
                sizes[demand[node]]++;
            }
        }

        // The head returns last because Cover took it out first.
        right[left[head]] = left[right[head]] = head;
    }
}
