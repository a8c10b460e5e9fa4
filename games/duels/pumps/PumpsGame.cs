/*
 * Describes the pumps duel to the engine in one static Gioco: PumpsTemplate.Build makes the scene,
 * PumpsTutorial supplies header and steps, and each call of persona makes a fresh PumpsPerson.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

public static class PumpsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "66_PUMPS",
        template = PumpsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Sides,
        immagineHeader = PumpsTutorial.Header,
        tutorial = PumpsTutorial.Steps,
        coloreSfondoGioco = Palette.Rose,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new PumpsPerson(),
    };
}
