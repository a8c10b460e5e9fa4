/*
 * Checks two drag components, one for flat bodies on springs and one for solid bodies, in a bare
 * world without a game. The constructor turns gravity off, so only fingers, springs and drag move
 * anything, and sets up the camera that turns places into screen points for Press. Each test steps
 * the world after adding bodies and again after pressing, before it moves a finger.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Doravix.Games.Physics.Tests;

/// <summary>Bodies that fingers pull about without the help of the bodies themselves.</summary>
public sealed class LooseBodyTests
{
    private readonly World world = new(1);
    private readonly Camera view;

    public LooseBodyTests()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        world.Physics3D.Gravity = Vector3.Zero;
        view = new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 10 });
    }

    [Fact]
    public void Two_fingers_pull_two_bodies_by_springs_and_give_back_their_drag()
    {
        new GameObject("hands").Add(new MultiDragRigidbody2DNuovo { frequency = 3 });
        Body2D left = Disc(-3), right = Disc(3);
        world.Step();
        Finger[] fingers = [Press(new(-3, 0)), Press(new(3, 0))];
        world.Step();
        // While held, a body has the drag values of the dragging component; the disc's own .2 must
        // be back after the release.
        Assert.Equal((1, 5), (left.Drag, left.AngularDrag));
        world.Input.Move(fingers[0], view.ToScreen(new Vector2(-3, 4)));
        world.Input.Move(fingers[1], view.ToScreen(new Vector2(3, -4)));
        HeadlessHost.Run(world, 2);
        // The springs are .2 long.
        Assert.Equal(3.8f, left.Position.Y, .05f);
        Assert.Equal(-3.8f, right.Position.Y, .05f);
        foreach (Finger finger in fingers) world.Input.Release(finger);
        HeadlessHost.Run(world, .1f);
        Assert.Equal(.2f, left.Drag);
        left.Velocity = new(0, 5);
        HeadlessHost.Run(world, .5f);
        // From about 3.8 at speed 5, a free disc gets past 6 in half a second, even with its drag.
        // A spring would hold it near the finger's last place at 4.
        Assert.True(left.Position.Y > 5.5f, "It is still tied.");
    }

    [Fact]
    public void The_pointer_carries_a_solid_body()
    {
        view.Transform.Position = new(0, 0, -20);
        view.GameObject.Add(new NewDragRigidbody { forceAmount = 500 });
        var box = new GameObject("box");
        box.Add(new BoxCollider3D { Size = new(2) });
        Body3D body = box.Add(new Body3D());
        world.Step();
        Finger finger = Press(new(.5f, 0));
        world.Step();
        world.Input.Move(finger, view.ToScreen(new Vector2(3.5f, 2)));
        HeadlessHost.Run(world, 1);
        // The box is gripped .5 right of its centre and the finger moves by (3, 2), so the centre
        // ends at (3, 2, 0) if the grip is kept.
        Assert.True(Vector3.Distance(new(3, 2, 0), body.Position) < .05f, $"{body.Position}");
    }

    private static Body2D Disc(float x)
    {
        var disc = new GameObject("disc");
        disc.Transform.Position2 = new(x, 0);
        disc.Add(new CircleCollider { Radius = 1 });
        return disc.Add(new Body2D { Drag = .2f });
    }

    private Finger Press(Vector2 place) => world.Input.Press(view.ToScreen(place), FingerSource.Touch);
}
