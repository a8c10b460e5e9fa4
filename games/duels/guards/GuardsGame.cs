/*
 * Describes the duel to the engine in one static Gioco: its builder, controls, tutorial and look,
 * and a factory that makes a new GuardsPerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

public static class GuardsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "44_GUARDS",
        template = GuardsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = GuardsTutorial.Header,
        tutorial = GuardsTutorial.Steps,
        coloreSfondoGioco = GuardsArt.Ground,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new GuardsPerson(),
    };
}
