/*
 * Describes the frog duel to the engine in one static object: how to build its scene, which
 * pictures explain it, and how to make its scripted player, created anew on each call of persona.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rane;

public static class FrogsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "34_FROGS",
        template = FrogsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = FrogsTutorial.Header,
        tutorial = FrogsTutorial.Steps,
        coloreSfondoGioco = Palette.Lagoon,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new FrogsPerson(),
    };
}
