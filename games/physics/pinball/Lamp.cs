/*
 * Sets a lamp to full light while the ball is within reach and lets it fade afterwards.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

/// <summary>Lights up when the ball is near, and fades.</summary>
public sealed class Lamp : Component
{
    private const float Reach = .75f, Fading = 1.6f, Dim = .16f;
    private float light;

    public required Transform pallina { get; init; }
    public required SpriteRenderer luce { get; init; }

    protected override void Frame()
    {
        float before = light;
        // Losing 1.6 a second, a full lamp is dim again after .625 seconds.
        light = MathF.Max(light - Fading * World.Clock.DeltaTime, 0);
        if (System.Numerics.Vector2.Distance(pallina.Position2, Transform.Position2) < Reach) light = 1;
        if (light != before) luce.Color = luce.Color.WithAlpha(Dim + (1 - Dim) * light);
    }
}
