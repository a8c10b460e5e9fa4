using System.Numerics;
using SkiaSharp;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>A toy that stands on a track: a brick or, without a colour, a cardboard tube as wide as it is high.</summary>
internal readonly record struct Piece(Vector2 Place, Vector2 Size, SKColor? Color = null, float Angle = 0)
{
    /// <summary>The same piece as the player at the other end sees it.</summary>
    public Piece Opposite => this with { Place = -Place };
}
