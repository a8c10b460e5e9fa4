/*
 * Describes the spike game to the program that runs it: the template that builds its scene, the
 * pictures that explain it, and a function that makes a new scripted person on each call.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.SpikeAttacks;

public static class SpikesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "67_SPIKES",
        template = SpikesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = SpikesTutorial.Header,
        tutorial = SpikesTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new SpikesPerson(),
    };
}
