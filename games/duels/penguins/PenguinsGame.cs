using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

public static class PenguinsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "46_PENGUINS",
        template = PenguinsTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Directions,
        immagineHeader = PenguinsTutorial.Header,
        tutorial = PenguinsTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        tramaSfondoGioco = Pattern.Plain,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new PenguinsPerson(),
    };
}
