using System.Numerics;

namespace Doravix.Engine;

/// <summary>Draws that games need, from whichever source of chance they are given.</summary>
public static class Chance
{
    /// <summary>Uniform, both ends possible.</summary>
    public static float Between(this Random random, float low, float high) => low + random.NextSingle() * (high - low);

    /// <summary>Evenly spread over the unit sphere.</summary>
    public static Vector3 Direction(Random random)
    {
        float z = random.Between(-1, 1), around = random.Between(0, MathF.Tau), flat = MathF.Sqrt(MathF.Max(0, 1 - z * z));
        return new(MathF.Cos(around) * flat, MathF.Sin(around) * flat, z);
    }
}
