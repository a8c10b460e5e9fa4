using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FourInARow;

public static class FourInARowGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "10_FOURINAROW",
        template = FourInARowTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = FourInARowArt.Header,
        tutorial = FourInARowTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        tramaSfondoGioco = Pattern.Dots,
        postazioni = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new FourInARowPerson(),
    };
}
