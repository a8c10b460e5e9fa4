/*
 * Describes the mouse race to the engine in one object that names its scene builder, tutorial,
 * look and music, with a factory that makes a new MicePerson on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

public static class MiceGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "33_MICE",
        template = MiceTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = MiceTutorial.Header,
        tutorial = MiceTutorial.Steps,
        coloreSfondoGioco = Palette.Rose,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new MicePerson(),
    };
}
