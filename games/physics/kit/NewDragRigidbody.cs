using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Lets the pointer carry solid bodies about, at the distance at which it took them. It sits on a camera.</summary>
public sealed class NewDragRigidbody : Component
{
    private Camera targetCamera = null!;
    private Finger? finger;
    private Body3D? selectedRigidbody;
    private Vector3 originalScreenTargetPosition, originalRigidbodyPos;
    private float selectionDistance;

    /// <summary>Speed for each unit that the body is behind the pointer, times the seconds of a step.</summary>
    public float forceAmount { get; init; } = 500;

    protected override void Created() => targetCamera = GameObject.Need<Camera>();

    protected override void Frame()
    {
        if (World.Input.Pointer is { Phase: FingerPhase.Began } pressed) Prendi(pressed);
        if (finger is { IsDown: false }) (finger, selectedRigidbody) = (null, null);
    }

    protected override void PhysicsStep()
    {
        if (finger is null || selectedRigidbody is not { IsRunning: true } body) return;
        Vector3 target = originalRigidbodyPos + Cursor(finger) - originalScreenTargetPosition;
        body.Velocity = (target - body.Position) * forceAmount * World.Clock.PhysicsStep;
    }

    protected override void OnDisabled() => (finger, selectedRigidbody) = (null, null);

    private void Prendi(Finger pressed)
    {
        if (World.Physics3D.Raycast(targetCamera.RayThrough(pressed.Position), targetCamera.Far) is not { Body: { } body } hit) return;
        (finger, selectedRigidbody, selectionDistance) = (pressed, body, hit.Distance);
        (originalScreenTargetPosition, originalRigidbodyPos) = (Cursor(pressed), body.Position);
    }

    private Vector3 Cursor(Finger at) => targetCamera.RayThrough(at.Position).At(selectionDistance);
}
