/*
 * Hands out ingredients from a pool at the place of a touch. A new one follows that touch at once;
 * if the pool yields none, the result is null.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>A bowl that never runs empty.</summary>
public sealed class ContenitoreIngrediente : Component
{
    public required TipoIngredientePizza tipoIngrediente { get; init; }
    public required PoolSystem poolIngredienti { get; init; }

    public IngredientePizza? CreaIngrediente(Tocco tocco)
    {
        if (poolIngredienti.Istanzia(tocco.planeWorldPosition)?.Need<IngredientePizza>() is not { } ingrediente) return null;
        VelmaroTween.Punch(GameObject, 1.1f, 1, .2f);
        ingrediente.AssegnaTocco(tocco);
        return ingrediente;
    }
}
