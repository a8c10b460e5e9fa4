/*
 * Describes the sushi game in one Gioco value: SushiTemplate builds the scene, SushiTutorial
 * supplies the header and steps, and each call of persona makes a new SushiPerson.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Sushi;

public static class SushiGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "72_SUSHI",
        template = SushiTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = SushiTutorial.Header,
        tutorial = SushiTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new SushiPerson(),
    };
}
