/*
 * Builds the scene: camera, frame, floor, touch columns, beams and the controller that is handed
 * all of them. Positions are seen from the board, whose origin is the middle of the grid, and
 * follow from Cell, Columns and Rows. Middle is the shared rule for where a cell lies, used for
 * the resting places of coins and for the holes in the picture.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FourInARow;

/// <summary>Lays out the frame and tunes how coins fall.</summary>
internal static class FourInARowTemplate
{
    public const int Columns = 7, Rows = 6;

    /// <summary>In world units.</summary>
    public const float Cell = FourInARowArt.Cell / 100, CoinSize = 1.22f;
    /// <summary>
    /// Hover is the height of the waiting coin above the middle of the grid, whose upper edge is at
    /// 3.9; Sink lowers the whole board.
    /// </summary>
    private const float Gravity = 34, Hover = 4.75f, Sink = .2f;

    public static void Build(GameObject game)
    {
        game.World.Physics2D.Gravity = new(0, -Gravity);
        Camera camera = GameCamera.Add(game, new(10.6f, 10.8f), Palette.Lilac, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Dots);
        GameObject board = game.Child("Board");
        board.Transform.LocalPosition = new(0, -Sink, 0);
        board.Add(new SpriteRenderer { Picture = FourInARowArt.Back, Size = 1, Order = 1 });
        board.Add(new SpriteRenderer { Picture = FourInARowArt.Front, Size = 1, Order = 30 });
        GameObject floor = board.Child("Floor");
        floor.Tag = FourInARowPin.Wall;
        // The floor is one cell high with its middle at -4.55, so its top is at -3.9, the lower
        // edge of the grid. A coin of radius .65 then rests at -3.25, which is just the middle of
        // row 5.
        floor.Transform.LocalPosition = new(0, -(Rows + 1) / 2f * Cell, 0);
        floor.Add(new BoxCollider { Size = new(Columns * Cell, Cell), Bounciness = FourInARowPin.Bounciness });

        GameObject columns = board.Child("Columns");
        // Halfway between the waiting coin at 4.75 and the lower edge of the grid at -3.9, which
        // is .425.
        columns.Transform.LocalPosition = new(0, Hover / 2 - Rows * Cell / 4, 0);
        // Reaches half a coin beyond both ends, so a finger on the waiting coin or on the bottom
        // row still counts for the column.
        float height = Hover + Rows * Cell / 2 + CoinSize;
        var columnPlaces = Places<int>.Add(
            columns, Enumerable.Range(0, Columns).Select(i => (i, new Vector2(ColumnX(i), 0))), new(Cell / 2, height / 2), new(0, Hover - columns.Transform.LocalPosition.Y));
        columnPlaces.BeginAt(Columns / 2);
        // The time limit stands here twice, as turnDuration and as the Limit of Turns; keep the
        // two equal.
        game.Add(new ControllerFourInARow
        {
            scoreToWin = 1,
            difficultyInvervalEasy = new(.15f, .42f),
            difficultyInvervalMedium = new(.29f, .42f),
            difficultyInvervalHard = new(.58f, .85f),
            difficultyInvervalOnline = new(.29f, .57f),
            gameRotationMultiplayerPlayer = 90,
            turnDuration = 12,
            turns = game.Add(new Turns { Eye = camera, Limit = 12 }),
            columnPlaces = columnPlaces,
            boardObject = board,
            raggi = [.. Enumerable.Range(0, Columns).Select(i => AddBeam(board, i))],
            linea = AddLine(board),
            hoverPlace = new(0, Hover, 0),
        });
    }

    /// <summary>The middle of a cell, seen from the board; row 0 is the top one.</summary>
    public static Vector3 Middle(int column, int row) => new(ColumnX(column), ((Rows - 1) / 2f - row) * Cell, 0);
    /// <summary>
    /// Columns lie evenly about 0: column 0 at -3.9, column 3 at 0, column 6 at 3.9.
    /// </summary>
    private static float ColumnX(int column) => (column - (Columns - 1) / 2f) * Cell;

    /// <summary>
    /// Starts fully transparent; the controller fades it in while its column is pointed at.
    /// </summary>
    private static SpriteRenderer AddBeam(GameObject board, int column)
    {
        GameObject beam = board.Child("Beam");
        beam.Transform.LocalPosition = new(ColumnX(column), 0, 0);
        return beam.Add(new SpriteRenderer { Picture = FourInARowArt.Beam, Size = 1, Order = 2, Color = Color.White.WithAlpha(0) });
    }

    /// <summary>
    /// Stays inactive until the controller traces a winning line with it.
    /// </summary>
    private static SpriteRenderer AddLine(GameObject board) =>
        board.Child("Line", active: false).Add(new SpriteRenderer { Picture = FourInARowArt.Line, Size = 1, Slice = 15, Area = new(.3f), Order = 40 });
}
