/*
 * Describes carrom to the rest of the program: its id, the template that builds it, its looks and
 * music, and a factory for its automatic player.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

public static class CarromGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "23_CARROM",
        template = CarromTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = CarromArt.Header,
        tutorial = CarromTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new CarromPerson(),
    };
}
