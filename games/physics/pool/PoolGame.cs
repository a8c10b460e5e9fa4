/*
 * Describes pool as a single Gioco: PoolTemplate.Build sets up the scene, PoolArt and PoolTutorial
 * supply the pictures, and the persona lambda makes a new PoolPerson whenever it is called.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

public static class PoolGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "14_POOL",
        template = PoolTemplate.Build,
        supportsOnlineMode = true,
        // Who sinks the black ball too early may have more.
        pointsAreResult = false,
        immagineHeader = PoolArt.Header,
        tutorial = PoolTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new PoolPerson(),
    };
}
