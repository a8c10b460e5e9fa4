namespace Harrowmint.NPlayers.Tris;

/// <summary>Nine cells, numbered by rows, and what can be said about them.</summary>
public sealed class TicTacToeGrid
{
    public const int Size = 3, Cells = Size * Size, Center = 4;

    /// <summary>All lines: rows, columns, diagonals.</summary>
    public static readonly IReadOnlyList<Tripletta> Triplets =
        [new(0, 1, 2), new(3, 4, 5), new(6, 7, 8), new(0, 3, 6), new(1, 4, 7), new(2, 5, 8), new(0, 4, 8), new(2, 4, 6)];

    private readonly TipoTris[] cells = new TipoTris[Cells];

    public TipoTris this[int index] { get => cells[index]; set => cells[index] = value; }

    public int Filled => cells.Count(c => c != TipoTris.VUOTO);
    public bool IsFull => Filled == Cells;

    public void Svuota() => Array.Clear(cells);

    /// <summary>The first line that a mark fills, or -1.</summary>
    public int LineOf(TipoTris mark)
    {
        for (int i = 0; i < Triplets.Count; i++)
            if (Triplets[i].Count(this, mark) == Size) return i;
        return -1;
    }

    /// <summary>The first empty cell that would complete a line of this mark, or -1.</summary>
    public int CellThatCompletes(TipoTris mark)
    {
        foreach (Tripletta line in Triplets)
            if (line.Count(this, mark) == Size - 1 && line.Empty(this) is >= 0 and var cell) return cell;
        return -1;
    }

    /// <summary>One of the empty cells; there must be one.</summary>
    public int RandomEmptyCell(Random random) => random.Element([.. Enumerable.Range(0, Cells).Where(index => cells[index] == TipoTris.VUOTO)]);
}
