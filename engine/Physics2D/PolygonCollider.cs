/*
 * Cuts an outline into convex pieces, because the solver cannot take a hollow shape as a whole. An
 * outline that yields no parts gives a warning and an empty array.
 */
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using Vector2 = System.Numerics.Vector2;

namespace Doravix.Engine;

/// <summary>Any outline that does not cross itself; hollows are allowed, holes are not.</summary>
public sealed class PolygonCollider : Collider2D
{
    private Vector2[] points = [new(-.5f, -.5f), new(.5f, -.5f), new(0, .5f)];

    /// <summary>
    /// Copies the points, so later changes to the given list have no effect until it is assigned
    /// again.
    /// </summary>
    public IReadOnlyList<Vector2> Points { get => points; set { points = [.. value]; Reshape(); } }

    private protected override Piece[] MakePieces()
    {
        var outline = new Vertices(Array.ConvertAll(points, p => (p + Offset).Raw()));
        List<Vertices> parts = Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit);
        if (parts.Count == 0) EngineLog.Warning($"{this} has an outline that no shape can be made of.");
        return [.. parts.Select(part =>
        {
            // Piece expects counter-clockwise corners, whichever way round the outline was given.
            part.ForceCounterClockWise();
            return new Piece([.. part.Select(v => v.Ours())], 0);
        })];
    }
}
