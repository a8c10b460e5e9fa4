namespace Doravix.Engine;

/// <summary>The tone-on-tone drawing of a ground.</summary>
public enum Pattern { Plain, Dots, Stripes, Checks, Rays, Waves, Shapes }
