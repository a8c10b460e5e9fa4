/*
 * Builds the scene of a draughts match: camera, ground, board, and then the controller that plays
 * on them. The order matters, since the ground and the turns take the camera, and the controller
 * takes the board's cells and lights. The Turns component is added while the controller's
 * properties are being set, so it is in the game before the controller.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using Doravix.Games.Tabletop;

namespace Harrowmint.Doravix.Dama;

/// <summary>Lays out the board and tunes the match.</summary>
internal static class DraughtsTemplate
{
    public const float PieceSize = CellBoard.CellSide * .9f;

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, new(10.8f, 12), Palette.Clay, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Checks);
        (Places<Cell> cells, Lights lights) = CellBoard.Add(game, DraughtsArt.Board);
        game.Add(new ControllerDama
        {
            scoreToWin = 12,
            differenceOfScoreForExtremeDifficulty = 4,
            difficultyInvervalEasy = DraughtsBot.StrengthInterval(Difficulty.Easy),
            difficultyInvervalMedium = DraughtsBot.StrengthInterval(Difficulty.Medium),
            difficultyInvervalHard = DraughtsBot.StrengthInterval(Difficulty.Hard),
            difficultyInvervalOnline = DraughtsBot.StrengthInterval(Difficulty.Online),
            turns = game.Add(new Turns { Eye = camera }),
            squares = cells,
            lights = lights,
            trays = CellBoard.MakeTrays(),
        });
    }
}
