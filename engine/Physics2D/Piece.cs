using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A convex part of a collider: its corners, counter-clockwise, rounded by a radius. One corner makes a circle, two make a capsule or,
/// without a radius, an edge.
/// </summary>
internal readonly record struct Piece(Vector2[] Corners, float Radius)
{
    /// <summary>Big enough for the solver.</summary>
    public bool IsSolid => Array.TrueForAll(Corners, Library.IsFinite)
        && (Corners.Length == 2 && Radius == 0 ? Vector2.DistanceSquared(Corners[0], Corners[1]) > 1e-5f : Thickness > 1e-3f);

    /// <summary>Half the smallest width.</summary>
    public float Thickness
    {
        get
        {
            if (Corners.Length < 3) return Radius;
            float least = float.PositiveInfinity;
            for (int i = 0; i < Corners.Length; i++)
            {
                Vector2 start = Corners[i], edge = Vector2.Normalize(Corners[(i + 1) % Corners.Length] - start);
                float widest = 0;
                foreach (Vector2 p in Corners) widest = MathF.Max(widest, Vector2.Dot(p - start, new(-edge.Y, edge.X)));
                least = MathF.Min(least, widest);
            }
            return least / 2;
        }
    }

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
