/*
 * Describes the crown game to the engine: CrownTemplate builds its level, CrownTutorial draws its
 * header and steps, and persona makes a new CrownPerson on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

public static class CrownGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "45_CROWN",
        template = CrownTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = CrownTutorial.Header,
        tutorial = CrownTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new CrownPerson(),
    };
}
