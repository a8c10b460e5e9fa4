/*
 * Describes the game to the collection in one shared entry, tying the template that builds the
 * scene to its header, tutorial, look and music, and making a new scripted person on request.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FourInARow;

public static class FourInARowGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "10_FOURINAROW",
        template = FourInARowTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = FourInARowArt.Header,
        tutorial = FourInARowTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new FourInARowPerson(),
    };
}
