/*
 * Runs small scenes through the 2D physics and compares positions, velocities and reported touches
 * with values worked out by hand. The static helpers Ball, Wall and Thing build objects without
 * naming a world, Run steps the world field by a time in seconds, and Diary writes down the
 * contacts and triggers its object is told of. Balls have a radius of .5 unless changed, which
 * many of the expected numbers rest on. Gravity is on unless a test sets it to zero.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class Physics2DTests
{
    private readonly World world = new();

    [Theory]
    [InlineData(8f, false)]
    [InlineData(.5f, false)]
    [InlineData(.05f, false)]
    [InlineData(.5f, true)]
    public void BouncesKeepTheirSpeedHoweverSlow(float speed, bool againstBall)
    {
        world.Physics2D.Gravity = Vector2.Zero;
        Body2D ball = Ball(new(0, 0));
        ball.Velocity = new(speed, 0);
        Body2D? other = againstBall ? Ball(new(1.1f, 0)) : null;
        if (!againstBall) Wall(new(1.1f, 0), new(1, 4));

        // Comes to 2.5 / speed seconds, so the ball covers 2.5 units at any speed. The gap is .1,
        // as the ball ends at .5 and the obstacle begins at .6, which leaves ample time for the
        // bounce.
        Run(5 / speed * .5f);

        // Against an equal ball the whole speed is handed over and this one stops; against the
        // wall it turns round. The tolerance is two percent of the speed, so slow cases are judged
        // as strictly as fast ones.
        Assert.Equal(againstBall ? 0 : -speed, ball.Velocity.X, speed * .02f);
        if (other is not null) Assert.Equal(speed, other.Velocity.X, speed * .02f);
    }

    [Fact]
    public void ThingsComeToRestOnTheGround()
    {
        Wall(new(0, -1), new(20, 1));
        Body2D ball = Ball(new(0, 1), bounciness: .5f);
        Run(6);
        Assert.Equal(0, ball.Velocity.Length(), .01f);
        // The wall's top is at -1 + .5 = -.5, and the radius of .5 puts the resting centre at 0.
        Assert.Equal(0, ball.Position.Y, .02f);
    }

    /// <summary>Every pairing of what can carry a collider, where one is a trigger and only one of the two moves or neither does.</summary>
    [Theory]
    [InlineData(null, null)]
    [InlineData(null, BodyKind.Kinematic)]
    [InlineData(null, BodyKind.Dynamic)]
    [InlineData(BodyKind.Static, BodyKind.Static)]
    [InlineData(BodyKind.Kinematic, null)]
    [InlineData(BodyKind.Kinematic, BodyKind.Kinematic)]
    [InlineData(BodyKind.Kinematic, BodyKind.Dynamic)]
    [InlineData(BodyKind.Dynamic, null)]
    [InlineData(BodyKind.Dynamic, BodyKind.Dynamic)]
    public void TriggersNoticeAnyPairAndItsEnd(BodyKind? zoneKind, BodyKind? guestKind)
    {
        world.Physics2D.Gravity = Vector2.Zero;
        (GameObject zone, Diary ofZone) = Thing("zone", zoneKind, trigger: true);
        (GameObject guest, Diary ofGuest) = Thing("guest", guestKind, trigger: false);
        guest.Transform.Position2 = new(5, 0);
        Run(.1f);
        Assert.Empty(ofZone.Lines);

        guest.Transform.Position2 = new(.5f, 0);
        Run(.1f);
        guest.Transform.Position2 = new(5, 0);
        Run(.1f);
        guest.Transform.Position2 = new(.5f, 0);
        Run(.1f);
        // Switching the guest off counts as leaving and switching it on as entering again,
        // although it has not moved.
        guest.SetActive(false);
        Run(.1f);
        guest.SetActive(true);
        Run(.1f);
        // The zone's diary goes with it, so only the guest hears this last exit: six lines against
        // the zone's five.
        zone.Destroy();
        Run(.1f);

        Assert.Equal(["in guest", "out guest", "in guest", "out guest", "in guest"], ofZone.Lines);
        Assert.Equal(["in zone", "out zone", "in zone", "out zone", "in zone", "out zone"], ofGuest.Lines);
        Assert.True(ofGuest.Stays > 0);
    }

    [Fact]
    public void ContactsTellPlaceDirectionAndSpeedBeforeTheImpact()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        GameObject wall = Wall(new(2, 0), new(1, 4));
        Diary ofWall = wall.Add<Diary>();
        Body2D ball = Ball(new(0, .25f));
        var blade = new GameObject("blade", ball.GameObject);
        // The blade reaches to .8 + .2 = 1 and the ball only to .5, so the blade meets the wall's
        // face at 1.5 first. It has no body of its own and belongs to the ball's.
        blade.Transform.LocalPosition = new(.8f, 0, 0);
        blade.Add(new CircleCollider { Radius = .2f, Bounciness = 1 });
        Diary ofBlade = blade.Add<Diary>(), ofBall = ball.GameObject.Add<Diary>();
        ball.Velocity = new(6, 0);
        Run(.5f);

        // The collider that touched hears it, and so does the body that carries it.
        Contact2D contact = Assert.Single(ofBlade.Contacts);
        Assert.Equal(contact, Assert.Single(ofBall.Contacts));
        Assert.Equal("blade", contact.Own.Name);
        Assert.Equal(new(1.5f, .25f), contact.Point, Near(.03f));
        // The normal points from the other collider towards the own one, which is why the wall
        // gets it negated.
        Assert.Equal(-Vector2.UnitX, contact.Normal, Near(.001f));
        Assert.Equal(new(6, 0), contact.RelativeVelocity, Near(.001f));
        Contact2D mirrored = Assert.Single(ofWall.Contacts);
        Assert.Equal((contact.Other, contact.Own, -contact.Normal), (mirrored.Own, mirrored.Other, mirrored.Normal));
        // The ball has already turned round, while the contact still tells the 6 it arrived with.
        Assert.True(ball.Velocity.X < 0);
    }

    [Fact]
    public void TweenedThingsReportTouchesWhereAskedTo()
    {
        (GameObject keeper, Diary diary) = Thing("keeper", BodyKind.Kinematic, trigger: false);
        // Set on the keeper alone; that has to be enough for a pair in which both are kinematic.
        keeper.Get<Collider2D>()!.ReportsKinematic = true;
        (GameObject ball, _) = Thing("ball", BodyKind.Kinematic, trigger: false);
        ball.Transform.Position2 = new(3, 0);
        Run(.1f);
        for (int i = 0; i < 30; i++)
        {
            ball.Transform.Position2 -= new Vector2(.1f, 0);
            world.Step();
        }
        Contact2D contact = Assert.Single(diary.Contacts);
        Assert.Equal(-Vector2.UnitX, contact.Normal, Near(.001f));
        // The ball is moved by hand, .1 per step at 60 steps a second, and the speed of 6 has to
        // be derived from that.
        Assert.Equal(6, contact.Speed, .01f);
    }

    [Fact]
    public void TheScreenShowsAnEvenMotionAndTheGameMayMoveThingsAtAnyTime()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        Body2D ball = Ball(Vector2.Zero);
        ball.Velocity = new(6, 0);
        // Gets the motion going first, so that the loop measures only steady frames.
        Run(.2f);
        for (int i = 0; i < 20; i++)
        {
            float before = ball.Transform.Position.X;
            // Steering another axis, or the angle, must not hold the body back.
            ball.Transform.Position2 = ball.Transform.Position2 with { Y = i };
            ball.Transform.Angle = i;
            world.Step();
            Assert.Equal(.1f, ball.Transform.Position.X - before, .001f);
        }
        ball.Transform.Position2 = new(-50, 3);
        world.Step();
        // A jump must not be smoothed: both the body and what is shown have to be at the new place
        // after one step, at most .2 further on.
        Assert.InRange(ball.Position.X, -50, -49.8f);
        Assert.InRange(ball.Transform.Position.X, -50, -49.8f);
    }

    [Fact]
    public void ATweenedPaddlePushesWithItsOwnSpeed()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        (GameObject paddle, _) = Thing("paddle", BodyKind.Kinematic, trigger: false);
        Body2D ball = Ball(new(1.6f, 0));
        for (int i = 0; i < 30; i++)
        {
            paddle.Transform.Position2 += new Vector2(.05f, 0);
            world.Step();
            // The first three steps are left out, as the speed has to be worked out from the
            // movement: .05 * 60 = 3.
            if (i > 2) Assert.Equal(3, paddle.Get<Body2D>()!.Velocity.X, .01f);
        }
        // A full bounce off something that does not give way adds twice its speed to a resting
        // ball: 2 * 3 = 6.
        Assert.Equal(6, ball.Velocity.X, .1f);
    }

    [Theory]
    [InlineData(90f, false)]
    [InlineData(340f, false)]
    [InlineData(340f, true)]
    public void NothingIsTooFastForAWall(float speed, bool againstBody)
    {
        world.Physics2D.Gravity = Vector2.Zero;
        GameObject wall = Wall(new(20, 0), new(.1f, 4));
        // Makes the wall movable but so heavy that the ball still keeps its speed within one
        // percent.
        if (againstBody) wall.Add(new Body2D { Mass = 1000 });
        Body2D ball = Ball(Vector2.Zero);
        // At 340 the ball covers more than 5 units per frame, while the wall is .1 thick.
        ball.IsBullet = true;
        ball.Velocity = new(speed, 0);
        Run(.04f);
        // Checks the free flight first, so that a ball slowed down on its way cannot pass as one
        // that was stopped by the wall.
        Assert.Equal(speed * .04f, ball.Position.X, speed * .021f);
        Run(.5f);
        Assert.True(ball.Position.X < 20);
        Assert.Equal(-speed, ball.Velocity.X, speed * .01f);
    }

    [Fact]
    public void TwoRunsAreAlikeToTheLastBit()
    {
        static List<(Vector2, float)> Play()
        {
            // Hides the field on purpose of a fresh start: each run gets its own world with the
            // same seed, and places are drawn from that world's Random. The helpers name no world,
            // so this has to come before the first of them.
            var world = new World(7);
            Wall(new(0, -1), new(12, 1));
            List<Body2D> all = [];
            for (int i = 0; i < 60; i++)
            {
                var place = new Vector2(world.Random.NextSingle() * 8 - 4, i * .6f);
                Body2D body = Ball(place, bounciness: .4f);
                if (i % 2 == 0) body.GameObject.Add(new BoxCollider { Size = new(1, .4f) });
                all.Add(body);
            }
            for (int i = 0; i < 240; i++) world.Step();
            return all.ConvertAll(b => (b.Position, b.Angle));
        }
        // Compares positions and angles exactly, without a tolerance, so one differing rounding in
        // 240 steps fails the test.
        Assert.Equal(Play(), Play());
    }

    [Fact]
    public void BodiesBelowABodyAreCarriedUnlessForcesMoveThem()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        Body2D runner = Ball(Vector2.Zero);
        (GameObject sword, _) = Thing("sword", BodyKind.Kinematic, trigger: true);
        sword.Transform.Position2 = new(2, 0);
        // The sword is kinematic and so keeps its distance of 2 from the runner. The pet below is
        // dynamic: it stays at x = 0 while its parent runs off, and only its own velocity lifts it
        // from 3 to 4.
        sword.Transform.SetParent(runner.Transform);
        Body2D pet = Ball(new(0, 3));
        pet.Transform.SetParent(runner.Transform);
        Run(.1f);
        runner.Velocity = new(5, 0);
        pet.Velocity = new(0, 1);
        for (int i = 0; i < 60; i++)
        {
            world.Step();
            Assert.Equal(2, sword.Transform.Position.X - runner.Transform.Position.X, .001f);
            Assert.Equal(0, pet.Transform.Position.X, .001f);
        }
        // Being carried has to show as a velocity too, not just as a change of place.
        Assert.Equal(5, sword.Get<Body2D>()!.Velocity.X, .1f);
        Assert.Equal(4, pet.Position.Y, .05f);
    }

    [Fact]
    public void AThinGoalLineNoticesTheFastestShot()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        (GameObject line, Diary diary) = Thing("line", null, trigger: true);
        line.Transform.Position2 = new(10.3f, 0);
        // Only .05 wide, while the shot covers 330 / 60 = 5.5 units per frame and so is never sure
        // to be inside at the end of a step.
        line.Transform.LocalScale = new(.05f, 4, 1);
        Body2D ball = Ball(Vector2.Zero);
        ball.GameObject.Get<CircleCollider>()!.Radius = .1f;
        ball.Velocity = new(330, 0);
        Run(.2f);
        Assert.Equal(["in ball", "out ball"], diary.Lines);
    }

    [Fact]
    public void ThingsMayGrowFromNothing()
    {
        Wall(new(0, -1), new(20, 1));
        Body2D box = Ball(new(0, 1), bounciness: 0);
        box.GameObject.Add(new BoxCollider { Size = new(1, 1) });
        // A scale of zero leaves the shapes without any extent, and the loop steps the world once
        // like that before they grow. Gravity is off meanwhile, so the box stays clear of the
        // ground.
        box.Transform.LocalScale = Vector3.Zero;
        for (int i = 0; i < 60; i++)
        {
            box.GravityScale = 0;
            box.Transform.LocalScale = new(i / 60f * 2);
            world.Step();
        }
        box.Transform.LocalScale = new(2);
        box.GravityScale = 1;
        Run(2);
        // At a scale of 2 the half height is 1, and the ground's top is at -.5.
        Assert.Equal(.5f, box.Position.Y, .03f);
    }

    /// <summary>The solver's shapes are changed in place then, and have to be as if made anew.</summary>
    [Fact]
    public void ReshapingTakesNoMemoryAndLeavesTheShapeThatANewOneHas()
    {
        Wall(new(0, -3), new(60, 1));
        Body2D turned = Crate(-10, out Transform part), made = Crate(10, out Transform other);
        // The lowest of five rounds counts, because early ones may allocate for reasons of their
        // own, such as code being compiled on first use.
        long allocated = long.MaxValue;
        for (int round = 0; round < 5; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 60; i++)
            {
                Pose(part, 1 + i / 60f, i * 3);
                world.Step();
            }
            allocated = Math.Min(allocated, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Pose(part, 1.5f, 110);
        Pose(other, 1.5f, 110);
        // Switching both colliders off and on makes this crate's shapes anew in the pose that the
        // other crate reached by reshaping.
        other.GameObject.Get<CapsuleCollider>()!.Enabled = other.GameObject.Get<BoxCollider>()!.Enabled = false;
        other.GameObject.Get<CapsuleCollider>()!.Enabled = other.GameObject.Get<BoxCollider>()!.Enabled = true;
        turned.GravityScale = made.GravityScale = 1;
        Run(1);

        Assert.Equal(0, allocated);
        // Makes sure the crates really fell and turned; two that had not moved would agree as well
        // and prove nothing.
        Assert.True(made.Position.Y < -.5f && MathF.Abs(made.Angle) > 1);
        Assert.Equal(made.Position.Y, turned.Position.Y, 1e-3f);
        Assert.Equal(made.Angle, turned.Angle, .1f);

        static Body2D Crate(float x, out Transform part)
        {
            var thing = new GameObject("crate");
            thing.Transform.Position2 = new(x, 0);
            GameObject child = thing.Child("part");
            // The offset puts the weight to one side, so a wrong shape or mass shows in how the
            // crate lands and turns.
            child.Add(new BoxCollider { Size = new(1.6f, .7f), Offset = new(.3f, 0) });
            child.Add(new CapsuleCollider { Size = new(.4f, 1.5f) });
            part = child.Transform;
            return thing.Add(new Body2D { GravityScale = 0 });
        }

        static void Pose(Transform part, float scale, float angle) => (part.LocalScale, part.LocalAngle) = (new(scale), angle);
    }

    [Fact]
    public void LayersExceptionsAndLiveChangesDecideWhoTouches()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        int ghosts = world.Layers["Ghosts"];
        GameObject wall = Wall(new(3, 0), new(1, 1));
        Body2D ball = Ball(Vector2.Zero);
        // Applies a change and then shoots the ball from the origin again. In .6 seconds at speed
        // 10 it would get to 6, and the wall spans 2.5 to 3.5, so beyond 4 means it went through.
        // Changes stay in force from call to call, so the order of the checks below matters.
        bool Passes(Action change)
        {
            change();
            ball.Position = Vector2.Zero;
            ball.Velocity = new(10, 0);
            Run(.6f);
            return ball.Position.X > 4;
        }
        Collider2D own = ball.Get<Collider2D>()!, other = wall.Get<Collider2D>()!;
        Assert.False(Passes(() => { }));
        Assert.False(Passes(() => ball.GameObject.Layer = ghosts));
        Assert.True(Passes(() => world.Physics2D.SetCollides(ghosts, Layers.Default, false)));
        // Ghosts and Default still ignore each other; only leaving the layer makes the ball solid
        // to the wall again.
        Assert.False(Passes(() => ball.GameObject.Layer = Layers.Default));
        Assert.True(Passes(() => own.Ignore(other)));
        Assert.False(Passes(() => own.Ignore(other, false)));
        Assert.True(Passes(() => other.IsTrigger = true));
        Assert.False(Passes(() => other.IsTrigger = false));
        Assert.True(Passes(() => other.Enabled = false));
    }

    [Fact]
    public void RaysAndCirclesFindWhatTheyMeet()
    {
        GameObject wall = Wall(new(5, 0), new(2, 2));
        Body2D ball = Ball(new(10, 0));
        Body2D self = Ball(Vector2.Zero);
        PhysicsWorld2D physics = world.Physics2D;
        RayHit2D hit = physics.Raycast(Vector2.Zero, new(2, 0), 20, ignoreInside: true)!.Value;
        // The wall's face is at 5 - 1 = 4. The direction has length 2 and the distance is still 4,
        // so it is measured in units of the world and not of the direction.
        Assert.Equal((wall.Get<Collider2D>(), 4f, -Vector2.UnitX), (hit.Collider, hit.Distance, hit.Normal));
        Assert.Equal(self, physics.Raycast(Vector2.Zero, new(2, 0), 20)!.Value.Body);
        Assert.Null(physics.Raycast(new(0, 1.2f), new(1, 0), 20));

        // A circle just above the wall's corner touches it with its side.
        RayHit2D cast = physics.CircleCast(new(0, 1.3f), .5f, new(1, 0), 20)!.Value;
        Assert.Equal(new(4, 1), cast.Point, Near(.001f));
        // The circle's centre runs .3 above the corner at (4, 1). With a radius of .5 it touches
        // when it is sqrt(.25 - .09) = .4 short of it.
        Assert.Equal(4 - .4f, cast.Distance, .001f);
        List<RayHit2D> all = [];
        Assert.Equal(3, physics.RaycastAll(Vector2.Zero, new(1, 0), 20, all));
        // Sorted by distance; the ball the ray starts in counts with 0.
        Assert.Equal([0, 4, 9.5f], all.Select(h => MathF.Round(h.Distance, 3)));

        // What was just moved is found where it is now.
        ball.Transform.Position2 = new(10, 1);
        Assert.True(ball.Get<Collider2D>()!.Contains(new(10, 1.4f)));
        ball.Transform.Position2 = new(10, 0);
        List<Collider2D> found = [];
        // Turned by 45 degrees, the box reaches 1.41 to the left, to about 5.79, and so into the
        // wall that ends at 6. Unturned it begins at 6.2 and meets nothing.
        Assert.Equal(1, physics.OverlapBox(new(7.2f, 0), new(2, 2), 45, found));
        Assert.Equal(0, physics.OverlapBox(new(7.2f, 0), new(2, 2), 0, found));
        Assert.Equal(ball.Get<Collider2D>(), physics.OverlapPoint(new(10.4f, 0)));
    }

    [Fact]
    public void AFlipperTurnsBetweenItsLimitsAndThrowsTheBall()
    {
        var flipper = new GameObject("flipper");
        // The offset of half its length puts the box's left end at the object's origin, the point
        // it turns around.
        flipper.Add(new BoxCollider { Size = new(2, .2f), Offset = new(1, 0) });
        flipper.Add(new Body2D { Mass = 5 });
        HingeJoint2D hinge = flipper.Add(new HingeJoint2D { HasMotor = true, MotorSpeed = -600, HasLimits = true, LowerAngle = -20, UpperAngle = 30 });
        Body2D ball = Ball(new(1, 1), bounciness: 0);
        ball.GameObject.Get<CircleCollider>()!.Radius = .2f;
        Run(.5f);
        Assert.Equal(-20, hinge.Angle, 3f);
        Assert.True(ball.Position.Y < .5f);
        hinge.MotorSpeed = 600;
        // The 50 degrees between the limits take about .08 seconds at 600 a second, so the stroke
        // is over by then.
        Run(.15f);
        Assert.Equal(30, hinge.Angle, 3f);
        Assert.True(ball.Velocity.Y > 3);
        // The hinge names no other body, so it has to hold the flipper to its place in the world,
        // against gravity and the blow.
        Assert.Equal(Vector2.Zero, flipper.Transform.Position2, Near(.01f));
    }

    [Fact]
    public void RopesHoldAndBreakWithTheirBody()
    {
        Body2D hook = Ball(Vector2.Zero), weight = Ball(new(0, -1.5f));
        hook.Kind = BodyKind.Kinematic;
        // A rope only limits the distance: the weight starts at 1.5 and falls freely until 3 is
        // reached.
        weight.GameObject.Add(new DistanceJoint2D { Connected = hook, Distance = 3, IsRope = true });
        Run(3);
        Assert.Equal(-3, weight.Position.Y, .05f);
        // With the connected body gone the joint has to let go, and the weight falls on.
        hook.GameObject.Destroy();
        Run(1);
        Assert.True(weight.Position.Y < -6);
    }

    [Fact]
    public void AnAreaPushesWhatIsInsideOnceHoweverManyColliders()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        var wind = new GameObject("wind");
        wind.Add(new BoxCollider { Size = new(4, 4), IsTrigger = true });
        wind.Add(new AreaForce { Force = new(10, 0) });
        Body2D inside = Ball(Vector2.Zero), outside = Ball(new(0, 5));
        // A second collider inside the same area. Counted per collider, the force would give a
        // speed of 2 and not 1, well beyond the tolerance.
        inside.GameObject.Add(new CircleCollider { Offset = new(.2f, 0) });
        Run(.1f);
        Assert.Equal(10 * .1f, inside.Velocity.X, .21f);
        Assert.Equal(0, outside.Velocity.X);
    }

    [Fact]
    public void FiguresThatAreNoneHarmNoBody()
    {
        Wall(new(0, -1), new(10, 1));
        // The two are 1 apart with a radius of .5 each, so they touch, and a NaN in one could
        // spread to the other through the contact.
        Body2D sound = Ball(new(0, 1), bounciness: 0), faulty = Ball(new(1, 1), bounciness: 0);
        Run(.1f);
        Action[] faults =
        [
            () => faulty.Velocity = new(float.NaN, 0), () => faulty.Push(new(float.NaN)), () => faulty.Impulse(new(float.PositiveInfinity, 0)),
            () => faulty.AngularVelocity = float.NaN, () => faulty.Position = new(float.NaN), () => faulty.MoveTo(new(float.NaN)),
            () => faulty.Transform.Position = new(float.NaN), () => faulty.Transform.LocalScale = new(float.NaN),
        ];
        foreach (Action fault in faults)
        {
            fault();
            Run(.1f);
        }
        Run(1);
        Assert.Equal(0, sound.Position.Y, .05f);
        Assert.True(float.IsFinite(faulty.Position.Y));
        // The sound ball must also still be found by a query, not just keep its numbers.
        Assert.Same(sound, world.Physics2D.OverlapPoint(sound.Position)?.Body);
    }

    /// <summary>
    /// Steps 60 times per second and rounds up: .1 makes 6 steps, and .04 makes 3, as 2.4 is not
    /// yet reached at 2.
    /// </summary>
    private void Run(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) world.Step();
    }

    private static Body2D Ball(Vector2 at, float bounciness = 1)
    {
        var ball = new GameObject("ball");
        ball.Transform.Position2 = at;
        ball.Add(new CircleCollider { Bounciness = bounciness, Friction = 0 });
        return ball.Add(new Body2D());
    }

    private static GameObject Wall(Vector2 at, Vector2 size)
    {
        var wall = new GameObject("wall");
        wall.Transform.Position2 = at;
        wall.Add(new BoxCollider { Size = size });
        return wall;
    }

    /// <summary>
    /// A kind of null leaves the body out, so that the collider stands alone.
    /// </summary>
    private static (GameObject, Diary) Thing(string name, BodyKind? kind, bool trigger)
    {
        var thing = new GameObject(name);
        if (kind is { } k) thing.Add(new Body2D { Kind = k });
        thing.Add(new BoxCollider { IsTrigger = trigger });
        return (thing, thing.Add<Diary>());
    }

    /// <summary>
    /// Being near is no true equality, as a can be near b and b near c without a being near c. The
    /// constant hash keeps it from contradicting the comparison.
    /// </summary>
    private static IEqualityComparer<Vector2> Near(float tolerance) =>
        EqualityComparer<Vector2>.Create((a, b) => Vector2.Distance(a, b) <= tolerance, _ => 0);

    /// <summary>
    /// Notes the other collider's name, so the lines of two diaries mirror each other.
    /// </summary>
    private sealed class Diary : Component, IContacts2D, ITriggers2D
    {
        public List<string> Lines { get; } = [];
        public List<Contact2D> Contacts { get; } = [];
        public int Stays { get; private set; }

        public void ContactEnter(in Contact2D contact) => Contacts.Add(contact);
        public void TriggerEnter(Collider2D own, Collider2D other) => Lines.Add($"in {other.Name}");
        public void TriggerExit(Collider2D own, Collider2D other) => Lines.Add($"out {other.Name}");
        public void TriggerStay(Collider2D own, Collider2D other) => Stays++;
    }
}
