namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>
/// The square field of tiles with one empty cell. Cells count from the top left, row by row; a tile's number is its home
/// cell, and the empty cell's home is the last one.
/// </summary>
public sealed class SlidingBoard
{
    /// <summary>Tiles moved in this many of the last shuffle steps are left alone.</summary>
    private const int RememberedTiles = 4;

    /// <summary>After so many refused draws in a step any tile may move.</summary>
    private const int RefusedDraws = 8;

    private static readonly (int column, int row)[] directions = [(1, 0), (-1, 0), (0, -1), (0, 1)];
    private readonly int[] tiles;
    private readonly Queue<int> lastTiles = new();

    public SlidingBoard(int size)
    {
        this.size = size;
        tiles = [.. Enumerable.Range(0, size * size)];
        emptyCell = tiles.Length - 1;
    }

    /// <summary>Columns, and rows.</summary>
    public int size { get; }

    public int emptyCell { get; private set; }

    /// <summary>Accepted taps. However many tiles one of them slides, it counts once.</summary>
    public int movesCount { get; private set; }

    public bool isSolved => !tiles.Where((tile, cell) => tile != cell).Any();

    /// <summary>The tile on a cell.</summary>
    public int this[int cell] => tiles[cell];

    /// <summary>The cell lies in the row or column of the gap.</summary>
    public bool CanTap(int cell) => cell != emptyCell && (cell % size == emptyCell % size || cell / size == emptyCell / size);

    /// <summary>
    /// Slides the tapped tile and all between it and the empty cell. Returns the moves in the order in which they follow
    /// each other into the gap; none when the tile stands in neither the row nor the column of the empty cell, or is the
    /// empty cell.
    /// </summary>
    public IReadOnlyList<Slide> Tap(int cell)
    {
        (int column, int row) = (cell % size, cell / size);
        (int emptyColumn, int emptyRow) = (emptyCell % size, emptyCell / size);
        if (!CanTap(cell)) return [];
        int step = (Math.Sign(row - emptyRow) * size) + Math.Sign(column - emptyColumn);
        List<Slide> slides = [];
        while (emptyCell != cell) slides.Add(SlideIntoGap(emptyCell + step));
        movesCount++;
        return slides;
    }

    /// <summary>One random legal slide, so the board can always be solved. It is not a move of the player.</summary>
    public Slide ShuffleStep(Random random)
    {
        for (int draw = 1; ; draw++)
        {
            (int columnStep, int rowStep) = directions[random.Next(directions.Length)];
            (int column, int row) = ((emptyCell % size) + columnStep, (emptyCell / size) + rowStep);
            if ((uint)column >= size || (uint)row >= size) continue;
            int cell = row * size + column;
            if (draw <= RefusedDraws && lastTiles.Contains(tiles[cell])) continue;
            lastTiles.Enqueue(tiles[cell]);
            if (lastTiles.Count > RememberedTiles) lastTiles.Dequeue();
            return SlideIntoGap(cell);
        }
    }

    private Slide SlideIntoGap(int cell)
    {
        Slide slide = new(tiles[cell], cell, emptyCell);
        (tiles[cell], tiles[emptyCell]) = (tiles[emptyCell], tiles[cell]);
        emptyCell = cell;
        return slide;
    }

    /// <summary>A tile that moves by one cell.</summary>
    public readonly record struct Slide(int tile, int from, int to);
}
