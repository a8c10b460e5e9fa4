using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>Turns slowly and evenly, also while the game stands still.</summary>
internal sealed class Spin : Component
{
    public float DegreesPerSecond { get; init; } = 7;

    protected override void Frame() => Transform.LocalAngle += DegreesPerSecond * World.Clock.UnscaledDeltaTime;
}
