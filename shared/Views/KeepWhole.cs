using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Shrinks what was laid out for the usual screen, so that all of it shows on one that is less high.</summary>
public sealed class KeepWhole : Component
{
    private const float UsualHeight = 1920;
    private int fitted = -1;

    protected override void Created() => Fit();
    protected override void Frame() => Fit();

    private void Fit()
    {
        if (fitted == World.Screen.Version) return;
        fitted = World.Screen.Version;
        Transform.LocalScale = new(MathF.Min(1, World.Screen.Height / UsualHeight));
    }
}
