using Doravix.Engine;

namespace Harrowmint.Doravix.Astronavi;

/// <summary>Turns for ever.</summary>
public sealed class Vortex : Component
{
    /// <summary>Degrees a second, counter-clockwise.</summary>
    public required float velocita { get; init; }

    protected override void Frame() => Transform.LocalAngle += velocita * World.Clock.DeltaTime;
}
