/*
 * Describes air hockey as one static Gioco that links scene, art, tutorial and scripted player;
 * ControllerHockey also takes the text of its goal shout from it.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.AirHockey;

public static class AirHockeyGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "15_AIRHOCKEY",
        template = AirHockeyTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = AirHockeyArt.Header,
        tutorial = AirHockeyTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        keys = GameKeys.Directions,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new AirHockeyPerson(),
    };
}
