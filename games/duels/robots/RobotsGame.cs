using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

public static class RobotsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "59_ROBOTS",
        template = RobotsTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Directions,
        immagineHeader = RobotsTutorial.Header,
        tutorial = RobotsTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        tramaSfondoGioco = Pattern.Shapes,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new RobotsPerson(),
    };
}
