using Doravix.Engine;

namespace Harrowmint.Doravix.Dama;

public static class DraughtsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "3_DRAUGHTS",
        template = DraughtsTemplate.Build,
        immagineHeader = DraughtsArt.Header,
        tutorial = DraughtsTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Bars,
        musica = Music.Salon,
        persona = () => new DraughtsPerson(),
    };
}
