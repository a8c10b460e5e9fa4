/*
 * Draws the board, the bar of light for a line, and the two letters with their faces. Draw is the
 * one routine for a letter: Mark wraps it in a picture for each player and mood, and Header sets
 * two of them side by side, tilted. DrawBoard takes the number and order of its wells from
 * TicTacToeGrid.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Tris;

/// <summary>A wooden board and two kinds of toy letters. One world unit is 100 art units.</summary>
internal static class TicTacToeArt
{
    /// <summary>
    /// Three cells take 888 units, and a frame of 52 on both sides makes 992, which just fits the
    /// board's 1000.
    /// </summary>
    public const float BoardSide = 1000, CellSide = 296;
    private const float Frame = 52;

    public static readonly Picture Board = new("tictactoe/board", BoardSide, BoardSide, DrawBoard, overhang: 60);
    public static readonly Picture Line = new("tictactoe/line", 960, 120, k =>
    {
        k.Glow(0, 0, 60, Palette.White, 0);
        k.Fill(Shape.Box(0, 0, 900, 64, 32), Palette.White.Alpha(.45f));
        k.Fill(Shape.Box(0, 0, 880, 34, 17), Palette.White);
    }, overhang: 20);

    /// <summary>
    /// The name holds the player and the mood, the two things the drawing depends on, so each look
    /// has its own.
    /// </summary>
    public static Picture Mark(Player player, Mood mood) => Picture.Figure($"tictactoe/{player}-{mood}", k => Draw(k, player == Player.RED, mood));

    public static void Header(ArtKit k)
    {
        k.Figure(-34, 6, 96, () => Draw(k, true, Mood.Cheeky), -8);
        k.Figure(38, -6, 84, () => Draw(k, false, Mood.Angry), 8);
    }

    public static void Draw(ArtKit k, bool isCross, Mood mood)
    {
        SKColor team = isCross ? Palette.Red : Palette.Blue;
        if (isCross) k.Cross(team);
        else k.Nought(team);
        if (isCross) k.Eyes(0, -2, 21, mood, lid: team);
        else k.Eyes(0, -31, 21, mood, lid: team);
    }

    private static void DrawBoard(ArtKit k)
    {
        float half = BoardSide / 2;
        k.Board(new(-half, -half, half, half), Material.DarkWood, hole =>
        {
            k.Surface(hole, Material.Wood);
            for (int i = 0; i < TicTacToeGrid.Cells; i++)
            {
                // The remainder is the column and the quotient the row, both moved by one to
                // centre the middle cell: cell 5 has column 2 and row 1 and lies at (296, 0).
                float x = (i % TicTacToeGrid.Size - 1) * CellSide, y = (i / TicTacToeGrid.Size - 1) * CellSide;
                // Ten units are left free on each side, so a well is 276 wide and neighbours are
                // 20 apart.
                k.Well(SKRect.Create(x - CellSide / 2 + 10, y - CellSide / 2 + 10, CellSide - 20, CellSide - 20), Palette.Cream, 44);
            }
        }, Frame, 60);
    }
}
