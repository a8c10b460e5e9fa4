/*
 * Describes the artillery game to the rest of the program by tying together its template,
 * tutorial, looks and music. persona makes a new ArtilleryPerson per call, because each keeps its
 * own aim and finger.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

public static class ArtilleryGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "74_ARTILLERY",
        template = ArtilleryTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = ArtilleryTutorial.Header,
        tutorial = ArtilleryTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new ArtilleryPerson(),
    };
}
