/*
 * Describes the race to the rest of the program in one shared Gioco, which points to the template
 * that builds the scene, the tutorial's pictures and a factory that makes a new ToyCarsPerson on
 * each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Macchinina;

public static class ToyCarsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "51_TOYCARS",
        template = ToyCarsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = ToyCarsTutorial.Header,
        tutorial = ToyCarsTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new ToyCarsPerson(),
    };
}
