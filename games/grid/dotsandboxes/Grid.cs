/*
 * Builds the lines first and then the boxes on top of them, so that boxes side by side are given
 * the same Line object and one drawn line counts for both.
 */
namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>The board: rows and columns of boxes and the lines between the dots.</summary>
public sealed class Grid
{
    public Grid(int rows, int columns)
    {
        // There is one more row of horizontal lines than of boxes, and one more column of vertical
        // ones: 5 by 5 boxes need 30 + 30 = 60 lines.
        Line[,] horizontal = CreateLines(rows + 1, columns, isVertical: false);
        Line[,] vertical = CreateLines(rows, columns + 1, isVertical: true);
        Lines = [.. horizontal.Cast<Line>(), .. vertical.Cast<Line>()];

        var boxes = new List<Box>();
        for (int row = 0; row < rows; row++)
        {
            for (int column = 0; column < columns; column++)
            {
                // The sides go in as upper, lower, left, right.
                boxes.Add(new(row, column, horizontal[row, column], horizontal[row + 1, column],
                    vertical[row, column], vertical[row, column + 1]));
            }
        }

        Boxes = boxes;
    }

    /// <summary>Every line, the horizontal ones first.</summary>
    public IReadOnlyList<Line> Lines { get; }

    public IReadOnlyList<Box> Boxes { get; }

    private static Line[,] CreateLines(int rows, int columns, bool isVertical)
    {
        Line[,] lines = new Line[rows, columns];
        for (int row = 0; row < rows; row++)
        {
            for (int column = 0; column < columns; column++) lines[row, column] = new(row, column, isVertical);
        }

        return lines;
    }
}
