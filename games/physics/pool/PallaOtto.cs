using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>The black: its number turns as it rolls.</summary>
public sealed class PallaOtto : Component
{
    public required Body2D myRigidbody { get; init; }
    public required Transform scritta { get; init; }

    protected override void Frame() => scritta.LocalAngle += myRigidbody.Velocity.Length();
}
