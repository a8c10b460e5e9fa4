using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Toys;

/// <summary>Lies straight below its parent on the screen, whichever way that turns.</summary>
internal sealed class FallingShadow : Component
{
    public required float Depth { get; init; }

    protected override void LateFrame()
    {
        Transform.Position2 = Transform.Parent!.Position2 - new Vector2(0, Depth);
        Transform.Angle = 0;
    }
}
