using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>Measures of the blanket, in world units from its middle.</summary>
public static class CornholeTable
{
    /// <summary>Half the height of the view from afar, and of the one near the board.</summary>
    public const float Far = 25, Near = 15;
    public const float BagSize = 3.3f, HoleRadius = 2.15f;
    public static readonly Vector2 View = new(28, Far * 2), Launch = new(0, -13), Hole = new(0, 14.2f);
    public static readonly Bounds Board = Bounds.Around(new(0, 10.6f), new(12.4f, 17.6f));
}
