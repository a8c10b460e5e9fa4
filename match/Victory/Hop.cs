using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>
/// Jumps for joy, again and again: crouch, leap, land, all with the volume of something soft. What a hero wears does the same with a little
/// more time in the air.
/// </summary>
public sealed class Hop : Component
{
    private const float Crouch = .16f, Land = .62f, Settled = .84f, Squash = .16f, Stretch = .1f;
    private Vector3 home;
    private double begin;

    /// <summary>Seconds of one jump with its pause.</summary>
    public float Period { get; init; } = .95f;
    public float Height { get; init; } = 70;

    /// <summary>Share of the period by which it lands later.</summary>
    public float Hangs { get; init; }

    /// <summary>Degrees that it tips over in the air.</summary>
    public float Tips { get; init; }
    public float Delay { get; init; }

    protected override void Started() => (home, begin) = (Transform.LocalPosition, World.Clock.UnscaledTime + Delay);

    protected override void Frame()
    {
        float time = (float)(World.Clock.UnscaledTime - begin);
        if (time < 0) return;
        int jump = (int)(time / Period);
        float phase = time / Period - jump, land = Land + Hangs, squash = 0, rise = 0;
        if (phase < Crouch) squash = -Squash * MathF.Sin(phase / Crouch * MathF.PI / 2);
        else if (phase < land)
        {
            float air = (phase - Crouch) / (land - Crouch);
            rise = 4 * air * (1 - air);
            squash = Stretch * (1 - air * 2) * (1 - air);
        }
        else if (phase < Settled) squash = -Squash * MathF.Sin((phase - land) / (Settled - land) * MathF.PI);
        Transform.LocalPosition = home + new Vector3(0, rise * Height * (1 + Hangs * 2), 0);
        Transform.LocalScale = new Vector3(1 - squash, 1 + squash, 1);
        Transform.LocalAngle = rise * Tips * (jump % 2 == 0 ? 1 : -1);
    }
}
