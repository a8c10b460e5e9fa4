/*
 * Describes the mill game to the engine in one shared object: its template callback builds the
 * board, and MillPanel looks up its hint texts through the same object.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Mill;

public static class MillGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "5_MILL",
        template = MillTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = MillArt.Header,
        tutorial = MillTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Bars,
        pointsAreResult = false,
        musica = Music.Salon,
        persona = () => new MillPerson(),
    };
}
