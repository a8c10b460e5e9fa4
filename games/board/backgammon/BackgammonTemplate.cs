using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>Lays out the case, in world units, and tunes the match.</summary>
internal static class BackgammonTemplate
{
    public const float PointWidth = .765f, BarWidth = .84f, PieceSize = .76f;

    /// <summary>From the middle of the board to the first pieces, and to what lies before its edges.</summary>
    public const float RootHeight = 4.04f, EdgePlace = 5.52f;

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.8f, 12.2f), Palette.Sand, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Dots);
        GameObject board = game.Child("Board");
        board.Add(new SpriteRenderer { Picture = BackgammonArt.Board, Size = 1 });
        Lights lights = board.Add(new Lights { Side = .96f, IsRound = true });
        // The middle of each point, a little lower than its stack: a finger may also touch the tip.
        Places<int> points = Places<int>.Add(
            board, Enumerable.Range(0, BackgammonPosition.NumberOfPilons).Select(point => (point, BackgammonTable.Root(point) * new Vector2(1, .62f))),
            new Vector2(PointWidth / 2, 2));
        game.Add(new BackgammonController
        {
            scoreToWin = BackgammonPosition.PiecesPerPlayer,
            difficultyInvervalEasy = new(0, .1f),
            difficultyInvervalMedium = new(.35f, .7f),
            difficultyInvervalHard = new(1, 1),
            difficultyInvervalOnline = new(.6f, 1),
            turns = game.Add(new Turns { Eye = camera, BotPause = .35f }),
            punti = points,
            lights = lights,
            arrows = board.Add(new WayArrows()),
            signs = board.Add(new PlaySigns { Lights = lights }),
            table = board.Add(new BackgammonTable { Trays = Sides(player => new Tray(new Vector3(-4.9f, -EdgePlace, 0) * Turn(player), new Vector3(.26f, 0, 0) * Turn(player))) }),
            dice = Sides(player => BackgammonDice.Add(board, player)),
            buttons = Sides(player => BackgammonButtons.Add(board, player)),
            shout = Shout.Add(game, 1.2f, 8),
        });
    }

    private static int Turn(Player player) => player == Player.RED ? 1 : -1;
    private static Dictionary<Player, T> Sides<T>(Func<Player, T> make) => new() { [Player.RED] = make(Player.RED), [Player.BLUE] = make(Player.BLUE) };
}
