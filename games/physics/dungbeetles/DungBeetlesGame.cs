using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

public static class DungBeetlesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "22_DUNGBEETLES",
        template = DungBeetlesTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Directions,
        immagineHeader = DungBeetlesTutorial.Header,
        tutorial = DungBeetlesTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        tramaSfondoGioco = Pattern.Plain,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new DungBeetlesPerson(),
    };
}
