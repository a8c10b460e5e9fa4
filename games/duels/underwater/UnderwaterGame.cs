using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

public static class UnderwaterGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "50_UNDERWATER",
        template = UnderwaterTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Directions,
        immagineHeader = UnderwaterTutorial.Header,
        tutorial = UnderwaterTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        tramaSfondoGioco = Pattern.Plain,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new UnderwaterPerson(),
    };
}
