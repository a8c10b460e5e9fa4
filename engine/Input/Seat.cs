namespace Doravix.Engine;

/// <summary>Where a person sits: Red at the lower edge of the screen, Blue at the upper one.</summary>
public enum Seat { None, Red, Blue }
