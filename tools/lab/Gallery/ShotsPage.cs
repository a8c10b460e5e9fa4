/*
 * Runs a small aiming game seen from above. The slingshot sets the white ball's velocity,
 * Stillness watches all the balls and permits the next pull only at rest, and the pocket takes
 * balls out and puts them back a second later. The balls are made first because both the slingshot
 * and Stillness need them. At the end a ShowHand makes one shot by itself.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Shots;

namespace Doravix.Lab.Gallery;

/// <summary>A table for the games of aim: pull the white ball back and let go. What falls into the hole comes back where there is room.</summary>
internal sealed class ShotsPage : IGalleryPage
{
    private const float Radius = 1, HoleRadius = 1.5f;
    private static readonly Vector2 half = new(9, 17);

    public string Name => "shots";

    public void Build(World world)
    {
        // Seen from above, down is no direction on the table; a ball slows through its Drag.
        world.Physics2D.Gravity = Vector2.Zero;
        var table = new GameObject("Table");
        // The view is 21 by 37 for a table of 18 by 34, which leaves 1.5 on each side.
        Camera camera = GameCamera.Add(table, half * 2 + new Vector2(3), Palette.Meadow);
        table.Add(new EdgeCollider { Points = [-half, new(half.X, -half.Y), half, new(-half.X, half.Y)], Loop = true, Bounciness = .8f, Friction = 0 });
        table.Add(new LineRenderer { Width = .4f, Loop = true, Color = ((Color)Palette.Ink).WithAlpha(.3f) }).SetPoints(-half, new(half.X, -half.Y), half, new(-half.X, half.Y));
        int layer = world.Layers["Touch"], solid = 1;
        // Collecting into an array runs the lambda once for each colour, so later reads of balls
        // don't create more objects.
        Body2D[] balls = [.. new[] { Palette.White, Palette.Orange, Palette.Green, Palette.Grape, Palette.Sun }.Select((color, i) =>
        {
            GameObject ball = table.Child($"Ball {i}");
            // The white ball starts at (0, -8); the others zigzag at x -4.5, -1.5, 1.5 and 4.5,
            // with y 6, 3, 6 and 3.
            ball.Transform.Position2 = i == 0 ? new(0, -8) : new((i - 2.5f) * 3, 3 + i % 2 * 3);
            // The ball is drawn with radius 46 in a figure 100 wide, so dividing by .46 makes its
            // visible radius equal its collider's.
            ball.Add(new SpriteRenderer { Picture = Picture.Figure($"lab/shots-{i}", k => k.Ball(0, 0, 46, color)), Size = Radius / .46f, Order = 10 });
            Picture look = Picture.Figure("lab/shots-eyes", k => k.Eyes(0, 0, 50));
            SpriteRenderer eyes = ball.Child("Eyes").Add(new SpriteRenderer { Picture = look, Size = Radius / .46f, Order = 11 });
            eyes.GameObject.Add(new RollingMark { Ball = ball.Transform, Radius = Radius });
            ball.Add(new CircleCollider { Radius = Radius, Bounciness = .95f, Friction = 0 });
            ball.Add(new Knocker { OnBodies = Sounds.BallClick, OnWalls = Sounds.WallHit, BodySpeed = 40, WallSpeed = 60 });
            return ball.Add(new Body2D { Drag = 1, FreezeRotation = true, IsBullet = true, CanSleep = false });
        })];
        var hole = new Vector2(0, 12);
        Picture dark = Picture.Figure("lab/shots-hole", k => k.Fill(Shape.Circle(0, 0, 50), Palette.Ink));
        table.Child("Hole").Add(new SpriteRenderer { Picture = dark, Size = HoleRadius * 2 }).Transform.Position2 = hole;
        Stillness stillness = table.Add(new Stillness { Bodies = balls });
        Pocket.Add(table, hole, HoleRadius, Radius, layer, (ball, pocket) =>
        {
            pocket.Sink(ball);
            // The bounds shrink by one radius on each side, to 16 by 32, so a returned ball fits
            // inside the walls.
            VelmaroTween.DelayedCall(table,
                () => Pocket.GiveBack(ball, FreeSpot.Near(world.Physics2D, Vector2.Zero, Radius, solid, Bounds.Around(Vector2.Zero, half * 2 - new Vector2(Radius * 2)))), 1);
        });
        table.Child("Slingshot").Add(new Slingshot
        {
            Thing = balls[0].Transform,
            View = camera,
            Radius = Radius,
            Reach = 3,
            LongestPull = 7,
            MayPull = () => stillness.IsStill,
            Shoot = pull =>
            {
                balls[0].Velocity = pull * 8;
                // Starts the judgement of rest afresh, now that the ball has been given a new
                // speed.
                stillness.Restart();
            },
            Obstacles = solid,
            Layer = layer,
            Order = 5,
            Color = Palette.Red,
        });
        Vector2 At(Vector2 place) => camera.ToScreen(place) / world.Screen.Size;
        // This pull is about 6.3 long, within the limit of 7, and lets go 2.7 seconds in.
        table.Add(new ShowHand(new ShowHand.Stroke(1.2f, At(new(0, -8)), At(new(2, -14)), 1.5f)));
    }
}
