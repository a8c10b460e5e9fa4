using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

public static class ArithmeticGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "83_ARITHMETIC",
        template = ArithmeticTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Three,
        immagineHeader = ArithmeticArt.Header,
        tutorial = ArithmeticTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        tramaSfondoGioco = Pattern.Shapes,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new ArithmeticPerson(),
    };
}
