using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Follows a view part of the way up, as things do that are far away.</summary>
public sealed class FarAway : Component
{
    private Vector3 home;

    public required Transform view { get; init; }

    /// <summary>0 stands still in the world, 1 in the view.</summary>
    public required float distance { get; init; }

    protected override void Created() => home = Transform.LocalPosition;
    protected override void LateFrame() => Transform.LocalPosition = home + new Vector3(0, view.LocalPosition.Y * distance, 0);
}
