/*
 * Builds the scene for one match: camera, ground, board, cells, the match controller and a pointer
 * for each seat. The cells come first, because the controller takes their transforms and the line
 * pictures are placed between them. The triggers follow, as each needs the finished controller and
 * its cell's Touchable. A cell has the same index in the array, in posizioniGriglia and in its
 * trigger, so the order of the cells must not change on the way.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Tris;

/// <summary>Lays out the board and tunes the match.</summary>
internal static class TicTacToeTemplate
{
    private const float Art = 100, Cell = TicTacToeArt.CellSide / Art;

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.8f, 10.6f), Palette.Felt, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Shapes);
        GameObject board = game.Child("Board");
        board.Add(new SpriteRenderer { Picture = TicTacToeArt.Board, Size = 1 });
        GameObject[] cells = [.. Enumerable.Range(0, TicTacToeGrid.Cells).Select(i => AddCell(board, i))];

        var level = new ControllerTris
        {
            scoreToWin = 1,
            difficultyInvervalEasy = new(0, .1f),
            difficultyInvervalMedium = new(.3f, .55f),
            difficultyInvervalHard = new(.8f, 1),
            difficultyInvervalOnline = new(.45f, .85f),
            turnDuration = 10,
            tempoAttesa = .4f,
            botDelay = 1.5f,
            telecamera = camera,
            board = board,
            posizioniGriglia = [.. cells.Select(c => c.Transform)],
            righeBianche = [.. TicTacToeGrid.Triplets.Select(line => AddLine(board, cells[line.First], cells[line.Last]))],
        };
        game.Add(level);
        for (int i = 0; i < cells.Length; i++)
            cells[i].Add(new TrisTrigger { controllerTris = level, numeroCella = i, touchable = cells[i].Need<Touchable>() });
        // Red's pointer starts one cell left of and below the middle, blue's one cell right of and
        // above it. The area reaches from the middle of one outer cell to that of the opposite
        // one.
        game.Add(new TurnControls { Red = AddPointer(board, Seat.Red, new(-Cell)), Blue = AddPointer(board, Seat.Blue, new(Cell)) });
    }

    private static GameObject AddCell(GameObject board, int number)
    {
        GameObject cell = board.Child($"Cell {number}");
        // Numbers run row by row from the top left: 5 is column 2 of row 1, so x is one Cell and y
        // is 0.
        cell.Transform.LocalPosition = new((number % TicTacToeGrid.Size - 1) * Cell, (1 - number / TicTacToeGrid.Size) * Cell, 0);
        cell.Add(new BoxCollider { Size = new(Cell), IsTrigger = true });
        cell.Add(new Touchable { everyFingerCounts = true });
        return cell;
    }

    private static GameObject AddLine(GameObject board, GameObject first, GameObject last)
    {
        GameObject line = board.Child("Line", active: false);
        Vector3 from = first.Transform.LocalPosition, to = last.Transform.LocalPosition;
        line.Transform.LocalPosition = (from + to) / 2;
        line.Transform.LocalAngle = Rotations.AngleOf((to - from).AsVector2()) + 90;
        line.Add(new SpriteRenderer { Picture = TicTacToeArt.Line, Size = 1, Order = 5 });
        line.Add(Transitions.Snap());
        return line;
    }

    private static SeatControl AddPointer(GameObject board, Seat seat, Vector2 start) =>
        board.Add(new SeatControl { Seat = seat, Kind = ControlKind.Pointer, Step = Cell, Area = new(Cell * (TicTacToeGrid.Size - 1)), Start = start });
}
