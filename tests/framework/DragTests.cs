/*
 * Tests dragging of 2D and 3D bodies by simulated fingers, along with a speed limit and collision
 * callbacks. The constructor puts a round piece without gravity in front of an orthographic
 * camera; Drag attaches the dragging component and logs its begin, end and free events, Press puts
 * a finger on a point of the scene, and Steps lets physics act. Expected values depend on the
 * number of steps between input calls, since input is handled as the world steps.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class DragTests
{
    private readonly World world = new();
    private readonly Camera camera = new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 10 });
    private readonly GameObject piece = new("piece");
    private readonly Body2D body;
    private readonly List<string> log = [];

    public DragTests()
    {
        // Without gravity, the piece is moved by nothing but fingers and the velocities that tests
        // set.
        world.Physics2D.Gravity = Vector2.Zero;
        body = piece.Add(new Body2D { Drag = .5f });
        piece.Add(new CircleCollider { Radius = 1 });
    }

    [Fact]
    public void A_held_piece_follows_the_finger_and_flies_on_when_it_is_let_go()
    {
        Draggable drag = Drag(new() { modificatorePotenzaThrow = 2 });
        Finger finger = Press(0, 0);
        Steps(2);
        // While held, the body has a drag of 5 in place of its own .5, which must return when the
        // hold ends.
        Assert.Equal((1, 5f), (drag.numeroVincoli, body.Drag));
        world.Input.Move(finger, camera.ToScreen(new Vector2(3, 0)));
        Steps(90);
        Assert.Equal(3, body.Position.X, .1f);
        world.Input.Move(finger, camera.ToScreen(new Vector2(-3, 0)));
        // Ten steps leave the piece still on its way to −3, so there is a speed to throw with.
        Steps(10);
        float speed = body.Velocity.X;
        world.Input.Release(finger);
        Steps(1);
        // A throw modifier of 2 should about double the speed. The band leaves room for the drag
        // and the pull of the steps around the release.
        Assert.InRange(body.Velocity.X / speed, 1.8f, 2.3f);
        Assert.Equal((0, .5f), (drag.numeroVincoli, body.Drag));
        Assert.Equal(["begin", "end", "free"], log);
    }

    [Fact]
    public void A_finger_that_is_taken_away_throws_nothing_but_frees_the_piece()
    {
        Drag(new());
        Finger finger = Press(0, 0);
        Steps(2);
        world.Input.Cancel(finger);
        Steps(1);
        // A cancelled finger gives "free" without "end", and a normal release gives both.
        Assert.Equal(["begin", "free"], log);
    }

    [Fact]
    public void A_piece_that_is_taken_away_from_its_finger_drops_with_its_own_drag()
    {
        Draggable drag = Drag(new());
        Finger finger = Press(0, 0);
        Steps(2);
        drag.DistruggiTuttiVincoli();
        // The finger is still down, but with its constraint destroyed its move must leave the
        // piece at the origin.
        world.Input.Move(finger, camera.ToScreen(new Vector2(3, 0)));
        Steps(30);
        Assert.Equal((Vector2.Zero, .5f), (body.Position, body.Drag));
        world.Input.Release(finger);
        Steps(2);
        // With a limit of zero a new press takes no hold and logs nothing, so the count stays at
        // 2.
        drag.vincoliMassimiSuOggetto = 0;
        Press(0, 0);
        Steps(2);
        Assert.Equal((0, 2), (drag.numeroVincoli, log.Count));
    }

    [Fact]
    public void Five_fingers_hold_a_piece_and_a_sixth_does_not()
    {
        Draggable drag = Drag(new());
        Press(-5, -5); // beside the piece
        // The x positions run from −.5 to .5 in steps of .2, all within the radius of 1, so it is
        // the default limit that turns the sixth finger away.
        for (int i = 0; i < 6; i++) Press(-.5f + i * .2f, 0);
        Steps(2);
        Assert.Equal(5, drag.numeroVincoli);
    }

    [Theory]
    [InlineData(.01f)]
    [InlineData(1)]
    [InlineData(50)]
    public void Pieces_of_any_weight_come_to_rest_under_the_finger(float mass)
    {
        body.Mass = mass;
        Drag(new() { potenza = 2000, forzaMassimaPerVincolo = 2000 });
        // Held at the rim, where a spring turns the piece about most easily.
        Finger finger = Press(.9f, 0);
        Steps(2);
        world.Input.Move(finger, camera.ToScreen(new Vector2(3, 2)));
        Steps(240);
        // The finger holds a point .9 from the centre, so the centre may rest that far from the
        // target; 1.2 adds some slack.
        Assert.True(Vector2.Distance(new(3, 2), body.Position) < 1.2f);
        Assert.True(body.Velocity.Length() < .1f && MathF.Abs(body.AngularVelocity) < 5);
    }

    [Fact]
    public void A_speed_limit_may_leave_an_axis_alone()
    {
        LimitaVelocita limit = piece.Add(new LimitaVelocita { velocitaMassima = 2, escludiY = true });
        body.Velocity = new(-8, -9);
        // Without this the drag would slow the free y axis as well, and −9 could not be checked
        // exactly.
        body.Drag = 0;
        Steps(3);
        // The limit keeps the sign: −8 becomes −2. The excluded y is left out of velocitaAttuale
        // too, which reads 2.
        Assert.Equal((-2, -9), (body.Velocity.X, body.Velocity.Y));
        Assert.Equal(2, limit.velocitaAttuale, 3);
    }

    [Fact]
    public void Collisions_are_told_by_tag_and_strength()
    {
        GameObject wall = new("wall") { Tag = "Muro" };
        wall.Transform.Position = new(4, 0, 0);
        wall.Add(new BoxCollider { Size = new(1, 8), Bounciness = 1 });
        // The piece arrives at no more than 10, which passes the threshold of 5 but not 20.
        // "Palla" would accept any strength, but the wall's tag does not match.
        foreach ((string tag, float least) in new[] { ("Muro", 5f), ("Muro", 20f), ("Palla", 0f) })
            piece.Add(new TriggerCollisionCallback { listaTag = [tag], sogliaImpatto = least }).eventoCollisionEnter2D.Wire(hit => log.Add($"{tag} {least}"));
        body.Velocity = new(10, 0);
        Steps(60);
        Assert.Equal(["Muro 5"], log);
    }

    /// <summary>
    /// Force changes speed by F / m × step, the unit used below. Acceleration leaves out the mass
    /// of 4, so 4 times as much; Impulse leaves out the step of 1/50, so 50 times; VelocityChange
    /// leaves out both, so 4 × 50 = 200.
    /// </summary>
    [Theory]
    [InlineData(TipoForza.Force, 1)]
    [InlineData(TipoForza.Acceleration, 4)]
    [InlineData(TipoForza.Impulse, 50)]
    [InlineData(TipoForza.VelocityChange, 200)]
    public void A_finger_pulls_in_the_way_that_is_wanted(TipoForza how, float times)
    {
        body.Mass = 4;
        // The tiny cap, not the distance to the finger, sets the force, so the pull is exactly .01
        // in each mode.
        Drag(new() { tipoForza = how, potenza = 1, opzioniRigidbodyPreso = default, forzaMassimaPerVincolo = .01f });
        Finger finger = Press(0, 0);
        Steps(2);
        world.Input.Move(finger, camera.ToScreen(new Vector2(3, 0)));
        // A frame need not contain a physics step. Stopping at the first speed above zero measures
        // a single pull.
        Steps(1);
        while (body.Velocity.X == 0) Steps(1);
        // One step's worth of a hundredth of a unit of force on four units of mass.
        Assert.Equal(times, body.Velocity.X / (.01f / 4 * world.Clock.PhysicsStep), times * .02f);
    }

    [Fact]
    public void A_solid_body_is_carried_about_at_its_distance_from_the_eye()
    {
        camera.Orthographic = false;
        camera.Transform.Position = new(0, 0, -10);
        world.Physics3D.Gravity = Vector3.Zero;
        GameObject stone = new("stone"), floor = new("floor");
        Body3D solid = stone.Add(new Body3D());
        stone.Add(new SphereCollider3D { Radius = 1 });
        floor.Add(new BoxCollider { Size = new(100) });
        // The script and its touchable are on the floor, yet the body it picks up is the stone.
        DragRigidbody drag = floor.Add(new DragRigidbody { scriptTouchable = floor.Add(new Touchable()) });
        Steps(2);
        Finger finger = world.Input.Press(camera.ToScreen(Vector3.Zero), FingerSource.Touch);
        Steps(2);
        Assert.Equal(1, drag.numeroOggettiPresi);
        world.Input.Move(finger, camera.ToScreen(new Vector3(3, 0, 0)));
        Steps(90);
        // The stone keeps its distance of 10 from the eye and does not slide in its plane: along
        // the ray through (3, 0, 0) that puts it near x = 3 / 10.44 × 10 = 2.87, a little nearer
        // in z.
        Assert.True(Vector3.Distance(new(0, 0, -10), stone.Transform.Position) is > 9.5f and < 10.5f && stone.Transform.Position.X is > 2.4f and < 3.4f,
            $"{stone.Transform.Position}");
        world.Input.Release(finger);
        Steps(2);
        Assert.Equal(0, drag.numeroOggettiPresi);
        Assert.True(solid.IsAlive);
    }

    /// <summary>
    /// Adds the component and its log listeners, then steps once before any finger comes down.
    /// </summary>
    private Draggable Drag(Draggable drag)
    {
        piece.Add(drag);
        drag.eventoOnBeginDrag.AddRuntimeListener(_ => log.Add("begin"));
        drag.eventoOnEndDrag.AddRuntimeListener(_ => log.Add("end"));
        drag.eventoOnPressEnd.AddRuntimeListener(() => log.Add("free"));
        Steps(1);
        return drag;
    }

    /// <summary>
    /// Takes scene coordinates and turns them into screen ones, so tests can aim at the piece.
    /// </summary>
    private Finger Press(float x, float y) => world.Input.Press(camera.ToScreen(new Vector2(x, y)), FingerSource.Touch);

    private void Steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
