using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A convex part of a collider: its corners, counter-clockwise, rounded by a radius. One corner makes a circle, two make a capsule or,
/// without a radius, an edge.
/// </summary>
internal readonly record struct Piece(Vector2[] Corners, float Radius)
{
    /// <summary>The piece in another space. Uneven scales stretch corners; a circle stays round and takes the larger scale.</summary>
    public Piece Into(Matrix3x2 space, Vector2[]? memory = null)
    {
        Vector2[] moved = memory?.Length == Corners.Length ? memory : new Vector2[Corners.Length];
        for (int i = 0; i < moved.Length; i++) moved[i] = Vector2.Transform(Corners[i], space);
        if (moved.Length > 2 && space.GetDeterminant() < 0) Array.Reverse(moved);
        return new(moved, Radius == 0 ? 0 : Radius * Widening(space));
    }

    private float Widening(Matrix3x2 space)
    {
        if (Corners.Length != 2) return MathF.Max(new Vector2(space.M11, space.M12).Length(), new Vector2(space.M21, space.M22).Length());
        Vector2 along = Vector2.Normalize(Corners[1] - Corners[0]);
        return Vector2.TransformNormal(new(-along.Y, along.X), space).Length();
    }
}
