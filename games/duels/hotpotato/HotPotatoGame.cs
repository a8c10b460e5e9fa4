/*
 * Describes the potato game to the engine in one static object; its persona is a factory, because
 * each HotPotatoPerson keeps the state of its own play.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HotPotato;

public static class HotPotatoGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "58_HOTPOTATO",
        template = HotPotatoTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = HotPotatoTutorial.Header,
        tutorial = HotPotatoTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new HotPotatoPerson(),
    };
}
