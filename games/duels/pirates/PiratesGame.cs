/*
 * Registers the duel with the platform: Build lays out the level, the tutorial explains it, and
 * persona makes a new scripted player per call, as each keeps its own finger.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pirati;

public static class PiratesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "43_PIRATES",
        template = PiratesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Sides,
        immagineHeader = PiratesTutorial.Header,
        tutorial = PiratesTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new PiratesPerson(),
    };
}
