/*
 * Lists the six toppings, with Nessuno last because its value, 6, is the exclusive bound when
 * PizzaPerson guesses a kind.
 */
namespace Harrowmint.Doravix.Pizza;

public enum TipoIngredientePizza { Pomodoro, Mozzarella, Fungo, Acciuga, Basilico, Salame, Nessuno }
