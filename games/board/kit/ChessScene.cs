using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Games.Board;

/// <summary>A small corner of a chess board, for the drawn steps of a tutorial.</summary>
/// <param name="Dark">Colour of the dark cells; the light ones have <paramref name="Light"/>.</param>
public sealed record ChessScene(SKColor Dark, SKColor Light)
{
    private const float Cell = 21, Frame = 130;
    private const int Columns = 5, Rows = 4;

    /// <param name="rows">From above, a letter for each cell: p, r, n, b, q and k are red, their capitals blue.</param>
    /// <param name="lit">Columns and rows of cells that a piece may go to, counted from the upper left.</param>
    /// <param name="signs">Drawn under the pieces.</param>
    public void Draw(ArtKit k, string[] rows, (int X, int Y)[]? lit = null, Action? signs = null, Mood red = Mood.Happy, Mood blue = Mood.Happy, bool fat = false)
    {
        k.Figure(0, 0, Frame, () => k.Body(Shape.Box(0, 0, (Cell * Columns + 8) * 100 / Frame, (Cell * Rows + 8) * 100 / Frame, 5), Palette.Slate, 3));
        foreach ((int x, int y, _) in Cells(rows))
        {
            k.Fill(Shape.Box(Place(x, Columns), Place(y, Rows), Cell, Cell, 0), (x + y) % 2 == 1 ? Dark : Light);
            if (lit?.Contains((x, y)) == true) k.Fill(Shape.Box(Place(x, Columns), Place(y, Rows), Cell - 3, Cell - 3, 4), Palette.Sun);
        }
        signs?.Invoke();
        foreach ((int x, int y, char letter) in Cells(rows))
        {
            int kind = "prnbqk".IndexOf(char.ToLowerInvariant(letter));
            if (kind < 0) continue;
            bool isRed = char.IsLower(letter);
            k.Figure(Place(x, Columns), Place(y, Rows), Cell * 1.1f, () =>
            {
                SKColor team = isRed ? Palette.Red : Palette.Blue;
                if (kind == (int)TipoPezzo.Re) k.King(team, isRed ? red : blue, fat: fat);
                else k.Chessman((TipoPezzo)kind, team);
            });
        }
    }

    public static float X(int column) => Place(column, Columns);
    public static float Y(int row) => Place(row, Rows);

    private static float Place(int cell, int count) => (cell - (count - 1) / 2f) * Cell;
    private static IEnumerable<(int X, int Y, char Letter)> Cells(string[] rows) => rows.SelectMany((row, y) => row.Select((letter, x) => (x, y, letter)));
}
