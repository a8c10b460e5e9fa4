namespace Doravix.Engine;

/// <summary>A piece of a flat surface whose lower and upper ends are level, while its sides may lean.</summary>
public readonly record struct Strip(StripEnd From, StripEnd To, Color Color);
