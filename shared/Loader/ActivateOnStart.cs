using Doravix.Engine;

namespace Harrowmint.Shared.Loader;

/// <summary>Marks an object that sleeps in its scene until the scene has been loaded.</summary>
public sealed class ActivateOnStart : Component;
