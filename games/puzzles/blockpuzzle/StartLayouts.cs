/*
 * Turns nine by nine drawings into lists of the cells to block, one list for each layout. Parse
 * walks the board from the bottom row up and from left to right, while the drawings start at the
 * top, so board row y is read from text row Size - 1 - y. Each drawing therefore needs at least
 * BlockBoard.Size rows of at least that length; a shorter one throws while the class is being
 * initialised. Only "#" marks a cell; other characters leave it open.
 */
namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The slots that are blocked from the start of a hard game: one of these layouts, drawn at random.</summary>
public static class StartLayouts
{
    /// <summary>
    /// Each layout blocks four or five cells. With a Size of 9, the first one becomes (0, 0), (8,
    /// 0), (4, 4), (0, 8) and (8, 8), in that order. The lists are parsed once and shared by all
    /// who read them.
    /// </summary>
    public static IReadOnlyList<IReadOnlyList<(int x, int y)>> all { get; } =
    [
        Parse(
            "#.......#",
            ".........",
            ".........",
            ".........",
            "....#....",
            ".........",
            ".........",
            ".........",
            "#.......#"),
        Parse(
            ".........",
            ".#.....#.",
            ".........",
            ".........",
            ".........",
            ".........",
            ".........",
            ".#.....#.",
            "........."),
        Parse(
            ".........",
            ".........",
            "....#....",
            ".........",
            "..#...#..",
            ".........",
            "....#....",
            ".........",
            "........."),
        Parse(
            "....#....",
            ".........",
            ".........",
            ".........",
            "#.......#",
            ".........",
            ".........",
            ".........",
            "....#...."),
        Parse(
            "#........",
            ".........",
            "..#......",
            ".........",
            "....#....",
            ".........",
            "......#..",
            ".........",
            "........#"),
        Parse(
            ".........",
            ".........",
            ".........",
            "...#.#...",
            ".........",
            "...#.#...",
            ".........",
            ".........",
            "........."),
        Parse(
            "..#......",
            "........#",
            ".........",
            ".........",
            "....#....",
            ".........",
            ".........",
            "#........",
            "......#.."),
        Parse(
            ".........",
            "....#....",
            ".........",
            ".#.....#.",
            ".........",
            ".........",
            "..#...#..",
            ".........",
            "........."),
    ];

    /// <summary>Rows from the top.</summary>
    private static IReadOnlyList<(int x, int y)> Parse(params string[] rows) =>
    [
        .. from y in Enumerable.Range(0, BlockBoard.Size)
           from x in Enumerable.Range(0, BlockBoard.Size)
           where rows[BlockBoard.Size - 1 - y][x] == '#'
           select (x, y),
    ];
}
