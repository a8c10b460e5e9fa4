using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>One movement of a saber, from wherever it is to a pose.</summary>
/// <param name="speed">Movements a second.</param>
/// <param name="curve">From the share of the time to that of the way. It may overshoot.</param>
public sealed class SaberAnimation(SaberPose target, float speed, Curve curve)
{
    private SaberPose start;
    private float step = 1;

    public bool IsRunning => step < 1;

    public void StartAnimation(Transform saber) => (start, step) = (new(saber.LocalPosition.AsVector2(), saber.LocalAngle), 0);

    /// <summary>True when it has just come to its end.</summary>
    public bool Advance(Transform saber, float seconds)
    {
        if (!IsRunning) return false;
        step = MathF.Min(step + seconds * speed, 1);
        float share = curve.At(step);
        saber.LocalPosition = new(Vector2.Lerp(start.Place, target.Place, share), 0);
        saber.LocalAngle = start.Angle + MathF.IEEERemainder(target.Angle - start.Angle, 360) * share;
        return !IsRunning;
    }
}
