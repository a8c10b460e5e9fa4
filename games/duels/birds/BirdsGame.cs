using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

public static class BirdsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "55_BIRDS",
        template = BirdsTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = BirdsTutorial.Header,
        tutorial = BirdsTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        tramaSfondoGioco = Pattern.Rays,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new BirdsPerson(),
    };
}
