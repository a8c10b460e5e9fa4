namespace Harrowmint.Doravix.Pinguini;

/// <summary>On two feet, or on the belly.</summary>
public enum Stato { Camminata, Scivolata }
