using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using SkiaSharp;

namespace Doravix.Games.Board;

/// <summary>An 8 by 8 board on the screen. One world unit is 100 art units.</summary>
public static class CellBoard
{
    /// <summary>In art units.</summary>
    public const float Side = 1000, Frame = 52, Cell = (Side - 2 * Frame) / Board.Cell.BoardSize;

    /// <summary>In world units.</summary>
    public const float CellSide = Cell / 100;

    /// <summary>Where each side lays what it has taken: at its right hand, on the table before the board.</summary>
    public static IReadOnlyDictionary<Player, Tray> MakeTrays() => new Dictionary<Player, Tray>
    {
        [Player.RED] = new(new(4.5f, -5.72f, 0), new(-.34f, 0, 0)),
        [Player.BLUE] = new(new(-4.5f, 5.6f, 0), new(.34f, 0, 0)),
    };

    /// <param name="picture">A square of <see cref="Side"/> with cells inside of its frame.</param>
    public static (Places<Cell> Cells, Lights Lights) Add(GameObject game, Picture picture)
    {
        GameObject board = game.Child("Board");
        board.Add(new SpriteRenderer { Picture = picture, Size = 1 });
        return (Places<Cell>.Add(board, Board.Cell.All.Select(cell => (cell, Middle(cell) * CellSide)), CellSide / 2), board.Add(new Lights { Side = CellSide }));
    }

    /// <summary>Paints the cells of both colours on a board's surface.</summary>
    public static void Paint(ArtKit k, SKColor dark, SKColor light)
    {
        foreach (Cell cell in Board.Cell.All)
            k.Fill(Shape.Box(Middle(cell).X * Cell, -Middle(cell).Y * Cell, Cell, Cell, 0), (cell.X + cell.Y) % 2 == 0 ? dark : light);
    }

    /// <summary>Seen from the middle of the board, in cells.</summary>
    private static Vector2 Middle(Cell cell) => new Vector2(cell.X, cell.Y) - new Vector2((Board.Cell.BoardSize - 1) / 2f);
}
