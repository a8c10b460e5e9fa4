namespace Doravix.Engine;

/// <summary>
/// Flat things cover what was drawn before. Solids hide each other as they lie in space. Shells are hidden by solids but hide nothing.
/// </summary>
internal enum DepthMode { Flat, Solid, Shell }
