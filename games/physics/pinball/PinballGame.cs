/*
 * Describes pinball to the engine: how it is built, drawn, taught and accompanied, and how to make
 * a new scripted player whenever one is asked for.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

public static class PinballGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "24_PINBALL",
        template = PinballTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = PinballArt.Header,
        tutorial = PinballTutorial.Steps,
        coloreSfondoGioco = Palette.Night,
        backgroundPattern = Pattern.Dots,
        keys = GameKeys.Sides,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new PinballPerson(),
    };
}
