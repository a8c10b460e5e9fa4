using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>Points a figure the way to the crown while that is out of its view.</summary>
public sealed class Compass : Component
{
    public required Transform figure { get; init; }
    public required Transform corona { get; init; }
    public required Camera camera { get; init; }
    public required SpriteRenderer freccia { get; init; }

    /// <summary>From the figure to the arrow.</summary>
    public required float distanza { get; init; }

    protected override void LateFrame()
    {
        Vector2 way = corona.Position2 - figure.Position2, view = camera.ToViewport(corona.Position);
        freccia.Enabled = view.X is < 0 or > 1 || view.Y is < 0 or > 1;
        if (!freccia.Enabled) return;
        Transform.Position2 = figure.Position2 + Vector2.Normalize(way) * distanza;
        Transform.Angle = Rotations.AngleOf(way);
    }
}
