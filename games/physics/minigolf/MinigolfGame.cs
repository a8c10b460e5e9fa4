/*
 * Describes the minigolf in one shared record: the template's build method, header, tutorial and
 * looks, and a factory that makes a new computer player at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

public static class MinigolfGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "18_MINIGOLF",
        template = MinigolfTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = MinigolfArt.Header,
        tutorial = MinigolfTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        turnSignInMiddle = true,
        musica = Music.Fair,
        persona = () => new MinigolfPerson(),
    };
}
