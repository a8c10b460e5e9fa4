/*
 * Ties scene builder, tutorial, look, music and scripted player into one Gioco object; persona is
 * a factory, so each call yields a RobotsPerson with a goal and care of its own.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

public static class RobotsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "59_ROBOTS",
        template = RobotsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = RobotsTutorial.Header,
        tutorial = RobotsTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new RobotsPerson(),
    };
}
