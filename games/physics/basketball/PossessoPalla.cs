namespace Harrowmint.Doravix.Basket;

/// <summary>Who holds or last took the ball.</summary>
public enum PossessoPalla { Nessuno, Rosso, Blu }
