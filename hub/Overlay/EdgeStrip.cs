using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Both scores in a row, with a gap for the way out between them.</summary>
internal sealed class EdgeStrip : Component
{
    private const float Distance = 112;

    public required UiBox Red { get; init; }
    public required UiBox Blue { get; init; }

    /// <param name="lies">Side by side instead of one above the other.</param>
    public void Arrange(bool lies)
    {
        Vector2 way = lies ? new(-Distance, 0) : new(0, -Distance);
        (Red.Offset, Blue.Offset) = (way, -way);
    }
}
