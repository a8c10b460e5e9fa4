/*
 * Describes the game to the engine in one shared Gioco: SpinningTopsTemplate.Build sets up the
 * table, and persona makes a new scripted player on each call, which draws its own zeal.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

public static class SpinningTopsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "31_SPINNINGTOPS",
        template = SpinningTopsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = SpinningTopsTutorial.Header,
        tutorial = SpinningTopsTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new SpinningTopsPerson(),
    };
}
