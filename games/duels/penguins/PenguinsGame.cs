/*
 * Describes the duel to the engine: how its scene is built, which pictures explain it, how it
 * looks and sounds, and a factory that makes a new scripted person at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

public static class PenguinsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "46_PENGUINS",
        template = PenguinsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = PenguinsTutorial.Header,
        tutorial = PenguinsTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new PenguinsPerson(),
    };
}
