/*
 * Registers the beach ball game as one Gioco entry that ties together its builder, header,
 * tutorial, look and scripted player.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BallHit;

public static class BeachBallGame
{
    /// <summary>
    /// The persona is a function, so each call makes a BeachBallPerson with its own state.
    /// </summary>
    public static readonly Gioco Gioco = new()
    {
        id = "28_BEACHBALL",
        template = BeachBallTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = BeachBallArt.Header,
        tutorial = BeachBallTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new BeachBallPerson(),
    };
}
