using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

public static class MoneyGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "63_MONEY",
        template = MoneyTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Pointer,
        immagineHeader = MoneyTutorial.Header,
        tutorial = MoneyTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        tramaSfondoGioco = Pattern.Rays,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new MoneyPerson(),
    };
}
