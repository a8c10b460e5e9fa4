using System.Numerics;
using Jitter2.Collision;

namespace Doravix.Engine;

/// <summary>Everything that moves and collides in space. Most games never touch it; the solver is made for the first that does.</summary>
public sealed class PhysicsWorld3D
{
    public static readonly Vector3 DefaultGravity = new(0, -9.81f, 0);

    /// <summary>The solver grows soft with longer steps than this.</summary>
    private const float LongestRun = .0101f;
    private readonly World world;
    private readonly List<Solid3D> solids = [];
    private readonly Touches3D touches = new();
    private readonly Triggers3D triggers = new();
    private readonly List<IDynamicTreeProxy> near = [];
    private readonly DynamicTree.RayCastFilterPre onRay;
    private int rayMask;
    private JitterWorld? raw;

    internal PhysicsWorld3D(World world)
    {
        this.world = world;
        onRay = proxy => Counted(proxy, rayMask) is not null;
    }

    public World World => world;

    public Vector3 Gravity
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (raw is not null) raw.Gravity = value;
            foreach (Solid3D solid in solids) solid.Raw.SetActivationState(true);
        }
    } = DefaultGravity;

    /// <summary>The nearest collider on a ray.</summary>
    /// <param name="mask">The layers that count, a bit for each.</param>
    public RayHit3D? Raycast(Ray ray, float length, int mask = ~0)
    {
        if (raw is null) return null;
        Observe();
        Vector3 way = Vector3.Normalize(ray.Direction);
        rayMask = mask;
        bool isHit = raw.DynamicTree.RayCast(ray.Origin, way, length, onRay, null, out IDynamicTreeProxy? found, out JitterVector normal, out float distance);
        return isHit && Counted(found, mask) is { } collider ? new(collider, ray.Origin + way * distance, normal, distance) : null;
    }

    /// <summary>Fills the list with all colliders that reach into a ball.</summary>
    public int OverlapSphere(Vector3 center, float radius, List<Collider3D> into, int mask = ~0)
    {
        into.Clear();
        if (raw is null) return 0;
        Observe();
        near.Clear();
        raw.DynamicTree.Query(near, new Jitter2.LinearMath.JBoundingBox(center - new Vector3(radius), center + new Vector3(radius)));
        var ball = SupportPrimitives.CreateSphere(MathF.Max(radius, 1e-4f));
        foreach (IDynamicTreeProxy proxy in near)
            if (Counted(proxy, mask) is { } collider &&
                (!collider.Shape!.Distance(ball, Jitter2.LinearMath.JQuaternion.Identity, center, out _, out _, out _, out float gap) || gap <= 0))
                into.Add(collider);
        return into.Count;
    }

    internal void BeginFrame()
    {
        if (solids.Count == 0) return;
        Observe();
        if (world.Clock.PhysicsFraction >= 1) Show(1);
    }

    internal void Step(float seconds)
    {
        if (raw is null)
        {
            // The last touches may have ended with the last body.
            touches.Tell();
            triggers.Tell();
            return;
        }
        Observe();
        int runs = (int)MathF.Ceiling(seconds / LongestRun);
        float length = seconds / runs;
        foreach (Solid3D solid in solids) solid.Prepare(seconds, length, Gravity);
        for (int i = 0; i < runs; i++)
        {
            foreach (Solid3D solid in solids) solid.Urge(length);
            raw.Step(length, multiThread: false);
            touches.Bounce();
        }
        foreach (Solid3D solid in solids) solid.Absorb();
        Show(1);
        triggers.Find(solids);
        touches.Tell();
        triggers.Tell();
    }

    internal void EndFrame(float fraction)
    {
        if (solids.Count == 0) return;
        Observe();
        Show(fraction);
    }

    internal void Reset() => Gravity = DefaultGravity;

    internal void Add(Body3D body)
    {
        Solid3D solid = Add(body.Transform, body);
        body.Solid = solid;
        foreach (Collider3D c in body.GameObject.AllInChildren<Collider3D>())
            if (c.IsListening && c.Solid != solid && c.GameObject.GetInParents<Body3D>() == body)
            {
                Remove(c);
                Add(c);
            }
        solid.Drive(body.StartVelocity, body.StartSpin);
    }

    internal void Remove(Body3D body)
    {
        if (body.Solid is not { } solid) return;
        Collider3D[] carried = [.. solid.Colliders];
        foreach (Collider3D c in carried) Remove(c);
        Remove(solid);
        body.Solid = null;
        // Only the body went: its colliders go on with the next one above, or alone.
        foreach (Collider3D c in carried)
            if (c.IsRunning) Add(c);
    }

    internal void Add(Collider3D collider)
    {
        Body3D? body = collider.GameObject.GetInParents<Body3D>();
        // A body that is switched off, or not yet on, keeps its colliders out with it.
        if (body is not null && body.Solid is null) return;
        Solid3D solid = body?.Solid ?? Add(collider.Transform, null);
        if (!collider.IsSolid) raw!.BroadPhaseFilter ??= new SolidsOnly();
        solid.Colliders.Add(collider);
        collider.Solid = solid;
        solid.Rebuild();
    }

    internal void Remove(Collider3D collider)
    {
        if (collider.Solid is not { } solid) return;
        touches.Forget(collider);
        triggers.Forget(collider);
        solid.Colliders.Remove(collider);
        collider.Solid = null;
        if (solid.Owner is null) Remove(solid);
        else solid.Rebuild();
    }

    private Solid3D Add(Transform transform, Body3D? owner)
    {
        raw ??= new() { Gravity = Gravity, SolveMode = Jitter2.SolveMode.Deterministic };
        var solid = new Solid3D(transform, owner, raw.CreateRigidBody());
        solid.Configure();
        solid.Rebuild();
        touches.Watch(solid.Raw);
        solids.Add(solid);
        return solid;
    }

    private void Remove(Solid3D solid)
    {
        raw!.Remove(solid.Raw);
        solids.Remove(solid);
        if (solids.Count > 0) return;
        // Its memory is out of the collector's sight.
        raw.Dispose();
        raw = null;
    }

    private void Observe()
    {
        foreach (Solid3D solid in solids) solid.Observe();
    }

    private void Show(float fraction)
    {
        foreach (Solid3D solid in solids) solid.Show(fraction);
    }

    private sealed class SolidsOnly : IBroadPhaseFilter
    {
        public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB) => IsSolid(proxyA) && IsSolid(proxyB);
        private static bool IsSolid(IDynamicTreeProxy proxy) => proxy is not JitterShape shape || Collider3D.Of(shape) is not { IsSolid: false };
    }

    private static Collider3D? Counted(IDynamicTreeProxy? proxy, int mask) =>
        proxy is JitterShape shape && Collider3D.Of(shape) is { } collider && (mask >> collider.GameObject.Layer & 1) != 0 ? collider : null;
}
