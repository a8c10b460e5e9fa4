using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

public static class SnakesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "37_SNAKES",
        template = SnakesTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Directions,
        immagineHeader = SnakesTutorial.Header,
        tutorial = SnakesTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        tramaSfondoGioco = Pattern.Dots,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new SnakesPerson(),
    };
}
