using System.Numerics;

namespace Doravix.Engine;

/// <summary>A line without thickness, for grounds and walls. Both sides hold; two edges do not meet each other.</summary>
public sealed class EdgeCollider : Collider2D
{
    private Vector2[] points = [new(-.5f, 0), new(.5f, 0)];
    private bool loop;

    public IReadOnlyList<Vector2> Points { get => points; set { points = [.. value]; Reshape(); } }

    /// <summary>Joins the last point to the first.</summary>
    public bool Loop { get => loop; set { loop = value; Reshape(); } }

    private protected override Piece[] MakePieces()
    {
        var edges = new List<Piece>();
        for (int i = 0; i < (loop ? points.Length : points.Length - 1); i++)
        {
            Vector2 from = points[i], to = points[(i + 1) % points.Length];
            // Closer points than this are one to the solver.
            if (Vector2.DistanceSquared(from, to) > 1e-6f) edges.Add(new([from + Offset, to + Offset], 0));
        }
        return [.. edges];
    }
}
