/*
 * Describes the tug of war in one static object: TugOfWarTemplate.Build lays out the scene,
 * TugOfWarTutorial draws card and steps, and persona makes a new scripted player at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.PullTheRope;

public static class TugOfWarGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "75_TUGOFWAR",
        template = TugOfWarTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = TugOfWarTutorial.Header,
        tutorial = TugOfWarTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new TugOfWarPerson(),
    };
}
