/*
 * Registers the button football game as one shared description, which hands over the scene builder
 * uncalled, so creating it builds no arena.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.OneButtonFootball;

public static class OneButtonFootballGame
{
    /// <summary>
    /// GoalParty takes its "goal" shout from this same instance; persona is a factory, so each call
    /// makes a new person.
    /// </summary>
    public static readonly Gioco Gioco = new()
    {
        id = "29_ONEBUTTONFOOTBALL",
        template = OneButtonFootballTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = TubeManScenes.Header,
        tutorial = TubeManScenes.Steps,
        coloreSfondoGioco = Palette.Lilac,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new OneButtonFootballPerson(),
    };
}
