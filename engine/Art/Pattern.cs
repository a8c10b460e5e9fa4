namespace Doravix.Engine;

public enum Pattern { Plain, Dots, Stripes, Checks, Rays, Waves, Shapes }
