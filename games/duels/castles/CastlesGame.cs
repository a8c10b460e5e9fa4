/*
 * Describes the castle duel to the engine: Build lays out its scene, a single button plays it, and
 * persona makes a new CastlesPerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

public static class CastlesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "39_CASTLES",
        template = CastlesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = CastlesTutorial.Header,
        tutorial = CastlesTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new CastlesPerson(),
    };
}
