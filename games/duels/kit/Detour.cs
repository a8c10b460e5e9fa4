using System.Numerics;

namespace Harrowmint.Doravix;

/// <summary>How bots get round what is in their way.</summary>
internal static class Detour
{
    private static readonly float[] angles = [0, .4f, -.4f, .8f, -.8f, 1.2f, -1.2f, 1.7f, -1.7f, 2.3f, -2.3f, MathF.PI];

    /// <summary>Of all ways around one, the nearest that stays free for some seconds, or else the longest.</summary>
    /// <param name="free">For how many of these seconds a way is free.</param>
    /// <param name="turnsBack">Whether the way back is one of them.</param>
    public static Vector2 Around(Vector2 way, float seconds, Func<Vector2, float, float> free, bool turnsBack)
    {
        (Vector2 best, float longest) = (way, 0);
        foreach (float angle in turnsBack ? angles : angles.AsSpan(0, angles.Length - 1))
        {
            Vector2 other = Turned(way, angle);
            float there = free(other, seconds);
            if (there >= seconds) return other;
            if (there > longest) (best, longest) = (other, there);
        }
        return best;
    }

    public static Vector2 Turned(Vector2 way, float angle) => Vector2.Transform(way, Matrix3x2.CreateRotation(angle));
}
