/*
 * Puts spheres, boxes and a pin through the 3D physics and compares the outcome with values worked
 * out by hand. Ball and Floor build objects without naming a world, and Run steps the world field.
 * The top of the floor is at y = 0 and balls have a radius of .5, so a resting ball has its centre
 * at .5. Diary counts solid contacts, while Guests tells the story of what entered and left an
 * area.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class Physics3DTests
{
    private readonly World world = new();

    [Fact]
    public void ABallFallsOnTheFloorTellsItAndRolls()
    {
        Diary floor = Floor();
        Body3D ball = Ball(new(0, 3, 0));
        Diary diary = ball.GameObject.Add<Diary>();
        Run(2);
        Contact3D contact = Assert.Single(diary.Entered);
        Assert.Equal(Vector3.UnitY, contact.Normal, Near(.001f));
        Assert.Equal(0, contact.Point.Y, .1f);
        // Fallen 2.5 units.
        Assert.Equal(MathF.Sqrt(2 * 9.81f * 2.5f), contact.Speed, .2f);
        Assert.Equal(new(0, .5f, 0), ball.Position, Near(.02f));

        for (int i = 0; i < 50; i++)
        {
            // A push lasts for one physics step only, so it has to be repeated to keep the ball
            // accelerating.
            ball.Push(new(5, 0, 0));
            Run(.02f);
        }
        Assert.True(ball.Velocity.X > 2);
        // It rolls: the lowest point stands still.
        Assert.Equal(0, ball.VelocityAt(ball.Position - new Vector3(0, .5f, 0)).Length(), .1f);
        // Still the one contact from the landing: rolling on must not count as touching anew.
        Assert.Single(diary.Entered);
        Assert.True(diary.Stays > 50);

        ball.GameObject.Destroy();
        Run(.1f);
        // The floor hears of the end although the ball that touched it no longer exists.
        Assert.Equal((1, 1), (floor.Entered.Count, floor.Exits));
    }

    [Theory]
    [InlineData(6f)]
    [InlineData(.6f)]
    [InlineData(120f)]
    public void BallsBounceOffWallsAtAnySpeed(float speed)
    {
        world.Physics3D.Gravity = Vector3.Zero;
        var wall = new GameObject("wall");
        wall.Transform.Position = new(3, 0, 0);
        wall.Add(new BoxCollider3D { Size = new(.1f, 9, 9), Bounciness = 1 });
        Body3D ball = Ball(Vector3.Zero);
        ball.Velocity = new(speed, 0, 0);
        // The ball has 2.95 - .5 = 2.45 units to go before it touches, so 4 / speed leaves time
        // for the bounce at any speed.
        Run(4 / speed + .1f);
        Assert.Equal(-speed, ball.Velocity.X, speed * .05f);
    }

    [Fact]
    public void BodiesPassThroughWhatIsOnlyThereToBeTouched()
    {
        Floor();
        var area = new GameObject("area");
        area.Transform.Position = new(0, 2, 0);
        area.Add(new BoxCollider3D { Size = new(9, .1f, 9), IsSolid = false });
        Guests guests = area.Add<Guests>();
        Body3D ball = Ball(new(0, 4, 0));
        // Rays meet the area although it is not solid, and without any step having run since it
        // was made.
        Assert.Equal("area", world.Physics3D.Raycast(new(new(3, 4, 0), -Vector3.UnitY), 9)?.Collider.Name);
        Run(2);
        Assert.Equal(.5f, ball.Position.Y, .02f);
        Assert.Equal("enter ball, exit ball", guests.Story);
        // The area is only .1 thick, but the ball is inside from its first touch to its last, over
        // a height of 1.1.
        Assert.True(guests.Stays > 3);

        // Too fast to be inside at the end of any step, then taken away inside.
        (ball.Position, ball.Velocity) = (new(0, 9, 0), new(0, -200, 0));
        // At 200 the ball covers over 3 units per frame, so the entry and the exit have to be told
        // from the path and not from where a step ends.
        Run(.2f);
        (ball.Position, ball.Velocity) = (new(0, 2, 0), Vector3.Zero);
        Run(.02f);
        ball.GameObject.Destroy();
        Run(.05f);
        Assert.Equal("enter ball, exit ball, enter ball, exit ball, enter ball, exit ball", guests.Story);
    }

    [Fact]
    public void AToppledPinTurnsAroundItsCentreOfMass()
    {
        Floor();
        var pin = new GameObject("pin");
        pin.Transform.Position = new(0, 0, 0);
        pin.Add(new CylinderCollider3D { Radius = .3f, Height = 1, Offset = new(0, .5f, 0) });
        pin.Add(new SphereCollider3D { Radius = .2f, Offset = new(0, 1.2f, 0) });
        Body3D body = pin.Add(new Body3D());
        // Position stays at the foot of the pin, while the centre of mass comes from both shapes.
        // Weighted by volume, .5 and 1.2 give about .57.
        Assert.InRange(body.WorldCenter.Y, .5f, .7f);
        Run(1);
        Assert.Equal(Vector3.Zero, body.Position, Near(.03f));
        // Strikes near the top, far above the centre of mass, so the pin tips over instead of just
        // sliding.
        body.Impulse(new(3, 0, 0), new(0, 1.3f, 0));
        Run(2);
        // An upward axis with a Y below .3 leans by more than 72 degrees.
        Assert.True(Vector3.Transform(Vector3.UnitY, body.Rotation).Y < .3f);
    }

    [Fact]
    public void DragIsPerSecondAndForcesActForOneStep()
    {
        world.Physics3D.Gravity = Vector3.Zero;
        Body3D ball = Ball(Vector3.Zero);
        ball.Mass = 2;
        Run(.1f);
        ball.Push(new(10, 0, 0));
        Run(.1f);
        // One physics step of .02 seconds at 10 / 2 = 5 gives .1. Run goes on for longer, so a
        // force that kept acting would show.
        Assert.Equal(10 * .02f / 2, ball.Velocity.X, .001f);
        ball.Velocity = new(10, 0, 0);
        ball.Drag = .5f;
        Run(1);
        // Drag of .5 takes away a share per second, which leaves 10 * e^-.5, about 6.07, after one
        // second.
        Assert.Equal(10 * MathF.Exp(-.5f), ball.Velocity.X, .1f);
    }

    [Fact]
    public void RaysAndBallsFindWhatIsThere()
    {
        Body3D near = Ball(new(0, 0, 5)), far = Ball(new(0, 0, 9));
        near.GameObject.Layer = world.Layers["Near"];
        RayHit3D hit = world.Physics3D.Raycast(new(Vector3.Zero, Vector3.UnitZ), 20)!.Value;
        Assert.Equal((near, 4.5f), (hit.Body, MathF.Round(hit.Distance, 3)));
        Assert.Equal(far, world.Physics3D.Raycast(new(Vector3.Zero, Vector3.UnitZ), 20, world.Layers.Mask("Default"))!.Value.Body);
        Assert.Null(world.Physics3D.Raycast(new(Vector3.Zero, Vector3.UnitZ), 4));
        List<Collider3D> found = [];
        Assert.Equal(1, world.Physics3D.OverlapSphere(new(0, 1, 5), .6f, found));
        // The centres are 1.27 apart and the radii add up to 1.1, so they miss. Along each axis
        // the gap is only .9, so a test of bounding boxes alone would wrongly find the ball.
        Assert.Equal(0, world.Physics3D.OverlapSphere(new(.9f, .9f, 5), .6f, found));
    }

    [Fact]
    public void TwoRunsAreAlikeToTheLastBit()
    {
        static List<Vector3> Play()
        {
            // Each run needs its own world, made before Floor and Ball build into it.
            var world = new World();
            Floor();
            List<Body3D> all = [];
            for (int i = 0; i < 12; i++) all.Add(Ball(new(i % 3 * .4f, 1 + i, i % 2 * .3f)));
            for (int i = 0; i < 240; i++) world.Step();
            return all.ConvertAll(b => b.Position);
        }
        Assert.Equal(Play(), Play());
    }

    [Fact]
    public void TheEndOfATouchIsToldEvenWhenNothingIsLeft()
    {
        Diary floor = Floor();
        Body3D ball = Ball(new(0, .6f, 0));
        Run(.5f);
        Assert.Single(floor.Entered);
        ball.GameObject.Destroy();
        // Both partners disappear before the next step, and the floor still has to be told once
        // that the touch ended.
        floor.GameObject.SetActive(false);
        Run(.1f);
        Assert.Equal(1, floor.Exits);
    }

    private void Run(float seconds)
    {
        // Rounds up to whole steps, so .02 seconds make 2 of them.
        for (int i = 0; i < seconds * 60; i++) world.Step();
    }

    private static Body3D Ball(Vector3 at)
    {
        var ball = new GameObject("ball");
        ball.Transform.Position = at;
        ball.Add(new SphereCollider3D { Friction = .5f });
        return ball.Add(new Body3D());
    }

    private static Diary Floor()
    {
        var floor = new GameObject("floor");
        floor.Transform.Position = new(0, -.5f, 0);
        floor.Add(new BoxCollider3D { Size = new(40, 1, 40) });
        return floor.Add<Diary>();
    }

    private static IEqualityComparer<Vector3> Near(float tolerance) =>
        EqualityComparer<Vector3>.Create((a, b) => Vector3.Distance(a, b) <= tolerance, _ => 0);

    private sealed class Guests : Component, ITriggers3D
    {
        private readonly List<string> told = [];
        /// <summary>
        /// Joins the events in the order they came, so one comparison checks names, order and
        /// number.
        /// </summary>
        public string Story => string.Join(", ", told);
        public int Stays { get; private set; }

        public void TriggerEnter(Collider3D own, Collider3D other) => told.Add($"enter {other.Name}");
        public void TriggerStay(Collider3D own, Collider3D other) => Stays++;
        public void TriggerExit(Collider3D own, Collider3D other) => told.Add($"exit {other.Name}");
    }

    private sealed class Diary : Component, IContacts3D
    {
        public List<Contact3D> Entered { get; } = [];
        public int Stays { get; private set; }
        public int Exits { get; private set; }

        public void ContactEnter(in Contact3D contact) => Entered.Add(contact);
        public void ContactStay(in Contact3D contact) => Stays++;
        public void ContactExit(in Contact3D contact) => Exits++;
    }
}
