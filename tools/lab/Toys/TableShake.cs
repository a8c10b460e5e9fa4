using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Toys;

/// <summary>Shakes the camera's picture, harder for harder hits, and lets it come to rest within a fifth of a second.</summary>
internal sealed class TableShake : Component
{
    private const float Fade = 12;
    private float strength, phase;

    /// <summary>Strength in world units.</summary>
    public void Hit(float force) => strength = MathF.Max(strength, force);

    protected override void LateFrame()
    {
        if (strength < .002f) strength = 0;
        phase += World.Clock.DeltaTime * 60;
        Transform.LocalPosition = new Vector3(MathF.Sin(phase * 1.9f), MathF.Cos(phase * 2.3f), 0) * strength;
        strength *= MathF.Exp(-Fade * World.Clock.DeltaTime);
    }
}
