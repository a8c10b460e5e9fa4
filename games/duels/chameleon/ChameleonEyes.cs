using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>Two eyes that follow a dragonfly wherever it goes. While they have none to look at, each looks elsewhere.</summary>
public sealed class ChameleonEyes : Component
{
    private const float Reach = .25f, Quickness = 100, Rolls = 2.2f, Wander = .23f;
    private double rollsUntil;

    public required LibellulaCamaleonte libellula { get; init; }

    /// <summary>The left eye and the right one: the white, and in it the pupil.</summary>
    public required IReadOnlyList<(Transform iride, Transform pupilla)> eyes { get; init; }

    /// <summary>They turn in their sockets for a while, each its own way.</summary>
    public void Roll(float seconds) => rollsUntil = World.Clock.Time + seconds;

    protected override void LateFrame()
    {
        for (int i = 0; i < eyes.Count; i++)
        {
            (Transform iris, Transform pupil) = eyes[i];
            Vector3 way = Vector3.Zero;
            if (World.Clock.Time < rollsUntil || !libellula.isAttiva) way = Turn(i);
            else if (iris.ToLocal(libellula.Transform.Position with { Z = iris.Position.Z }) is var seen && seen.LengthSquared() > 0) way = Vector3.Normalize(seen);
            pupil.LocalPosition += (way * Reach - pupil.LocalPosition) * Math.Clamp(World.Clock.DeltaTime * Quickness, 0, 1);
        }
    }

    private Vector3 Turn(int eye)
    {
        float speed = World.Clock.Time < rollsUntil ? Rolls : Wander;
        (float sin, float cos) = MathF.SinCos((float)World.Clock.Time * speed * MathF.Tau);
        return new(eye == 0 ? cos : -cos, sin, 0);
    }
}
