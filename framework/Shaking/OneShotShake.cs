using Doravix.Engine;

/// <summary>A shake to be played whenever it is needed.</summary>
public sealed record OneShotShake(float intensita = .5f, float tempo = .15f, Curve? curva = null);
