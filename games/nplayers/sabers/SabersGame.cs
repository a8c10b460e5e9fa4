using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

public static class SabersGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "70_SABERS",
        template = SabersTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = SabersTutorial.Header,
        tutorial = SabersTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        tramaSfondoGioco = Pattern.Stripes,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new SabersPerson(),
    };
}
