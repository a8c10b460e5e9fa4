using System.Numerics;

namespace Doravix.Engine;

/// <summary>A stick with round ends, upright or lying along the longer measure of its size.</summary>
public sealed class CapsuleCollider : Collider2D
{
    private Vector2 size = new(1, 2);

    public Vector2 Size { get => size; set { size = value; Reshape(); } }

    private protected override Piece[] MakePieces()
    {
        Vector2 whole = Vector2.Max(Vector2.Abs(size), new(2e-3f));
        float radius = MathF.Min(whole.X, whole.Y) / 2;
        Vector2 reach = whole / 2 - new Vector2(radius);
        return [new(reach.LengthSquared() < 1e-8f ? [Offset] : [Offset - reach, Offset + reach], radius)];
    }
}
