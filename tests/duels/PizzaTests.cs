/*
 * Checks how ingredients are carried from the bowls to the pizzas by finger, key and bot, and how
 * the bell closes an order. Take presses a bowl and returns the finger that now holds the piece,
 * and Drop moves that finger and lets go; the short waits let the game notice each step on its
 * own. A place on a pizza is null while it is empty. After a bell the pizzas are compared with the
 * order in ingredientiMemory, and the difference is the better side's gain.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Pizza;

namespace Doravix.Games.Duels.Tests;

public sealed class PizzaTests
{
    private readonly MatchTable table = new(PizzaGame.Gioco);

    [Fact]
    public void Both_drag_at_once_and_the_better_pizza_gains_the_difference()
    {
        ControllerPizza game = Begin();
        for (int i = 0; i < 4; i++)
        {
            // Red takes what was ordered for all four places, blue only for the first. That makes
            // 4 right against 1, so red gains 3. In the first round both fingers draw from the
            // same bowl at the same time.
            Finger red = Take(game, game.ingredientiMemory[i]), blue = Take(game, i == 0 ? game.ingredientiMemory[0] : Other(game.ingredientiMemory[i]));
            Drop(red, game.pizzaRossa.posizioni[i].Position2);
            Drop(blue, game.pizzaBlu.posizioni[i].Position2);
        }
        Assert.True(game.pizzaRossa.IsPizzaPiena() && game.pizzaBlu.IsPizzaPiena());
        // Blue rings although its pizza is worse, so the gain follows the pizzas and not the bell.
        Ring(game.pizzaBlu);
        table.Until(() => game.punteggioRosso > 0);
        Assert.Equal((3, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void What_falls_on_a_taken_place_replaces_it_and_what_falls_beside_the_pizza_is_gone()
    {
        ControllerPizza game = Begin();
        Vector2 place = game.pizzaRossa.posizioni[0].Position2;
        Drop(Take(game, TipoIngredientePizza.Salame), place);
        IngredientePizza first = game.pizzaRossa.ingredientiSullaPizza[0]!;
        Drop(Take(game, TipoIngredientePizza.Fungo), place);
        Assert.Equal((false, TipoIngredientePizza.Fungo), (first.GameObject.ActiveSelf, game.pizzaRossa.ingredientiSullaPizza[0]!.tipoIngrediente));
        // Pressing the place picks the mushroom up again; let go at y -9.6 it lands beside the
        // pizza and its place becomes null.
        Drop(table.Press(place), new(0, -9.6f));
        Assert.All(game.pizzaRossa.ingredientiSullaPizza, Assert.Null);
    }

    [Fact]
    public void A_bell_takes_away_what_is_still_dragged_and_another_order_follows_a_tie()
    {
        ControllerPizza game = Begin();
        Finger late = Take(game, TipoIngredientePizza.Salame);
        Ring(game.pizzaRossa);
        // The finger still lets go over a valid place, but the bell has already taken its piece,
        // so the pizza stays empty.
        Drop(late, game.pizzaRossa.posizioni[0].Position2);
        Assert.All(game.pizzaRossa.ingredientiSullaPizza, Assert.Null);
        // Two empty pizzas tie. The bell must first be reset and play open again before the score
        // is read, which shows that the round went on without a point.
        table.Until(() => !game.isCampanelloSuonato);
        table.Until(() => game.canTap);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    /// <summary>The pointer jumps: from the bowls, a held ingredient can only go to a place.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Keys_carry_an_ingredient_from_a_bowl_to_the_pizza_held_or_tapped(bool byTaps)
    {
        ControllerPizza game = Begin();
        InputStream input = table.World.Input;
        Strike(Key.W);
        for (int i = 0; i < 3; i++) Strike(Key.W);
        // A tap presses and releases Space at once and needs a second tap to put the piece down;
        // in the held case the release does that.
        if (byTaps) Strike(Key.Space);
        else input.Press(Key.Space);
        // Who holds it is as quick as who taps.
        table.Wait(.05f);
        Assert.True(game.IsInHand(Seat.Red));
        Strike(Key.S);
        if (byTaps) Strike(Key.Space);
        else input.Release(Key.Space);
        table.Wait(.2f);
        Assert.Single(game.pizzaRossa.ingredientiSullaPizza, one => one is not null);

        void Strike(Key key) => table.World.Strike(key, .05f);
    }

    [Fact]
    public void The_bot_rings_though_somebody_filled_its_pizza_while_it_still_carried_the_last_piece()
    {
        ControllerPizza game = Begin(Difficolta.Easy);
        table.Until(() => game.pizzaBlu.ingredientiSullaPizza.Count(one => one is null) == 1);
        // The bot's finger is down, so it is carrying the piece for the last gap when that gap is
        // filled from outside. It must still notice the full pizza and ring.
        table.Until(() => game.GameObject.GetInChildren<FingerCPU>()!.toccoCPU.haPremuto);
        Drop(Take(game, TipoIngredientePizza.Salame), game.pizzaBlu.posizioni[3].Position2);
        table.Until(() => game.isCampanelloSuonato);
    }

    /// <summary>
    /// The result differs from the kind given in each case: a mushroom becomes salami and
    /// everything else a mushroom.
    /// </summary>
    private static TipoIngredientePizza Other(TipoIngredientePizza kind) => kind == TipoIngredientePizza.Fungo ? TipoIngredientePizza.Salame : TipoIngredientePizza.Fungo;

    private ControllerPizza Begin(Difficolta? against = null)
    {
        ControllerPizza game = table.Open<ControllerPizza>(against);
        table.Until(() => game.inizializzato);
        table.Until(() => game.canTap);
        return game;
    }

    private Finger Take(ControllerPizza game, TipoIngredientePizza kind)
    {
        Finger finger = table.Press(game.contenitoriIngredienti.First(bowl => bowl.tipoIngrediente == kind).Transform.Position2);
        table.Wait(.05f);
        return finger;
    }

    private void Drop(Finger finger, Vector2 place)
    {
        table.Wait(.05f);
        table.World.Input.Move(finger, table.OnScreen(place));
        table.Wait(.05f);
        table.World.Input.Release(finger);
        table.Wait(.05f);
    }

    private void Ring(Pizza pizza)
    {
        table.World.Input.Release(table.Press(pizza.campanello.Transform.Position2));
        table.Wait(.1f);
    }
}
