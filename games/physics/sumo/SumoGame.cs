/*
 * Gathers the sumo game's settings in one shared Gioco, which points to the builder, header
 * picture, tutorial steps and scripted person that make up the game.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

public static class SumoGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "13_SUMO",
        template = SumoTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = SumoArt.Header,
        tutorial = SumoTutorial.Steps,
        coloreSfondoGioco = Palette.Rose,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new SumoPerson(),
    };
}
