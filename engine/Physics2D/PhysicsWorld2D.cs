/*
 * Runs the solver for the game's bodies and colliders and keeps both sides in agreement. A
 * collider that takes part hangs on a Solid: that of the nearest Body2D above it, or one of its
 * own without an owner. Step takes over what the game changed, prepares joints and solids, solves
 * in one or more runs, shows the result and only then tells the listeners. Contacts from the
 * solver and overlaps found by Overlaps2D live in two separate tables of pairs, which are reported
 * into one list of news.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;

namespace Doravix.Engine;

/// <summary>Everything flat that moves, collides or is looked for.</summary>
public sealed partial class PhysicsWorld2D
{
    public static readonly Vector2 DefaultGravity = new(0, -9.81f);
    private const float DefaultBounceThreshold = .0001f;

    /// <summary>The solver cuts off any movement over 2 units, so faster bodies need several runs a step. More runs than this it never takes.</summary>
    private const float LongestRun = 1.9f;
    private const int MostRuns = 8;

    private readonly World world;
    private readonly RawWorld raw = new(DefaultGravity.Raw());
    private readonly List<Solid> solids = [];
    private readonly List<Collider2D> colliders = [];
    private readonly Pairs2D touching = new(), overlapping = new();
    private readonly News2D news = new();
    private readonly Touches2D touches;
    private readonly Overlaps2D overlaps;
    /// <summary>
    /// One row of bits for each layer. A set bit means that the two layers ignore each other, so an
    /// empty table lets them all meet. SetCollides keeps both halves equal.
    /// </summary>
    private readonly int[] passing = new int[32];
    /// <summary>
    /// Has no shape; joints without a connected body hold on to it.
    /// </summary>
    private readonly RawBody ground = new();
    private readonly Action afterRun;
    /// <summary>
    /// Ids start at 1, as 0 marks a collider that has none yet. Pairs2D builds its keys from them,
    /// so no two colliders may share one.
    /// </summary>
    private int lastId;

    internal PhysicsWorld2D(World world)
    {
        this.world = world;
        touches = new(raw, touching) { Threshold = DefaultBounceThreshold };
        overlaps = new(this, overlapping);
        // Triggers are kept from the solver altogether; their overlaps come from Overlaps2D, which
        // asks MayTouch by itself.
        raw.ContactManager.ContactFilter = (a, b) =>
            a.Tag is Collider2D { IsTrigger: false } one && b.Tag is Collider2D { IsTrigger: false } two && MayTouch(one, two);
        raw.Add(ground);
        searchStep = CollectProxy;
        afterRun = TakeOver;
    }

    public World World => world;
    internal List<Joint2D> Joints { get; } = [];
    internal IReadOnlyList<Solid> Solids => solids;

    public Vector2 Gravity
    {
        get => raw.Gravity.Ours();
        set
        {
            if (Gravity == value) return;
            raw.Gravity = value.Raw();
            // A sleeping body would stay where it is under the new gravity until something else
            // woke it.
            foreach (Solid solid in solids)
                if (solid.IsDynamic) solid.Raw.Awake = true;
        }
    }

    /// <summary>Impacts slower than this, in units a second, do not bounce. Raise it where things shall come to rest sooner.</summary>
    public float BounceThreshold { get => touches.Threshold; set => touches.Threshold = value; }

    /// <summary>Whether colliders of two layers notice each other, as triggers too. All do until told otherwise.</summary>
    public bool Collides(int layerA, int layerB) => (passing[layerA] >> layerB & 1) == 0;

    public void SetCollides(int layerA, int layerB, bool collides)
    {
        // The lines below flip bits instead of setting them, so a call that changes nothing has to
        // end here.
        if (Collides(layerA, layerB) == collides) return;
        passing[layerA] ^= 1 << layerB;
        // Layers 3 and 5 flip bit 5 in row 3 and bit 3 in row 5. For a layer with itself a second
        // flip would undo the first.
        if (layerA != layerB) passing[layerB] ^= 1 << layerA;
        foreach (Collider2D c in colliders)
            if (c.Layer == layerA || c.Layer == layerB) Fixtures2D.Refilter(c);
    }

    internal bool MayTouch(Collider2D a, Collider2D b) => Collides(a.Layer, b.Layer) && !a.Ignores(b);

    internal void BeginFrame()
    {
        Observe();
        // Whoever acts in a physics step wants to see where things truly are.
        if (world.Clock.PhysicsFraction >= 1) Show(1);
    }

    internal void Step(float seconds)
    {
        if (colliders.Count + solids.Count == 0) return;
        Observe();
        // Comes after Observe, because a new joint turns places from the transforms into the
        // bodies' own space, and the two must agree by then.
        foreach (Joint2D joint in Joints) joint.Prepare(raw, ground);
        float fastest = 0;
        Vector2 gravity = Gravity;
        foreach (Solid solid in solids) fastest = MathF.Max(fastest, solid.Prepare(seconds, gravity));
        Solve(raw, touches, seconds, fastest, afterRun);
        raw.ClearForces();
        foreach (Solid solid in solids) solid.Finish(seconds);
        Show(1);
        // Both tables are compared before anybody is told, so what listeners add or remove cannot
        // disturb the comparison. Pairs that end here stay intact for ReadOut and are only reused
        // from the next report on.
        touching.Report(news);
        overlapping.Report(news);
        news.ReadOut();
    }

    /// <summary>Runs the solver once or several times, as the fastest body's speed demands.</summary>
    internal static void Solve(RawWorld raw, Touches2D touches, float seconds, float fastest, Action? afterRun = null)
    {
        // At 300 units a second and a step of .02 seconds the way is 6 units; 6 / 1.9 is rounded
        // up to 4 runs of 1.5 units each. When nothing moves, one run remains. Beyond 15.2 units a
        // step the limit of 8 holds and the runs grow longer than LongestRun.
        int runs = Math.Clamp((int)MathF.Ceiling(fastest * seconds / LongestRun), 1, MostRuns);
        var effort = new SolverIterations { VelocityIterations = 8, PositionIterations = 3, TOIVelocityIterations = 8, TOIPositionIterations = 20 };
        for (int i = 0; i < runs; i++)
        {
            raw.Step(seconds / runs, ref effort);
            touches.Bounce();
            afterRun?.Invoke();
        }
    }

    internal void EndFrame(float fraction)
    {
        Observe();
        Show(fraction);
    }

    /// <summary>
    /// Puts the settings back but leaves solids and colliders in place. The two lists of results
    /// are emptied so that they hold on to no collider, and colliders are filtered anew because the
    /// table of layers changed.
    /// </summary>
    internal void Reset()
    {
        Gravity = DefaultGravity;
        BounceThreshold = DefaultBounceThreshold;
        SeesTriggers = true;
        Array.Clear(passing);
        found.Clear();
        hits.Clear();
        foreach (Collider2D c in colliders) Fixtures2D.Refilter(c);
    }

    internal void Add(Body2D body)
    {
        var solid = new Solid(body.Transform, body, body.Raw);
        body.Solid = solid;
        Add(solid);
        body.Raw.BodyType = (RawBodyType)body.Kind;
        // Colliders that stood alone or belonged to a body further up move over to this one. Those
        // with another body in between stay with that.
        foreach (Collider2D c in body.GameObject.AllInChildren<Collider2D>())
            if (c.IsListening && c.Solid?.Owner != body && c.GameObject.GetInParents<Body2D>() == body) Rehome(c);
        solid.Weigh();
    }

    internal void Remove(Body2D body)
    {
        Solid solid = body.Solid!;
        // A copy, since Detach takes colliders out of the solid's own list.
        Collider2D[] carried = [.. solid.Colliders];
        foreach (Collider2D c in carried) Detach(c);
        Remove(solid);
        // Has to be null before Home runs: a collider that still finds this body above it then
        // stays out instead of joining a solid that is gone.
        body.Solid = null;
        // Only the body went: its colliders go on with the next one above, or alone.
        foreach (Collider2D c in carried)
            if (c.IsRunning) Home(c);
    }

    internal void Add(Collider2D collider)
    {
        if (collider.Id == 0) collider.Id = ++lastId;
        colliders.Add(collider);
        collider.Ears.Refresh(collider.GameObject);
        Home(collider);
    }

    internal void Remove(Collider2D collider)
    {
        Detach(collider);
        colliders.Remove(collider);
    }

    private void Home(Collider2D collider)
    {
        Body2D? body = collider.GameObject.GetInParents<Body2D>();
        // A body that is switched off keeps its colliders out with it.
        if (body is not null && body.Solid is null) return;
        // Without a body above, the collider gets a solid of its own, which Detach removes along
        // with it.
        Solid solid = body?.Solid ?? new Solid(collider.Transform, null, new());
        if (body is null) Add(solid);
        (collider.Solid, collider.Layer) = (solid, collider.GameObject.Layer);
        solid.Colliders.Add(collider);
        collider.Fit(true);
    }

    private void Detach(Collider2D collider)
    {
        if (collider.Solid is not { } solid) return;
        Fixtures2D.Remove(solid, collider);
        solid.Colliders.Remove(collider);
        collider.Solid = null;
        collider.Renew();
        if (solid.Owner is null) Remove(solid);
        else solid.Weigh();
    }

    private void Rehome(Collider2D collider)
    {
        Detach(collider);
        Home(collider);
    }

    private void Add(Solid solid)
    {
        solid.Index = solids.Count;
        solids.Add(solid);
        raw.Add(solid.Raw);
    }

    private void Remove(Solid solid)
    {
        raw.Remove(solid.Raw);
        // The library keeps a few old bodies in its work lists.
        solid.Raw.Tag = null;
        // The last solid fills the gap, so nothing else has to shift. From a, b, c without a
        // remains c, b, and c takes index 0. The order of solids therefore says nothing about
        // parents and children.
        solids[solid.Index] = solids[^1];
        solids[solid.Index].Index = solid.Index;
        solids.RemoveAt(solids.Count - 1);
    }

    private void TakeOver()
    {
        // Solids come first, as the search for overlaps relies on their last movement. With
        // several runs a step each search sets Touching anew, so the last run decides it, while
        // HasMet keeps a meeting from an earlier run.
        foreach (Solid solid in solids) solid.Absorb();
        overlaps.Find(colliders);
    }

    /// <summary>Takes over what the game changed: places, scales, parents, layers, listeners.</summary>
    private void Observe()
    {
        foreach (Solid solid in solids)
        {
            solid.Observe(world.Clock);
            solid.Ears.Refresh(solid.GameObject);
        }
        for (int i = colliders.Count - 1; i >= 0; i--)
        {
            Collider2D c = colliders[i];
            c.Ears.Refresh(c.GameObject);
            if (c.Layer != c.GameObject.Layer)
            {
                c.Layer = c.GameObject.Layer;
                Fixtures2D.Refilter(c);
            }
            // A collider on the same object as its body is passed over here, and so is one whose
            // transform kept its version. Layer and listeners were looked at before, as they
            // change without the transform.
            if (c.Solid?.GameObject == c.GameObject && c.Solid.Owner is not null || c.SeenVersion == c.Transform.Version) continue;
            c.SeenVersion = c.Transform.Version;
            // No body above and a solid without owner both give null, so a collider standing alone
            // is only fitted again. Any other difference means it came under another body.
            if (c.GameObject.GetInParents<Body2D>() != c.Solid?.Owner) Rehome(c);
            else c.Fit();
        }
    }

    private void Show(float fraction)
    {
        foreach (Solid solid in solids) solid.Show(fraction);
        // A body below another one may have been dragged along; each round settles one more generation.
        for (bool again = true; again;)
        {
            again = false;
            foreach (Solid solid in solids)
                if (solid.WasDragged)
                {
                    solid.Show(fraction);
                    again = true;
                }
        }
    }
}
