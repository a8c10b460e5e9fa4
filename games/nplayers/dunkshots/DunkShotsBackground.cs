using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>A row of tiles that slides past a view, the slower the further away it is, and never ends.</summary>
public sealed class DunkShotsBackground : Component
{
    /// <summary>0 stands still in the view, 1 in the world.</summary>
    public required float parallaxFactor { get; init; }

    /// <summary>Of one tile.</summary>
    public required float width { get; init; }

    protected override void LateFrame() => Transform.LocalPosition = Transform.LocalPosition with { X = -(Transform.Parent!.LocalPosition.X * parallaxFactor % width) };
}
