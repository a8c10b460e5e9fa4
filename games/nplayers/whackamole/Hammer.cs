/*
 * Moves one side's hammer frame by frame. Colpisci notes place and time of a blow and jumps there;
 * Frame then picks the goal, first the blow, then the hole the keys aim at, then the rest place
 * kept by Created.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>A side's hammer. It lies at its edge, comes down where its owner hits, and hovers over the hole that their keys have chosen.</summary>
public sealed class Hammer : Component
{
    private const float Raised = 62, HitSeconds = .07f, RestSeconds = .3f, Quickness = 18;
    private static readonly Vector2 handle = new(1.5f, .9f);
    /// <summary>
    /// Infinitely long ago, so no blow is under way at the start.
    /// </summary>
    private double hitAt = double.NegativeInfinity;
    private Vector2 rest, hitPlace;

    public required Player player { get; init; }
    public SeatControl? keys { get; set; }

    public void Colpisci(Vector2 place)
    {
        (hitPlace, hitAt) = (place, World.Clock.Time);
        Transform.Position2 = place + handle;
    }

    protected override void Created() => rest = Transform.Position2;

    protected override void Frame()
    {
        float since = (float)(World.Clock.Time - hitAt);
        bool isHitting = since < HitSeconds + RestSeconds;
        Vector2? aim = keys?.Aim is { } screen ? Camera.Main(World)!.ToWorld(screen).AsVector2() : null;
        Vector2 goal = isHitting ? hitPlace + handle : aim is { } hole ? hole + handle + new Vector2(.3f, .7f) : rest;
        // Depends on the time passed, so the glide is equally quick at any frame rate: at 1/60
        // second it covers about 26% of the way.
        float share = 1 - MathF.Exp(-Quickness * World.Clock.DeltaTime);
        Transform.Position2 = Vector2.Lerp(Transform.Position2, goal, share);
        float angle = isHitting ? Raised * MathF.Min(since / HitSeconds, 1) : aim is null ? 20 : 0;
        Transform.LocalAngle = isHitting ? angle : float.Lerp(Transform.LocalAngle, angle, share);
    }
}
