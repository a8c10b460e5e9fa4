namespace Doravix.Engine;

/// <summary>Which way a partly filled picture grows: to the right, up, or clockwise from the top.</summary>
public enum FillMode { Horizontal, Vertical, Radial }
