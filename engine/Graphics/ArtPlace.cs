using System.Numerics;

namespace Doravix.Engine;

/// <summary>Where a picture's art lies in the world.</summary>
/// <param name="Middle">Place of the art's 0,0.</param>
/// <param name="Right">One art unit to the right.</param>
/// <param name="Down">One art unit down.</param>
/// <param name="Half">Half the width and height of the box, in art units.</param>
internal readonly record struct ArtPlace(Vector3 Middle, Vector3 Right, Vector3 Down, Vector2 Half, float Overhang)
{
    /// <summary>World units that an art unit takes, in the direction in which it takes more.</summary>
    public float Unit { get; } = MathF.Sqrt(MathF.Max(Right.LengthSquared(), Down.LengthSquared()));

    /// <summary>Nothing of the picture is further from the middle.</summary>
    public float Radius { get; } = Right.Length() * (Half.X + Overhang) + Down.Length() * (Half.Y + Overhang);

    public Vector3 At(Vector2 art) => Middle + Right * art.X + Down * art.Y;
}
