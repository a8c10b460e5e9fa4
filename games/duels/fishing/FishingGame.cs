/*
 * Describes the duel as a single Gioco value that ties its scene, tutorial, keys, looks and music
 * together; persona makes a new FishingPerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

public static class FishingGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "60_FISHING",
        template = FishingTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = FishingTutorial.Header,
        tutorial = FishingTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new FishingPerson(),
    };
}
