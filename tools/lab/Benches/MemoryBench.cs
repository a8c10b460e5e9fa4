/*
 * Fills a room with moving balls, turning stars and drifting digits, and counts the bytes that
 * this thread allocates per frame once everything has settled. Measure builds the scene after the
 * world, runs 3000 frames to fill pools and caches, then reads the counter around 600 more.
 * Whatever is added to the scene has to stay in motion for all 3600 frames, or the result says
 * less.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Benches;

/// <summary>
/// What a running scene leaves to the garbage collector: sprites, text, tweens, trails and bouncing bodies, drawn and stepped. The bodies
/// are not fast for their size: for those that are, the physics library looks ahead, and that takes it some memory.
/// </summary>
internal sealed class MemoryBench : IBench
{
    private const int Width = 540, Height = 960, Things = 60, Warmup = 3000, Frames = 600;
    private const float Room = 4.5f, LongTime = 100;

    public string Name => "memory: bytes allocated in a frame";
    public double Limit => 0;

    public double Measure()
    {
        using var studio = new Studio();
        var world = new World(1);
        studio.Prepare(world, Width, Height);
        // Without gravity the balls keep crossing the room instead of coming to rest on its floor.
        world.Physics2D.Gravity = Vector2.Zero;
        Build();
        studio.Take(world, Width, Height);
        Run(Warmup);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Run(Frames);
        long allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        world.Close();
        // The cast keeps fractions: 300 bytes in 600 frames give 0.5, which is over the limit of
        // 0, where whole numbers would give 0.
        return (double)allocated / Frames;

        void Run(int frames) => studio.Run(world, frames, Width, Height);
    }

    private static void Build()
    {
        new GameObject("Camera").Add(new Camera { HalfHeight = 10, Background = Palette.Night });
        var room = new GameObject("Room");
        room.Add(new EdgeCollider { Points = [new(-Room, -Room * 2), new(Room, -Room * 2), new(Room, Room * 2), new(-Room, Room * 2)], Loop = true, Bounciness = 1 });
        Picture[] art = [Picture.Figure("bench/puck", k => k.Puck(), spins: true), Picture.Figure("bench/star", k => k.Body(Shape.Star(0, 0, 46), Palette.Sun), spins: true)];
        for (int i = 0; i < Things; i++)
        {
            // Rows of eight, all inside the room: thing 0 is at (-3.5, -6) and thing 59 at (-0.5,
            // 4.5).
            var place = new Vector2(i % 8 - 3.5f, i / 8 * 1.5f - 6);
            var ball = new GameObject("Ball");
            ball.Transform.Position2 = place;
            ball.Add(new Body2D { Velocity = new Vector2(i % 3 - 1, 1) * .6f, CanSleep = false });
            ball.Add(new CircleCollider { Radius = .25f, Bounciness = 1, Friction = 0 });
            ball.Add(new SpriteRenderer { Picture = art[0], Size = .5f });
            ball.Add(new TrailRenderer { Time = .2f, StartColor = Palette.Orange });

            var star = new GameObject("Star");
            star.Transform.Position2 = place;
            star.Add(new SpriteRenderer { Picture = art[1], Size = .8f, Order = -1 });
            // The tweens must outlast the run, since an ended one no longer counts: at 60 frames a
            // second, 3600 frames take 60 of the 100 seconds.
            VelmaroTween.RuotaZ(star, 179, LongTime);
            VelmaroTween.Muovi(star, new Vector3(place.Y / 2, place.X, 0), LongTime);

            var text = new GameObject("Text");
            text.Transform.Position2 = place;
            text.Add(new TextRenderer { Text = $"{i % 10}", Size = .5f, Order = 1 });
            VelmaroTween.Muovi(text, new Vector3(place.X, place.Y + 2, 0), LongTime);
        }
    }
}
