using Doravix.Engine;

namespace Harrowmint.Doravix.HammerHit;

/// <summary>What a hit is worth, by how straight the pendulum hangs.</summary>
public static class StrikerScore
{
    public const int Best = 100;

    /// <summary>90 when it hangs straight, 0 at a quarter turn.</summary>
    public static float Angle(float turn) => 90 - MathF.Abs(MathF.IEEERemainder(turn, 360));

    public static float Raw(float turn) => Math.Clamp(Angle(turn) / 90, 0, 1) * Best;

    /// <param name="curve">Worth by the raw part, both from 0 to 1.</param>
    public static int Curved(float turn, Curve curve) => (int)Math.Clamp(curve.At(Raw(turn) / Best) * Best, 0, Best);

    /// <summary>The swinging score has reached a target, or has just passed it.</summary>
    public static bool Crosses(int before, int now, float target) => now < target == before > target;
}
