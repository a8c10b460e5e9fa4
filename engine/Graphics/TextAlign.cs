namespace Doravix.Engine;

/// <summary>The part of a line that stands on the given point.</summary>
public enum TextAlign { Left, Center, Right }
