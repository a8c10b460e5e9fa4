namespace Doravix.Art;

/// <summary>What a runner wears.</summary>
public enum Outfit { Thief, Guard, Pyjamas }
