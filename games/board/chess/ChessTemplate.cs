/*
 * Builds the chess scene on a game object: camera, ground, table with its turns, and finally the
 * controller that ties them together. The start position is only handed through, and may be null.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Chess2.Engine;

namespace Harrowmint.Doravix.Chess2;

/// <summary>Lays out the courtyard and tunes the match.</summary>
internal static class ChessTemplate
{
    public static void Build(GameObject game, BoardState? start)
    {
        Camera camera = GameCamera.Add(game, new(10.8f, 12), Palette.Slate, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Checks);
        // The table comes before the controller, which needs it both as its table and as the place
        // for the game-over sign.
        ChessTable table = ChessTable.Add(game, ChessArt.Board, game.Add(new Turns { Eye = camera, BotPause = 1 }));
        // The strength ranges come from ChessEngine, for instance .92 to .96 for Easy, so tune
        // them there.
        game.Add(new ControllerChess2
        {
            start = start,
            difficultyInvervalEasy = ChessEngine.StrengthInterval(Difficulty.Easy),
            difficultyInvervalMedium = ChessEngine.StrengthInterval(Difficulty.Medium),
            difficultyInvervalHard = ChessEngine.StrengthInterval(Difficulty.Hard),
            difficultyInvervalOnline = ChessEngine.StrengthInterval(Difficulty.Online),
            table = table,
            gameOverPopup = GameOverSign.Add(table.GameObject),
        });
    }
}
