namespace Harrowmint.NPlayers.ZezidOror;

public static class ZezidOrorMath
{
    /// <summary>What lies between two values as the same share lies between two others, and beyond them.</summary>
    public static float Remap(float value, float from1, float to1, float from2, float to2) => from2 + (value - from1) / (to1 - from1) * (to2 - from2);
}
