/*
 * Registers the money duel as data: the template that builds its scene, the tutorial that draws
 * its card and steps, and a factory that makes a new bot on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

public static class MoneyGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "63_MONEY",
        template = MoneyTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Pointer,
        immagineHeader = MoneyTutorial.Header,
        tutorial = MoneyTutorial.Steps,
        coloreSfondoGioco = Palette.Lilac,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new MoneyPerson(),
    };
}
