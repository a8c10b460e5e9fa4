using Doravix.Engine;

namespace Harrowmint.Doravix.Rane;

public static class FrogsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "34_FROGS",
        template = FrogsTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = FrogsTutorial.Header,
        tutorial = FrogsTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        tramaSfondoGioco = Pattern.Dots,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new FrogsPerson(),
    };
}
