/*
 * Describes the game to the engine: the template that builds its scene, its looks and music, its
 * tutorial steps, and a factory that makes a new scripted player on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.TapMatch;

public static class TapMatchGame
{
    public static readonly Gioco Gioco = new()
    {
        id = Levels.Model.TapMatchUser.GAME_ID,
        template = TapMatchTemplate.Build,
        immagineHeader = TapMatchArt.Header,
        coloreSfondoGioco = Palette.Frost,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Edge,
        musica = Music.Calm,
        isSingle = true,
        showMenuNextLevel = true,
        excludeFromTournament = true,
        tutorial = TapMatchTutorial.Steps,
        persona = () => new TapMatchPerson(),
    };
}
