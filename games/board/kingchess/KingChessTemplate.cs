/*
 * Assembles the match on one game object: the ground and the turns need the camera, the table
 * needs the turns, and the controller, added last, receives the finished table and a strength
 * interval for each difficulty.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using Doravix.Games.Tabletop;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>Lays out the velvet and tunes the match.</summary>
internal static class KingChessTemplate
{
    public static void Build(GameObject game)
    {
        // Comes first because both the ground and Turns.Eye take it.
        Camera camera = GameCamera.Add(game, new(10.8f, 12), Palette.Plum, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Rays);
        ChessTable table = ChessTable.Add(game, KingChessArt.Board, game.Add(new Turns { Eye = camera, BotPause = 1 }), hasFatKings: true);
        game.Add(new ControllerScacchi
        {
            intervalloDifficoltaEasy = new(0, .25f),
            intervalloDifficoltaMedium = new(.4f, .65f),
            intervalloDifficoltaHard = new(.92f, 1),
            onlineDifficultyRange = new(.4f, .85f),
            table = table,
            shout = Shout.Add(game, 1.7f, 9),
        });
    }
}
