using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Sushi;

public static class SushiGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "72_SUSHI",
        template = SushiTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = SushiTutorial.Header,
        tutorial = SushiTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        tramaSfondoGioco = Pattern.Waves,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new SushiPerson(),
    };
}
