/*
 * Describes the game in one shared Gioco, which ties together its template, header picture,
 * tutorial, colours and music, and makes a new CornholePerson at each call of persona.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

public static class CornholeGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "30_CORNHOLE",
        template = CornholeTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = CornholeArt.Header,
        tutorial = CornholeTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        turnSignInMiddle = true,
        musica = Music.Fair,
        persona = () => new CornholePerson(),
    };
}
