/*
 * Describes air hockey as one static Gioco, with HockeyTemplate.Build for the scene and a new
 * HockeyPerson on each call of persona.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.AirHockey;

public static class AirHockeyDuel
{
    public static readonly Gioco Gioco = new()
    {
        id = "15_AIRHOCKEY",
        template = HockeyTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = HockeyArt.Header,
        tutorial = HockeyTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new HockeyPerson(),
    };
}
