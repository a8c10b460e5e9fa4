using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Lets several fingers at once take hold of whatever loose bodies they touch, and pull them by springs. It can sit on any object of a scene.</summary>
public sealed class MultiDragRigidbody2DNuovo : Component
{
    private readonly List<SpringJoint2D> springJoints = [];
    private Presa?[] grips = [];
    private Camera? teleCamera;

    /// <summary>How many fingers may pull.</summary>
    public int maxTouch { get; init; } = 2;

    /// <summary>The layers whose bodies can be taken, a bit for each.</summary>
    public int layerMask { get; init; } = ~0;

    /// <summary>How far from the camera bodies can be taken.</summary>
    public float lunghezzaRaycast { get; init; } = 100;

    /// <summary>The spring's length at rest, its damping from 0 to 1, and its swings a second.</summary>
    public float distance { get; init; } = .2f;
    public float dampingRatio { get; init; } = 1;
    public float frequency { get; init; } = 1.8f;

    /// <summary>What slows a body down while it is held.</summary>
    public float linearDrag { get; init; } = 1;
    public float angularDrag { get; init; } = 5;

    /// <summary>Pulls bodies at their middle, not where the finger took them.</summary>
    public bool centerOfMass { get; init; }

    /// <summary>Bodies that are let go get the two values below in place of their own.</summary>
    public bool forzaValoriDrag { get; init; }
    public float dragNormale { get; init; }
    public float angularDragNormale { get; init; }

    protected override void Started()
    {
        teleCamera = Camera.Main(World);
        grips = new Presa?[maxTouch];
        for (int i = 1; i <= maxTouch; i++)
        {
            GameObject dragger = GameObject.Child($"Dragger{i}");
            dragger.Add(new Body2D { Kind = BodyKind.Kinematic });
            springJoints.Add(dragger.Add(new SpringJoint2D { Enabled = false }));
        }
    }

    protected override void Frame()
    {
        if (teleCamera is not { IsAlive: true } view) return;
        foreach (Finger finger in World.Input.Fingers)
            if (finger.Phase == FingerPhase.Began && !finger.IsOnInterface) Prendi(finger, view);
        for (int i = 0; i < grips.Length; i++)
        {
            if (grips[i] is not { } presa) continue;
            if (presa.Finger.IsDown && presa.Body.IsRunning) springJoints[i].Transform.Position2 = view.RayThrough(presa.Finger.Position).At(presa.Distance).AsVector2();
            else Release(i);
        }
    }

    protected override void OnDisabled()
    {
        for (int i = 0; i < grips.Length; i++) Release(i);
    }

    private void Prendi(Finger finger, Camera view)
    {
        // A mouse counts below 0.
        int slot = Math.Max(finger.Id, 0);
        if (slot >= maxTouch || grips[slot] is not null) return;
        Ray ray = view.RayThrough(finger.Position);
        if (ray.To(Vector3.Zero, Vector3.UnitZ) is not { } way || way > lunghezzaRaycast) return;
        Vector2 point = ray.At(way).AsVector2();
        if (World.Physics2D.OverlapPoint(point, layerMask)?.Body is not { Kind: not BodyKind.Kinematic } body) return;

        SpringJoint2D joint = springJoints[slot];
        // Put there, not moved: the way to the finger must not tear at anything.
        joint.GameObject.Need<Body2D>().Position = point;
        (joint.Connected, joint.ConnectedAnchor) = (body, centerOfMass ? body.CenterOfMass : body.Transform.ToLocal(new(point, 0)).AsVector2());
        (joint.Distance, joint.Damping, joint.Frequency, joint.Enabled) = (distance, dampingRatio, frequency, true);
        grips[slot] = new(finger, body, way, forzaValoriDrag ? dragNormale : body.Drag, forzaValoriDrag ? angularDragNormale : body.AngularDrag);
        (body.Drag, body.AngularDrag) = (linearDrag, angularDrag);
    }

    private void Release(int slot)
    {
        if (grips[slot] is not { } presa) return;
        (presa.Body.Drag, presa.Body.AngularDrag) = (presa.Drag, presa.AngularDrag);
        springJoints[slot].Enabled = false;
        grips[slot] = null;
    }

    /// <param name="Distance">From the camera to the body.</param>
    /// <param name="Drag">What the body gets back, as well as <paramref name="AngularDrag"/>.</param>
    private sealed record Presa(Finger Finger, Body2D Body, float Distance, float Drag, float AngularDrag);
}
