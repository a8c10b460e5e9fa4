using Doravix.Engine;

namespace Harrowmint.Doravix.Diamante;

public static class DiamondGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "57_DIAMOND",
        template = DiamondTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = DiamondArt.Header,
        tutorial = DiamondTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        tramaSfondoGioco = Pattern.Rays,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new DiamondPerson(),
    };
}
