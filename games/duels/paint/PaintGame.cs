/*
 * Describes the painting duel to the engine in one shared Gioco, which points to the level
 * builder, the tutorial and a maker of new scripted players.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

public static class PaintGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "36_PAINT",
        template = PaintTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = PaintTutorial.Header,
        tutorial = PaintTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new PaintPerson(),
    };
}
