/*
 * Describes the underwater duel to the rest of the program: the template builds its scene, the
 * tutorial class supplies card and steps, and persona makes a new UnderwaterPerson per call, so
 * that none share their state.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

public static class UnderwaterGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "50_UNDERWATER",
        template = UnderwaterTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = UnderwaterTutorial.Header,
        tutorial = UnderwaterTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new UnderwaterPerson(),
    };
}
