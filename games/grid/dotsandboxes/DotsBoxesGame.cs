/*
 * Describes the dots-and-boxes game to the engine in one shared object: the template builds the
 * board, and the persona factory makes a new scripted player at each call.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.DotsBoxes;

public static class DotsBoxesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "11_DOTSANDBOXES",
        template = DotsBoxesTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = DotsBoxesArt.Header,
        tutorial = DotsBoxesTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new DotsBoxesPerson(),
    };
}
