using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Mill;

/// <summary>Lays out the pasture.</summary>
internal static class MillTemplate
{
    /// <summary>World units from one line of the grid to the next, and from the middle of the board to that of a panel.</summary>
    public const float Step = MillArt.Step / 100, PanelPlace = 5.72f;
    public const float SheepSize = 1.22f;

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.8f, 12.4f), Palette.Meadow, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Plain);
        GameObject board = game.Child("Board");
        board.Add(new SpriteRenderer { Picture = MillArt.Board, Size = 1 });
        board.Child("Tower").Add(new SpriteRenderer { Picture = MillArt.Tower, Size = 1.9f, Order = 8 });
        GameObject sails = board.Child("Sails");
        sails.Transform.LocalPosition = new(0, .34f, 0);
        sails.Add(new SpriteRenderer { Picture = MillArt.Sails, Size = 1.75f, Order = 9 });
        Places<int> points = Places<int>.Add(board, Places(), Step / 2);
        game.Add(new ControllerMill
        {
            turns = game.Add(new Turns { Eye = camera, BotPause = 1 }),
            punti = points,
            fingers = board.Add(new BoardDrag()),
            lights = board.Add(new Lights { Side = 1.5f, IsRound = true }),
            mill = board.Add(new Windmill { Sails = sails.Transform }),
            panels = new Dictionary<Player, MillPanel> { [Player.RED] = MillPanel.Add(board, Player.RED), [Player.BLUE] = MillPanel.Add(board, Player.BLUE) },
        });
    }

    /// <summary>The points, and both gates, where a sheep can be taken up.</summary>
    private static IEnumerable<(int, Vector2)> Places() =>
        MillLayout.Positions.Select((place, i) => (i, new Vector2(place.X, place.Y) * Step))
            .Concat([(MillLayout.PointCount, new(-.9f, -PanelPlace)), (MillLayout.PointCount + 1, new(.9f, PanelPlace))]);
}
