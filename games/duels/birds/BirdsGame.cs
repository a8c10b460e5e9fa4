/*
 * Describes the bird game in one Gioco, which DuelsGames lists: BirdsTemplate builds the scene,
 * BirdsTutorial supplies the pictures and BirdsPerson plays by script.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

public static class BirdsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "55_BIRDS",
        template = BirdsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = BirdsTutorial.Header,
        tutorial = BirdsTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new BirdsPerson(),
    };
}
