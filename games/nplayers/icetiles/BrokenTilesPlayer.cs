/*
 * Turns the stick into movement: a press sets the body's velocity outright and swings the lantern
 * towards the same way, a release stops it, and the physics step stops a penguin that is dead or
 * may not be moved.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>A penguin that follows somebody's stick.</summary>
public sealed class BrokenTilesPlayer : BrokenTilesEntity
{
    /// <summary>Units a second.</summary>
    public required float moveVelocity { get; init; }

    /// <summary>Seconds in which the lantern turns to a new way.</summary>
    public required float rotateDuration { get; init; }

    public void OnButtonPress(Vector2 direction)
    {
        if (isFalling || isSpawning || isDead || !brokenTilesController.canTap || direction == Vector2.Zero) return;
        Vector2 way = Vector2.Normalize(direction);
        penguin.myRigidbody.Velocity = way * moveVelocity;
        Transform lantern = penguin.lantern;
        // Closes a share of the gap that depends on the time passed: at 1/60 s and a
        // rotateDuration of .1 that is 1 - e^(-1/3), about .28 a frame.
        Vector3 up = Vector3.Lerp(lantern.Up, new(way, 0), 1 - MathF.Exp(-2 * World.Clock.DeltaTime / rotateDuration));
        // Two opposite ways can blend to almost nothing, which points nowhere, so the lantern then
        // keeps its old direction.
        if (up.LengthSquared() > 1e-4f) lantern.Up = up;
    }

    public void OnButtonRelease() => Stop();

    protected override void PhysicsStep()
    {
        if (!brokenTilesController.canTap || isDead) Stop();
    }
}
