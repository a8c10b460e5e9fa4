/*
 * Describes the arithmetic game in one static object: the template builds its scene, ArithmeticArt
 * and ArithmeticTutorial draw its pictures, and persona makes a new scripted player at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

public static class ArithmeticGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "83_ARITHMETIC",
        template = ArithmeticTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Three,
        immagineHeader = ArithmeticArt.Header,
        tutorial = ArithmeticTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new ArithmeticPerson(),
    };
}
