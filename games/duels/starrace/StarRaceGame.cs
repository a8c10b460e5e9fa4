/*
 * Describes the duel to the engine in one Gioco: the template builds the scene, the tutorial
 * supplies card and steps, and persona makes a fresh StarRacePerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Astronavi;

public static class StarRaceGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "49_STARRACE",
        template = StarRaceTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = StarRaceTutorial.Header,
        tutorial = StarRaceTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new StarRacePerson(),
    };
}
