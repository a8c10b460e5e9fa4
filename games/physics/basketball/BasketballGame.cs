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
        tramaSfondoGioco = Pattern.Dots,
        tasti = GameKeys.Pointer,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new BasketballPerson(),
    };
}
