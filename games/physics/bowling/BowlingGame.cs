/*
 * Describes the bowling game in one shared object that joins its scene builder, tutorial, header
 * and scripted player.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

public static class BowlingGame
{
    /// <summary>
    /// persona is a factory, so each call gives a player with its own aim and throwing state.
    /// </summary>
    public static readonly Gioco Gioco = new()
    {
        id = "16_BOWLING",
        template = BowlingTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        turnSignInMiddle = true,
        immagineHeader = BowlingArt.Header,
        tutorial = BowlingTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        musica = Music.Stadium,
        persona = () => new BowlingPerson(),
    };
}
