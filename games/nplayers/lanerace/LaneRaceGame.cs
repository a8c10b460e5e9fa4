/*
 * Registers the race with the app: its identity and look, the builder that fills the scene, the
 * tutorial, and a LaneRacePerson made anew on each call to play a seat by swiping.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.ZezidOror;

public static class LaneRaceGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "71_LANERACE",
        template = LaneRaceTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = LaneRaceTutorial.Header,
        tutorial = LaneRaceTutorial.Steps,
        coloreSfondoGioco = Palette.Rose,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Chase,
        persona = () => new LaneRacePerson(),
    };
}
