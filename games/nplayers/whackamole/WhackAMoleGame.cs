using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

public static class WhackAMoleGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "76_WHACKAMOLE",
        template = WhackAMoleTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Pointer,
        immagineHeader = WhackAMoleTutorial.Header,
        tutorial = WhackAMoleTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        tramaSfondoGioco = Pattern.Dots,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new WhackAMolePerson(),
    };
}
