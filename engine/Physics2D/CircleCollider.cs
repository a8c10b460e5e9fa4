/*
 * Makes a one-corner piece at the offset, its radius held to 0.0001 or more.
 */
namespace Doravix.Engine;

public sealed class CircleCollider : Collider2D
{
    private float radius = .5f;

    public float Radius { get => radius; set { radius = value; Reshape(); } }

    private protected override Piece[] MakePieces() => [new([Offset], MathF.Max(radius, 1e-4f))];
}
