using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>A small cloud that has found its victim. It drifts a little, as if it looked for the best place.</summary>
internal sealed class Drizzle : Component
{
    private const float Drift = 26, Seconds = 3.4f;
    private Vector3 home;

    protected override void Started() => home = Transform.LocalPosition;

    protected override void Frame()
    {
        float phase = (float)World.Clock.UnscaledTime / Seconds * MathF.Tau;
        Transform.LocalPosition = home + new Vector3(MathF.Sin(phase) * Drift, MathF.Sin(phase * 2) * Drift / 4, 0);
    }
}
