/*
 * Describes the duel in one static Gioco: DiamondTemplate.Build furnishes the scene, and each call
 * of persona makes a new DiamondPerson, so that players do not share its reaction and timing.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Diamante;

public static class DiamondGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "57_DIAMOND",
        template = DiamondTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = DiamondArt.Header,
        tutorial = DiamondTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new DiamondPerson(),
    };
}
