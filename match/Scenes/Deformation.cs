using System.Numerics;

namespace Harrowmint.Doravix;

/// <summary>The squash of an impact: wide and low at once, back with one overshoot. The volume stays the same.</summary>
public sealed class Deformation
{
    private const float Seconds = .24f, Widest = .18f;
    private float strength, age = Seconds;

    /// <param name="strength">1 is a good hit; negative ones make it tall and thin.</param>
    public void Hit(float strength) => (this.strength, age) = (strength, 0);

    /// <summary>The scale after some more seconds.</summary>
    public Vector2 Step(float seconds)
    {
        if (age >= Seconds) return Vector2.One;
        float left = 1 - age / Seconds, wide = 1 + strength * Widest * left * MathF.Cos((1 - left) * 1.5f * MathF.PI);
        age += seconds;
        return new(wide, 1 / wide);
    }
}
