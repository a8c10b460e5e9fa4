/*
 * Describes the match in one static record: Build adds the tuned controller, StackJumpTutorial
 * supplies the header and steps, and persona makes a new StackJumpPerson at every call.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.StackJump;

public static class StackJumpGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "69_STACKJUMP",
        template = StackJumpTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = StackJumpTutorial.Header,
        tutorial = StackJumpTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new StackJumpPerson(),
    };
}
