/*
 * Describes the game to the engine, from the scene's builder to the tutorial; the controller also
 * looks up its shout through this object.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Collapse;

public static class ChainReactionGame
{
    /// <summary>
    /// persona is a factory: each call gives a person with its own attention.
    /// </summary>
    public static readonly Gioco Gioco = new()
    {
        id = "82_CHAINREACTION",
        template = ChainReactionTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = ChainReactionArt.Header,
        tutorial = ChainReactionTutorial.Steps,
        coloreSfondoGioco = Palette.Rose,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new ChainReactionPerson(),
    };
}
