/*
 * Describes the hippo duel to the engine: how its level is built, taught and dressed. Sand, Rays
 * and the Ground seats are given again in HipposTemplate.Build, so change both together.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

public static class HipposGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "35_HIPPOS",
        template = HipposTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = HipposTutorial.Header,
        tutorial = HipposTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new HipposPerson(),
    };
}
