/*
 * Describes the game to the engine in a single shared object: template, header and tutorial are
 * handed over for later use, and persona is a factory that makes a new ChameleonPerson at each
 * call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

public static class ChameleonGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "32_CHAMELEON",
        template = ChameleonTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Pointer,
        immagineHeader = ChameleonTutorial.Header,
        tutorial = ChameleonTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new ChameleonPerson(),
    };
}
