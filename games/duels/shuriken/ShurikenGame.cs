/*
 * Describes the duel to the engine in one static Gioco: Build sets up the field, ShurikenTutorial
 * supplies the card and steps, and persona makes a new scripted player per call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

public static class ShurikenGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "41_SHURIKEN",
        template = ShurikenTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Pointer,
        immagineHeader = ShurikenTutorial.Header,
        tutorial = ShurikenTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new ShurikenPerson(),
    };
}
