/*
 * Describes the slapping game to the engine in one static record, which ties together the table's
 * builder, the header, the tutorial steps and a factory for scripted players.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.RedHands;

public static class SlapHandsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "53_SLAPHANDS",
        template = SlapHandsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = SlapHandsArt.Header,
        tutorial = SlapHandsTutorial.Steps,
        coloreSfondoGioco = Palette.Rose,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new SlapHandsPerson(),
    };
}
