/*
 * Tests the shot helpers without a game, in a bare world without gravity whose walls form a closed
 * square from -9 to 9. Balls of radius 1 are placed by hand and the world is run for fixed times.
 * The checks cover predicting a shot, deciding that a table is at rest, and finding a free place
 * for a ball.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Doravix.Games.Physics.Tests;

public sealed class ShotsTests
{
    private readonly World world = new(1);
    private readonly GameObject table = new("table");

    public ShotsTests()
    {
        world.Physics2D.Gravity = Vector2.Zero;
        table.Add(new EdgeCollider { Points = [new(-9, -9), new(9, -9), new(9, 9), new(-9, 9)], Loop = true, Bounciness = .8f, Friction = 0 });
    }

    [Fact]
    public void A_tried_shot_ends_where_the_real_one_does_and_moves_nothing()
    {
        Body2D white = Ball(0, -5), other = Ball(.6f, 2), third = Ball(-4, 6);
        HeadlessHost.Run(world, .1);
        var trial = new Trial { Physics = world.Physics2D, Mask = ~0, Bodies = [white, other, third], Holes = [new(9, 9)], HoleRadius = 1 };
        var velocity = new Vector2(2, 25);
        // Two trials from the same state must agree exactly, and the white ball must stay where it
        // was, so predicting leaves no trace that could alter the next result.
        Trial.Outcome end = trial.Shoot(white, velocity), again = trial.Shoot(white, velocity);
        Assert.Equal(end.Rest, again.Rest);
        Assert.Equal(new(0, -5), white.Position);
        Assert.Same(other, end.First);

        white.Velocity = velocity;
        HeadlessHost.Run(world, 8);
        // The real run may differ from the trial by up to 1, a ball's radius.
        Assert.InRange(Vector2.Distance(white.Position, end.Rest!.Value), 0, 1);
    }

    [Fact]
    public void A_table_comes_to_rest_even_if_a_ball_never_stops()
    {
        Body2D ball = Ball(0, 0);
        Stillness stillness = table.Add(new Stillness { Bodies = [ball], LongestSeconds = 5 });
        // Without drag the ball keeps rolling, so only the limit of 5 seconds can end the wait:
        // not yet after 4 seconds, but surely after 7.
        ball.Drag = 0;
        ball.Velocity = new(7, 3);
        stillness.Restart();
        HeadlessHost.Run(world, 4);
        Assert.False(stillness.IsStill);
        HeadlessHost.Run(world, 3);
        Assert.True(stillness.IsStill);
    }

    [Fact]
    public void What_comes_back_finds_room_beside_its_place()
    {
        Body2D there = Ball(0, 0);
        HeadlessHost.Run(world, .1);
        Vector2 spot = FreeSpot.Near(world.Physics2D, Vector2.Zero, 1, ~0, Bounds.Around(Vector2.Zero, new(16)));
        // Two balls of radius 1 touch at a distance of 2, so anything less would overlap; the
        // upper bound of 3 keeps the spot close to the wanted place.
        Assert.InRange(Vector2.Distance(spot, there.Position), 2, 3);
    }

    private Body2D Ball(float x, float y)
    {
        GameObject ball = table.Child("ball");
        ball.Transform.Position2 = new(x, y);
        ball.Add(new CircleCollider { Radius = 1, Bounciness = .95f, Friction = 0 });
        return ball.Add(new Body2D { Drag = 1, FreezeRotation = true, IsBullet = true, CanSleep = false });
    }
}
