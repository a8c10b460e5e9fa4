/*
 * Describes the chopping duel to the engine in one object that ties together its scene builder,
 * tutorial, look and music; persona is a factory, so each call makes a new LumberjackPerson.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

public static class LumberjackGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "56_LUMBERJACK",
        template = LumberjackTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Sides,
        immagineHeader = LumberjackTutorial.Header,
        tutorial = LumberjackTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new LumberjackPerson(),
    };
}
