/*
 * Describes the king-taking chess to the engine as one shared Gioco, from which ControllerScacchi
 * also gets a text; the persona makes a new KingChessPerson for each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Scacchi;

public static class KingChessGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "2_KINGCHESS",
        template = KingChessTemplate.Build,
        // The list already has a chess.
        includeInRelease = false,
        supportsOnlineMode = true,
        immagineHeader = KingChessArt.Header,
        tutorial = KingChessTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Bars,
        pointsAreResult = false,
        musica = Music.Salon,
        persona = () => new KingChessPerson(),
    };
}
