/*
 * Compares the time of a physics step in the engine's world with one in the bare library, both
 * filled with the same heap. Measure steps the two by turns, leaves out the first 150 rounds and
 * divides the sums, so 1.3 means 30 percent more time. OurWorld and BareWorld share Place and
 * repeat the same walls and shapes; a change to one needs the same change in the other. Only ours
 * has triggers and listeners, whose cost is part of what is measured.
 */
using System.Diagnostics;
using System.Numerics;
using Doravix.Engine;
using nkast.Aether.Physics2D.Dynamics;
using World = Doravix.Engine.World;

namespace Doravix.Lab.Benches;

/// <summary>What our layer adds to the physics library: 500 bodies in a heap, each telling of its contacts, half of them in triggers.</summary>
internal sealed class PhysicsBench : IBench
{
    private const int Bodies = 500, Warmup = 150, Steps = 300;
    private const float Width = 20;

    public string Name => "physics: time of a step against the bare library";
    public double Limit => 1.3;

    public double Measure()
    {
        World world = OurWorld(out Counter counter);
        nkast.Aether.Physics2D.Dynamics.World bare = BareWorld();
        (long ours, long theirs) = (0, 0);
        // By turns, so that whatever else the machine does hits both.
        for (int i = 0; i < Warmup + Steps; i++)
        {
            long start = Stopwatch.GetTimestamp();
            StepOnce(world);
            long middle = Stopwatch.GetTimestamp();
            bare.Step(Clock.DefaultPhysicsStep);
            long end = Stopwatch.GetTimestamp();
            // Both worlds have been stepped by now, so they fall and settle alike; only the times
            // are dropped.
            if (i < Warmup) continue;
            ours += middle - start;
            theirs += end - middle;
        }
        // Guards against a good ratio that comes from listeners that were never called.
        if (counter.Contacts == 0 || counter.Triggers == 0) throw new InvalidOperationException("Nothing was reported, so nothing was measured.");
        return (double)ours / theirs;
    }

    /// <summary>Frames until one physics step was made.</summary>
    private static void StepOnce(World world)
    {
        // A frame need not contain a physics step, so frames are made until the count changes. It
        // is Counter that counts: in a world without one this loop would not end.
        int before = world.Service<Counter.Steps>().Count;
        while (world.Service<Counter.Steps>().Count == before) world.Step();
    }

    private static World OurWorld(out Counter counter)
    {
        var world = new World();
        counter = new GameObject("counter").Add<Counter>();
        Wall(new(0, -1), new(Width + 4, 2));
        Wall(new(-Width / 2 - 1, 25), new(2, 60));
        Wall(new(Width / 2 + 1, 25), new(2, 60));
        for (int i = 0; i < 5; i++)
        {
            var zone = new GameObject("zone");
            // Five zones, 2 wide and 4 apart, from -8 to 8: together they cover 10 of the 20 units
            // between the walls, hence half of the heap.
            zone.Transform.Position2 = new(i * 4 - 8, 6);
            zone.Add(new BoxCollider { Size = new(2, 12), IsTrigger = true });
        }
        for (int i = 0; i < Bodies; i++)
        {
            var thing = new GameObject("thing");
            thing.Transform.Position2 = Place(i);
            thing.Add<Collider2D>(i % 2 == 0 ? new CircleCollider { Radius = .4f } : new BoxCollider { Size = new(.8f, .6f) });
            thing.Add(new Body2D { CanSleep = false });
            thing.Add(new Listener(counter));
        }
        return world;

        static void Wall(Vector2 at, Vector2 size)
        {
            var wall = new GameObject("wall");
            wall.Transform.Position2 = at;
            wall.Add(new BoxCollider { Size = size });
        }
    }

    private static nkast.Aether.Physics2D.Dynamics.World BareWorld()
    {
        var world = new nkast.Aether.Physics2D.Dynamics.World(new nkast.Aether.Physics2D.Common.Vector2(0, -9.81f));
        Wall(new(0, -1), new(Width + 4, 2));
        Wall(new(-Width / 2 - 1, 25), new(2, 60));
        Wall(new(Width / 2 + 1, 25), new(2, 60));
        for (int i = 0; i < Bodies; i++)
        {
            Vector2 place = Place(i);
            Body body = world.CreateBody(new(place.X, place.Y), 0, BodyType.Dynamic);
            // Even numbers are circles and odd ones boxes, of the same sizes as in OurWorld.
            Fixture fixture = i % 2 == 0 ? body.CreateCircle(.4f, 2) : body.CreateRectangle(.8f, .6f, 2, new(0, 0));
            fixture.Friction = .4f;
            body.SleepingAllowed = false;
        }
        return world;

        void Wall(Vector2 at, Vector2 size) => world.CreateBody(new(at.X, at.Y)).CreateRectangle(size.X, size.Y, 1, new(0, 0)).Friction = .4f;
    }

    /// <summary>
    /// Rows of twenty, every other one shifted by 0.2 so that the bodies do not stand in straight
    /// columns. Body 25 is in row 1, at x = 5 - 9.5 + 0.2 = -4.3 and y = 1.5.
    /// </summary>
    private static Vector2 Place(int i) => new(i % 20 - 9.5f + i / 20 % 2 * .2f, i / 20 + .5f);

    private sealed class Counter : Component
    {
        public int Contacts { get; set; }
        public int Triggers { get; set; }

        /// <summary>
        /// Counts in a service of the world, where StepOnce can read it without knowing this
        /// component.
        /// </summary>
        protected override void PhysicsStep() => World.Service<Steps>().Count++;

        internal sealed class Steps { public int Count { get; set; } }
    }

    private sealed class Listener(Counter counter) : Component, IContacts2D, ITriggers2D
    {
        public void ContactEnter(in Contact2D contact) => counter.Contacts++;
        public void TriggerStay(Collider2D own, Collider2D other) => counter.Triggers++;
    }
}
