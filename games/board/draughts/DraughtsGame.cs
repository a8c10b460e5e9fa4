/*
 * Describes draughts to the engine as one shared Gioco, whose template builds the scene and whose
 * persona makes a new DraughtsPerson for each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Dama;

public static class DraughtsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "3_DRAUGHTS",
        template = DraughtsTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = DraughtsArt.Header,
        tutorial = DraughtsTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Bars,
        pointsAreResult = false,
        musica = Music.Salon,
        persona = () => new DraughtsPerson(),
    };
}
