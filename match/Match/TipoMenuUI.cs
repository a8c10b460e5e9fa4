namespace Harrowmint.Doravix;

/// <summary>What a match shows over its game: points and the way out, or only that.</summary>
public enum TipoMenuUI { Completo, SoloUscita }
