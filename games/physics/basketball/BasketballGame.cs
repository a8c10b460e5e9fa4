/*
 * Describes the game to the engine in one static Gioco: BasketballTemplate.Build lays out the
 * scene, BasketballTutorial supplies the pictures, and persona makes a new BasketballPerson at
 * each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Basket;

public static class BasketballGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "17_BASKETBALL",
        template = BasketballTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = BasketballArt.Header,
        tutorial = BasketballTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Dots,
        keys = GameKeys.Pointer,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new BasketballPerson(),
    };
}
