using Doravix.Engine;

/// <summary>Marks an object as red's.</summary>
public sealed class TagRosso : Component;
