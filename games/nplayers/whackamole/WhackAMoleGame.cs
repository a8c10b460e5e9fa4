/*
 * Describes the mole game as one static Gioco: Build lays out the scene when template is called,
 * and persona makes a new WhackAMolePerson on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

public static class WhackAMoleGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "76_WHACKAMOLE",
        template = WhackAMoleTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Pointer,
        immagineHeader = WhackAMoleTutorial.Header,
        tutorial = WhackAMoleTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new WhackAMolePerson(),
    };
}
