/*
 * Describes the duel to the engine in one static object: how to build it, its tutorial, look and
 * keys, and a new DiscoPerson per call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

public static class DiscoGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "65_DISCO",
        template = DiscoTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Sides,
        immagineHeader = DiscoTutorial.Header,
        tutorial = DiscoTutorial.Steps,
        coloreSfondoGioco = Palette.Night,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Ground,
        persona = () => new DiscoPerson(),
    };
}
