namespace Harrowmint.Doravix.Diamante;

/// <summary>What a hand finds when it arrives.</summary>
public enum Presa { Diamante, Glass, Nothing }
