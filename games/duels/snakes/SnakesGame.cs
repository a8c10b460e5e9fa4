/*
 * Ties the snake duel together in one Gioco: SnakesTemplate builds the field, SnakesTutorial draws
 * the card and the steps, and persona makes a new SnakesPerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

public static class SnakesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "37_SNAKES",
        template = SnakesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = SnakesTutorial.Header,
        tutorial = SnakesTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new SnakesPerson(),
    };
}
