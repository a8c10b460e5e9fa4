/*
 * Describes tic-tac-toe to the engine in one static Gioco made from the TicTacToe classes; the
 * table and the scripted person come into being only when template and persona are called.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Tris;

public static class TicTacToeGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "12_TICTACTOE",
        template = TicTacToeTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = TicTacToeArt.Header,
        tutorial = TicTacToeTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new TicTacToePerson(),
    };
}
