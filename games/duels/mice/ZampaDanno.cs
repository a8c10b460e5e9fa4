using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>Marks the part of a paw that hurts in the moment in which it comes down.</summary>
public sealed class ZampaDanno : Component;
