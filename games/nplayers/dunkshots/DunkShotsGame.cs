/*
 * Describes the game to the platform: its id, looks and music, DunkShotsTemplate.Build to set up
 * its objects, and a factory that makes a new DunkShotsPerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

public static class DunkShotsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "73_DUNKSHOTS",
        template = DunkShotsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = DunkShotsTutorial.Header,
        tutorial = DunkShotsTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new DunkShotsPerson(),
    };
}
