using System.Numerics;

namespace Doravix.Engine;

public static class Vectors
{
    /// <summary>The same direction, but no longer than this.</summary>
    public static Vector2 Cap(this Vector2 way, float most)
    {
        float length = way.Length();
        return length > most ? way * (most / length) : way;
    }

    /// <inheritdoc cref="Cap(Vector2, float)"/>
    public static Vector3 Cap(this Vector3 way, float most)
    {
        float length = way.Length();
        return length > most ? way * (most / length) : way;
    }
}
