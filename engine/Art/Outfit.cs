namespace Doravix.Engine;

/// <summary>What a runner wears.</summary>
public enum Outfit { Thief, Guard, Pyjamas }
