using Doravix.Engine;

/// <summary>Marks an object as blue's.</summary>
public sealed class TagBlu : Component;
