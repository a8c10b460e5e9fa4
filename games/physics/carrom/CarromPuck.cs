/*
 * Moves a puck through sliding, knocks, falling and coming back. PhysicsStep sets the drag from
 * the speed until ContactEnter puts a knock's drag in its place, and brings the puck to a full
 * stop after enough slow steps. Pocketed takes it out of the physics for the fall, and ResetPuck
 * undoes that. CarromController watches IsMoving to learn when a play is over, so ConfigurePhysics
 * has to come first.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Carrom;

/// <summary>
/// A puck slides like something heavy on powdered wood: it loses little speed at first and stops firmly. After a knock it keeps the drag of
/// that knock until it rests.
/// </summary>
public sealed class CarromPuck : Component, IContacts2D
{
    private const float StopSeconds = .1f, ReturnSeconds = .25f, FallSeconds = .35f, ShrinkSeconds = 1;
    private CarromPhysics.PuckPhysics physics;
    /// <summary>
    /// While the first is set, the drag of the knock stands; the second keeps a puck at rest from
    /// being stopped again and again.
    /// </summary>
    private bool applyingImpactDrag, startedMoving;
    private float stoppedTimer;

    public required PuckType Type { get; init; }
    public required Body2D puckRigidbody { get; init; }
    public required Collider2D puckCollider { get; init; }
    public required Transform puckRotatingIcon { get; init; }

    /// <summary>Off the board.</summary>
    public bool IsPocketed { get; private set; }
    public bool IsMoving => puckRigidbody.Velocity.Length() >= physics.VelocityStopThreshold;

    public void ConfigurePhysics(in CarromPhysics.PuckPhysics settings)
    {
        physics = settings;
        (puckRigidbody.Mass, puckRigidbody.Drag) = (settings.Mass, settings.DragOnMovementStart);
        (puckCollider.Friction, puckCollider.Bounciness) = (settings.Friction, settings.Bounciness);
    }

    public void ContactEnter(in Contact2D contact)
    {
        if (contact.Other.Body is not { } other) return;
        (float own, float hitter) = (puckRigidbody.Velocity.Length(), other.Velocity.Length());
        // The slower of two takes the knock; at equal speed the drag stays as it is.
        if (hitter <= own) return;
        // A hitter at half of VelocityMaxValue gives .5, a drag midway between the two; faster
        // ones than the maximum count as 1.
        float force = physics.VelocityMaxValue > 0 ? Math.Clamp(hitter / physics.VelocityMaxValue, 0, 1) : 0;
        puckRigidbody.Drag = float.Lerp(physics.DragAfterLowVelocityImpact, physics.DragAfterHighVelocityImpact, force);
        applyingImpactDrag = true;
        other.Drag = physics.DragAfterLowVelocityImpact;
    }

    /// <summary>
    /// With the collider off and the body kinematic, the tweens can carry the puck over others
    /// without a push.
    /// </summary>
    public void Pocketed(Vector3 pocketPosition)
    {
        (IsPocketed, puckRigidbody.Velocity, puckRigidbody.Kind, puckCollider.Enabled) = (true, Vector2.Zero, BodyKind.Kinematic, false);
        VelmaroTween.Scala(GameObject, 0, ShrinkSeconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
        VelmaroTween.Muovi(GameObject, pocketPosition, FallSeconds);
    }

    /// <summary>Brings the puck back to the board, beside a place where another lies.</summary>
    public void ResetPuck(Vector2 resetPosition, float delay) => VelmaroTween.DelayedCall(GameObject, () =>
    {
        // The shrinking takes a whole second and may still run when the puck is called back; it
        // would work against the restored size.
        VelmaroTween.Cancella(GameObject);
        Transform.LocalScale = Vector3.One;
        Vector2 spot = FreeSpot.Near(World.Physics2D, resetPosition, CarromBoard.PuckRadius, 1 << GameObject.Layer, CarromBoard.Room);
        // The puck stays pocketed and without a collider until it arrives, so it neither knocks
        // others nor falls again on the way.
        VelmaroTween.Muovi(GameObject, new Vector3(spot, 0), ReturnSeconds).SetOnComplete(() =>
        {
            (puckRigidbody.Kind, puckRigidbody.Velocity, puckCollider.Enabled, IsPocketed) = (BodyKind.Dynamic, Vector2.Zero, true, false);
        });
    }, delay);

    protected override void Frame() => puckRotatingIcon.LocalAngle += puckRigidbody.Velocity.Length();

    protected override void PhysicsStep()
    {
        float speed = puckRigidbody.Velocity.Length();
        if (IsMoving)
        {
            // From here on, slow steps must add up to .1 seconds before the puck is stopped for
            // good and its drag returns to that of a fresh start.
            startedMoving = true;
            puckRigidbody.CapSpeed(physics.VelocityMaxValue);
            // Faster than the maximum gives the same drag as the maximum, as DragAt clamps.
            if (!applyingImpactDrag) puckRigidbody.Drag = CarromPhysics.DragAt(speed, physics.VelocityMaxValue, physics.DragOnMovementStart,
                physics.DragOnMovementComplete, physics.DragOnMovementCurve);
        }
        else if (startedMoving && (stoppedTimer += World.Clock.PhysicsStep) >= StopSeconds)
        {
            (startedMoving, applyingImpactDrag, stoppedTimer) = (false, false, 0);
            (puckRigidbody.Velocity, puckRigidbody.AngularVelocity, puckRigidbody.Drag) = (Vector2.Zero, 0, physics.DragOnMovementStart);
        }
    }
}
