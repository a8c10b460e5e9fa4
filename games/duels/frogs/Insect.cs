/*
 * Animates one insect by moving only its two child pictures, so that its collider stays where the
 * insect was put.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rane;

/// <summary>Hangs over the water, beats its wings and wanders about its place.</summary>
public sealed class Insect : Component
{
    private const float Wander = .28f, BeatSeconds = .06f, Rise = .7f;
    private float phase;

    public required Picture WingsDown { get; init; }
    public required Picture WingsUp { get; init; }
    public required SpriteRenderer figure { get; init; }
    public required SpriteRenderer ombra { get; init; }

    protected override void OnEnabled()
    {
        // All insects read the same clock, so a phase drawn at each enabling keeps them from
        // drifting in step.
        phase = World.Random.Between(0, MathF.Tau);
        GameObject.Appari();
    }

    protected override void Frame()
    {
        double now = World.Clock.Time;
        // At .13 seconds the division gives 2.17, cut to 2, which is even, so the wings are down.
        figure.Picture = ombra.Picture = (int)(now / BeatSeconds) % 2 == 0 ? WingsDown : WingsUp;
        float t = (float)now * 2 + phase;
        Vector3 place = new(MathF.Sin(t) * Wander, MathF.Sin(t * 1.7f) * Wander, 0);
        figure.Transform.LocalPosition = place;
        ombra.Transform.LocalPosition = place - new Vector3(0, Rise, 0);
        figure.Transform.LocalAngle = ombra.Transform.LocalAngle = MathF.Cos(t) * 18;
    }
}
