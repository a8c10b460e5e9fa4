using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

public static class CastlesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "39_CASTLES",
        template = CastlesTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = CastlesTutorial.Header,
        tutorial = CastlesTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        tramaSfondoGioco = Pattern.Stripes,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new CastlesPerson(),
    };
}
