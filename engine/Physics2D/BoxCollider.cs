/*
 * Makes one sharp-cornered piece, a rectangle centred on the offset.
 */
using System.Numerics;

namespace Doravix.Engine;

public sealed class BoxCollider : Collider2D
{
    private Vector2 size = Vector2.One;

    public Vector2 Size { get => size; set { size = value; Reshape(); } }

    private protected override Piece[] MakePieces()
    {
        // Negative sizes count as positive; zero becomes 0.002.
        Vector2 half = Vector2.Max(Vector2.Abs(size) / 2, new(1e-3f)), low = Offset - half, high = Offset + half;
        // Counter-clockwise, so Convex's edge normals point outward.
        return [new([low, new(high.X, low.Y), high, new(low.X, high.Y)], 0)];
    }
}
