using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>The cloth of a bag full of beans: a cushion that sags wherever nothing is under it.</summary>
internal sealed class BagCloth
{
    private const int Cells = 12, Points = (Cells + 1) * (Cells + 1);
    private const float Height = .17f, Squareness = .22f, Crease = .1f, Shortening = .55f, Depth = .9f;
    private readonly Vector3[] rest = new Vector3[Points * 2];

    public BagCloth(float size)
    {
        var points = new MeshPoint[Points * 2];
        var triangles = new List<ushort>();
        for (int row = 0; row <= Cells; row++)
        {
            for (int column = 0; column <= Cells; column++)
            {
                Vector2 at = new Vector2(column, row) / Cells, from = at * 2 - Vector2.One;
                // A square whose corners are rounded off.
                Vector2 place = new(from.X * (1 - Squareness * from.Y * from.Y * MathF.Abs(from.X)), -from.Y * (1 - Squareness * from.X * from.X * MathF.Abs(from.Y)));
                float rise = Height * MathF.Sqrt((1 - from.X * from.X) * (1 - from.Y * from.Y));
                int i = row * (Cells + 1) + column;
                rest[i] = new(place * size / 2, -rise * size);
                rest[i + Points] = rest[i] with { Z = -rest[i].Z };
                points[i] = points[i + Points] = new(default, default, at);
                if (row == Cells || column == Cells) continue;
                int below = i + Cells + 1;
                foreach (int corner in (ReadOnlySpan<int>)[i, i + 1, below + 1, i, below + 1, below]) triangles.Add((ushort)corner);
                foreach (int corner in (ReadOnlySpan<int>)[i, below + 1, i + 1, i, below, below + 1]) triangles.Add((ushort)(corner + Points));
            }
        }
        Mesh = new(points, [.. triangles], size);
        Fold(0, static _ => Vector2.Zero);
    }

    public Mesh Mesh { get; }

    /// <summary>Lays the cloth over what is under it.</summary>
    /// <param name="intensity">0 is a stiff bag in the air.</param>
    /// <param name="hangs">For a place of the cloth how far, and which way, it reaches over an edge.</param>
    public void Fold(float intensity, Func<Vector2, Vector2> hangs)
    {
        Span<MeshPoint> points = Mesh.Points;
        for (int i = 0; i < points.Length; i++)
        {
            Vector3 place = rest[i];
            Vector2 over = hangs(new(place.X, place.Y)) * intensity;
            // The beans slide to both ends.
            float crease = Crease * intensity * MathF.Exp(-place.X * place.X * 6);
            points[i] = points[i] with { Position = place + new Vector3(-over * Shortening, over.Length() * Depth + crease * (i < Points ? 1 : -1)) };
        }
        Mesh.Smooth();
    }
}
