/*
 * Describes tic-tac-toe to the engine in one static Gioco made from the Tris classes, whose
 * template and persona delegates build the table and the scripted person on demand.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Tris;

public static class TicTacToe
{
    public static readonly Gioco Gioco = new()
    {
        id = "12_TICTACTOE",
        template = TrisTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = TrisArt.Header,
        tutorial = TrisTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        postazioni = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new TrisPerson(),
    };
}
