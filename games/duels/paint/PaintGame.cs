using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

public static class PaintGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "36_PAINT",
        template = PaintTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Directions,
        immagineHeader = PaintTutorial.Header,
        tutorial = PaintTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        tramaSfondoGioco = Pattern.Plain,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new PaintPerson(),
    };
}
