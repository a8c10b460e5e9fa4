using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Measures of the board, in world units from its middle.</summary>
internal static class CarromBoard
{
    public const float HalfWidth = 11.6f, Frame = 1.1f;
    public const float PuckRadius = 1.08f, StrikerRadius = 1.36f, PocketRadius = 1.8f, PocketPlace = 10.25f;

    /// <summary>From the middle to the line from which a side shoots, and how far to the left and right.</summary>
    public const float Baseline = 8.9f, BarLimit = 6.4f;

    /// <summary>Where the bar lies on which a side slides its striker.</summary>
    public const float InputBar = HalfWidth + Frame + 1.65f;

    /// <summary>What the camera shows between the seats.</summary>
    public static readonly Vector2 Field = new((HalfWidth + Frame) * 2 + .3f, (InputBar + 1.4f) * 2);

    /// <summary>Where a puck's middle can lie.</summary>
    public static readonly Bounds Room = Bounds.Around(Vector2.Zero, new((HalfWidth - PuckRadius) * 2));
}
