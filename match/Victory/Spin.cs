using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Screens;

/// <summary>Turns rays slowly and evenly, also while the game stands still. They reach into every corner, whatever becomes of the window.</summary>
internal sealed class Spin : Component
{
    public float DegreesPerSecond { get; init; } = 7;

    protected override void Created() => Reach();

    protected override void Frame()
    {
        Transform.LocalAngle += DegreesPerSecond * World.Clock.UnscaledDeltaTime;
        Reach();
    }

    private void Reach() =>
        Transform.LocalScale = new(MathF.Max(1, 1.05f * new Vector2(WideGround.WidthIn(World), World.Screen.Height).Length() / VictoryArt.Rays.Width));
}
