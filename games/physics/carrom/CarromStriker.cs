/*
 * Carries the striker from aiming to rest. Activate and PositioningMode ready it for its line,
 * DragUpdate turns a pull into a share of full force, and DragFinished turns that share into a
 * speed for LaunchStriker. From then on PhysicsStep adapts the drag and reports the rest through
 * OnStoppedMoving, on which CarromController builds the end of a play. A fall into a pocket ends
 * the same way, because Pocketed takes the speed away.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>The button that a side flicks. While it is slid along its line it pushes nothing.</summary>
public sealed class CarromStriker : Component, IContacts2D
{
    private const float GrowSeconds = .15f, FallSeconds = .35f, MoveDelay = .1f, SpeedAfterHit = .7f, SmallCircle = 1, LargeCircle = 1.8f;
    private CarromPhysics.StrikerPhysics physics;
    private Curve dragCurve = null!;
    /// <summary>
    /// From 0 to 1, as the last DragUpdate left it; LaunchStriker picks its drag curve by it.
    /// </summary>
    private float launchPowerStep;
    private bool strikerIsMoving, pocketed;

    public required Giocatore giocatore { get; init; }
    public required Body2D strikerRigidbody { get; init; }
    public required Collider2D strikerCollider { get; init; }
    public required Transform strikerRotateIcon { get; init; }

    /// <summary>Grows around the striker with the force of the pull.</summary>
    public required SpriteRenderer strikerInputCircle { get; init; }
    public required Color inputColorOnMinPower { get; init; }
    public required Color inputColorOnMaxPower { get; init; }
    public required Vector2 strikerInitialPosition { get; init; }

    /// <summary>The pull of full force.</summary>
    public required float dragMagnitudeMax { get; init; }

    public event Action? OnStartedMoving;
    public event Action? OnStoppedMoving;

    public void ConfigurePhysics(in CarromPhysics.StrikerPhysics settings)
    {
        physics = settings;
        dragCurve = settings.DragCurveOnMinInputPower;
        (strikerRigidbody.Mass, strikerRigidbody.Drag) = (settings.Mass, settings.DragOnMovementStart);
        (strikerCollider.Friction, strikerCollider.Bounciness) = (settings.Friction, settings.Bounciness);
    }

    public void Activate()
    {
        pocketed = false;
        strikerRigidbody.Velocity = Vector2.Zero;
        strikerCollider.Enabled = true;
        VelmaroTween.Scala(GameObject, 1, GrowSeconds);
    }

    public void Deactivate()
    {
        strikerCollider.Enabled = false;
        strikerRigidbody.Velocity = Vector2.Zero;
        strikerRotateIcon.LocalAngle = 0;
        // A tween that still runs, such as the fall into a pocket, is left to finish.
        if (!VelmaroTween.IsTweening(GameObject)) VelmaroTween.Scala(GameObject, 0, GrowSeconds);
    }

    public void PositioningMode(bool isActive)
    {
        strikerCollider.Enabled = true;
        // As a trigger it overlaps pucks without pushing them, and as a kinematic body it is not
        // pushed itself.
        strikerCollider.IsTrigger = isActive;
        strikerRigidbody.Kind = isActive ? BodyKind.Kinematic : BodyKind.Dynamic;
    }

    /// <summary>Shows the force of a pull; of none, nothing.</summary>
    public void DragUpdate(Vector2 pull)
    {
        strikerInputCircle.Enabled = pull != Vector2.Zero;
        // Half of dragMagnitudeMax gives .5, and a longer pull than the maximum still gives 1. The
        // maximum must be above zero.
        launchPowerStep = MathF.Min(pull.Length() / dragMagnitudeMax, 1);
        strikerInputCircle.Color = Color.Lerp(inputColorOnMinPower, inputColorOnMaxPower, launchPowerStep);
        strikerInputCircle.Transform.LocalScale = new(float.Lerp(SmallCircle, LargeCircle, launchPowerStep));
    }

    /// <summary>The length of a pull that gives the striker this speed.</summary>
    public float PullFor(float speed) => dragMagnitudeMax * Math.Clamp((speed - physics.VelocityMinValue) / (physics.VelocityMaxValue - physics.VelocityMinValue), .01f, 1);

    public void DragFinished(Vector2 pull)
    {
        // Sets launchPowerStep from this very pull, on which the speed and the drag curve depend.
        DragUpdate(pull);
        strikerInputCircle.Enabled = false;
        // PullFor is the way back: a share of 0 gives VelocityMinValue, .5 the middle between both
        // limits.
        LaunchStriker(pull, float.Lerp(physics.VelocityMinValue, physics.VelocityMaxValue, launchPowerStep));
    }

    /// <summary>Shoots the striker.</summary>
    /// <param name="launchPower">Its speed.</param>
    public void LaunchStriker(Vector2 direction, float launchPower)
    {
        // The length of the direction does not matter, but it must not be zero, since that cannot
        // be normalised.
        strikerRigidbody.Velocity = Vector2.Normalize(direction) * MathF.Min(launchPower, physics.VelocityMaxValue);
        strikerRigidbody.Drag = physics.DragOnMovementStart;
        // Has to be chosen before OnStartedMoving, whose listener calls DragUpdate with no pull
        // and so sets launchPowerStep back to 0.
        dragCurve = launchPowerStep < .5f ? physics.DragCurveOnMinInputPower : physics.DragCurveOnMaxInputPower;
        CarromSounds.Flick.Play(1, .05f, .4f + .6f * MathF.Min(launchPower / physics.VelocityMaxValue, 1));
        OnStartedMoving?.Invoke();
        // For the first .1 seconds PhysicsStep leaves the striker alone, and its rest cannot be
        // reported yet.
        VelmaroTween.DelayedCall(GameObject, () => strikerIsMoving = true, MoveDelay);
    }

    public void ContactEnter(in Contact2D contact)
    {
        // A puck costs the striker three tenths of its speed, 10 becoming 7; the frame does not.
        if (contact.Other.GameObject.Get<CarromPuck>() is not null) strikerRigidbody.Velocity *= SpeedAfterHit;
    }

    public void Pocketed(Vector3 pocket)
    {
        // A second call would start the fall over again.
        if (pocketed) return;
        pocketed = true;
        strikerCollider.Enabled = false;
        // At no speed, the next step that watches the striker finds it at rest, so the play ends
        // after a foul too.
        strikerRigidbody.Velocity = Vector2.Zero;
        VelmaroTween.Muovi(GameObject, pocket, FallSeconds);
        // It goes back to its line when it has shrunk to nothing, so the jump is not seen.
        VelmaroTween.Scala(GameObject, 0, FallSeconds).SetOnComplete(() => strikerRigidbody.Position = strikerInitialPosition);
    }

    protected override void Frame() => strikerRotateIcon.LocalAngle += strikerRigidbody.Velocity.Length() / 3;

    protected override void PhysicsStep()
    {
        if (!strikerIsMoving) return;
        float speed = strikerRigidbody.Velocity.Length();
        strikerRigidbody.Drag = CarromPhysics.DragAt(speed, physics.VelocityMaxValue, physics.DragOnMovementStart, physics.DragOnMovementComplete, dragCurve);
        if (speed > physics.VelocityStopThreshold) return;
        // Cleared before the event, so that each launch reports one rest.
        strikerIsMoving = false;
        strikerRigidbody.Velocity = Vector2.Zero;
        OnStoppedMoving?.Invoke();
    }
}
