/*
 * Describes the ice game to the engine in one Gioco, which names the scene builder, the card, the
 * tutorial and the settings, and gives a factory that makes a new IceTilesPerson at every call.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BrokenTiles;

public static class IceTilesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "68_ICETILES",
        template = IceTilesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = IceTilesTutorial.Header,
        tutorial = IceTilesTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new IceTilesPerson(),
    };
}
