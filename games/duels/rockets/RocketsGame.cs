/*
 * Describes the rockets duel to the engine: its id, its builder, its tutorial and its look. The
 * bot comes as a factory, so each call makes a new RocketsPerson with a care of its own.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

public static class RocketsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "40_ROCKETS",
        template = RocketsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = RocketsTutorial.Header,
        tutorial = RocketsTutorial.Steps,
        coloreSfondoGioco = Palette.Night,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new RocketsPerson(),
    };
}
