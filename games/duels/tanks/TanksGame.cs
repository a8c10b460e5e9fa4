/*
 * Describes the tank duel as a Gioco: TanksTemplate.Build lays out the scene, TanksTutorial gives
 * card and steps, and persona makes a new TanksPerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Tank;

public static class TanksGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "48_TANKS",
        template = TanksTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.TwoSticks,
        immagineHeader = TanksTutorial.Header,
        tutorial = TanksTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new TanksPerson(),
    };
}
