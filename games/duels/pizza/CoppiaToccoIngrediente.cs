namespace Harrowmint.Doravix.Pizza;

/// <summary>Which finger drags which ingredient.</summary>
public readonly record struct CoppiaToccoIngrediente(Tocco tocco, IngredientePizza ingrediente);
