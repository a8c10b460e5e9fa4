using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.OneButtonFootball;

public static class OneButtonFootballGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "29_ONEBUTTONFOOTBALL",
        template = OneButtonFootballTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = TubeManScenes.Header,
        tutorial = TubeManScenes.Steps,
        coloreSfondoGioco = Palette.Lilac,
        tramaSfondoGioco = Pattern.Waves,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new OneButtonFootballPerson(),
    };
}
