/*
 * Describes the duel to the engine in one static object: Build lays out the scene, and persona is
 * a factory, so each call gives a fresh bot with its own favourite figure.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.RockPaperScissors;

public static class RockPaperScissorsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "52_ROCKPAPERSCISSORS",
        template = RockPaperScissorsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Three,
        immagineHeader = RockPaperScissorsArt.Header,
        tutorial = RockPaperScissorsTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new RockPaperScissorsPerson(),
    };
}
