/*
 * Cheer fills joy, and Frame counts it down while it moves the heads, which also sway a little
 * when there is nothing to cheer.
 */
using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Sits before the stage and leaps up at goals, in real time.</summary>
public sealed class Audience : Component
{
    private const float Seconds = 1.6f, HopSeconds = .32f, Height = .55f, Sway = .05f;
    private float joy;

    public required IReadOnlyList<Transform> Heads { get; init; }

    public void Cheer() => joy = Seconds;

    protected override void Frame()
    {
        joy = MathF.Max(joy - World.Clock.UnscaledDeltaTime, 0);
        float time = (float)World.Clock.UnscaledTime;
        for (int i = 0; i < Heads.Count; i++)
        {
            // Hops keep their full height until joy falls below 1, then fade out; i shifts the
            // beat from head to head.
            float hop = MathF.Abs(MathF.Sin((time / HopSeconds + i * .37f) * MathF.PI)) * Height * MathF.Min(joy, 1);
            Heads[i].LocalPosition = new(0, hop + Sway * MathF.Sin(time * 2 + i * 1.7f), 0);
        }
    }
}
