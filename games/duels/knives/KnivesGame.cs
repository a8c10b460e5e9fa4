/*
 * Describes the knife duel to the engine: one static Gioco ties scene builder, key, card,
 * tutorial, look and music together, and persona makes a new KnivesPerson on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

public static class KnivesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "38_KNIVES",
        template = KnivesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = KnivesTutorial.Header,
        tutorial = KnivesTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new KnivesPerson(),
    };
}
