using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>Lays the paper on the table.</summary>
internal static class DotsBoxesTemplate
{
    /// <summary>Boxes in a row, and rows.</summary>
    public const int Boxes = 5;

    /// <summary>How far the grid lies below the middle of the paper, whose upper edge holds the rings.</summary>
    public const float Sink = .3f;
    private const float Cell = DotsBoxesArt.Cell / 100;

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.4f, 11.2f), Palette.Sand, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Checks);
        game.Child("Paper").Add(new SpriteRenderer { Picture = DotsBoxesArt.Paper, Size = 1 });
        GameObject table = game.Child("Grid");
        table.Transform.LocalPosition = new(0, -Sink, 0);
        var grid = new Grid(Boxes, Boxes);
        game.Add(new DotsBoxesController
        {
            scoreToWin = Boxes * Boxes,
            difficultyInvervalOnline = new(.2f, .8f),
            turnDuration = 10,
            turns = game.Add(new Turns { Eye = camera, Limit = 10, BotPause = .7f }),
            griglia = grid,
            lines = Places<Line>.Add(table, grid.Lines.Select(line => (line, Middle(line))), Cell / 2),
            // They rest beside the paper.
            pencils = new Dictionary<Player, Pencil>
            {
                [Player.RED] = Pencil.Add(table, Player.RED, new(1.9f, -5.4f, 0)),
                [Player.BLUE] = Pencil.Add(table, Player.BLUE, new(1.9f, 6.1f, 0)),
            },
        });
    }

    /// <summary>Seen from the middle of the grid; rows count from above.</summary>
    public static Vector2 Middle(Line line) => Place(line.ColumnId + (line.IsVertical ? 0 : .5f), line.RowId + (line.IsVertical ? .5f : 0));
    public static Vector2 Middle(Box box) => Place(box.ColumnId + .5f, box.RowId + .5f);
    private static Vector2 Place(float column, float row) => new Vector2(column - Boxes / 2f, Boxes / 2f - row) * Cell;
}
