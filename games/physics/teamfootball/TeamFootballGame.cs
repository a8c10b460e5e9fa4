/*
 * Describes team football as a single Gioco: it names the builder of the scene, the tutorial and a
 * factory for scripted persons. MatchClock fetches its golden goal text through the same instance.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Calcio;

public static class TeamFootballGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "21_TEAMFOOTBALL",
        template = TeamFootballTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = TeamFootballTutorial.Header,
        tutorial = TeamFootballTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new TeamFootballPerson(),
    };
}
