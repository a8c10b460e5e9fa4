/*
 * Describes the pizza duel to the engine in one static Gioco: PizzaTemplate.Build lays out the
 * scene, PizzaTutorial supplies card and steps, and each call of persona makes a fresh
 * PizzaPerson.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

public static class PizzaGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "61_PIZZA",
        template = PizzaTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Pointer,
        immagineHeader = PizzaTutorial.Header,
        tutorial = PizzaTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        musica = Music.Party,
        persona = () => new PizzaPerson(),
    };
}
