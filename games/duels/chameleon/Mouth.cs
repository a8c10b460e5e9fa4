namespace Harrowmint.Doravix.Camaleonti;

/// <summary>What the chameleon's mouth does: it is full while four wings stick out of it.</summary>
public enum Mouth { Closed, Open, Full }
