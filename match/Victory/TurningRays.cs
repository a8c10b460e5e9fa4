using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Screens;

/// <summary>Rays turn slowly and evenly, also while the game stands still, and reach into every corner, whatever becomes of the window.</summary>
internal sealed class TurningRays : Component
{
    private const float DegreesPerSecond = 7;

    protected override void Created() => Reach();

    protected override void Frame()
    {
        Transform.LocalAngle += DegreesPerSecond * World.Clock.UnscaledDeltaTime;
        Reach();
    }

    private void Reach() =>
        Transform.LocalScale = new(MathF.Max(1, 1.05f * new Vector2(WideGround.WidthIn(World), World.Screen.Height).Length() / VictoryArt.Rays.Width));
}
