/*
 * Describes the saber game to the engine: how to build it, its keys, tutorial, looks and music.
 * The persona is a function, so each call gives a new SabersPerson with its own reaction time.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

public static class SabersGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "70_SABERS",
        template = SabersTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = SabersTutorial.Header,
        tutorial = SabersTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new SabersPerson(),
    };
}
