/*
 * Puts the traffic duel together for the engine; persona makes a new TrafficPerson at each call,
 * because each keeps the car and the sight of its own game.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Traffico;

public static class TrafficGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "47_TRAFFIC",
        template = TrafficTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = TrafficTutorial.Header,
        tutorial = TrafficTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new TrafficPerson(),
    };
}
