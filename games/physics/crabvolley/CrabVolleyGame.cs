/*
 * Describes the beach game to the engine in one static object: its id, scene builder, art,
 * tutorial, keys and music, and a factory that makes a new scripted player at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.CrabVolley;

public static class CrabVolleyGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "20_CRABVOLLEY",
        template = CrabVolleyTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = CrabVolleyArt.Header,
        tutorial = CrabVolleyTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        backgroundPattern = Pattern.Waves,
        keys = GameKeys.Directions,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new CrabVolleyPerson(),
    };
}
