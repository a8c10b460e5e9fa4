/*
 * Draws the same 2000 circling sprites twice, once with the bare library and once as objects of
 * the engine, and returns the ratio of the frame times. BareSprites is measured first, then
 * MeasureOurs builds its scene in a Studio. Pose and DrawKind serve both sides, so that places,
 * angles and art agree; a change to what only one side draws would spoil the comparison.
 */
using System.Diagnostics;
using Doravix.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Color = Microsoft.Xna.Framework.Color;
using Vector2 = System.Numerics.Vector2;

namespace Doravix.Lab.Benches;

/// <summary>What objects, sorting and our own batches add to a frame: 2000 moving sprites against the library's sprite batch with the same art.</summary>
internal sealed class SpritesBench : IBench
{
    private const int Sprites = 2000, Frames = 300, Width = 540, Height = 960, Pixels = 32, Kinds = 8;
    private static readonly SKColor[] colors = [Palette.Red, Palette.Blue, Palette.Sun, Palette.Green, Palette.Pink, Palette.Grape, Palette.Aqua, Palette.Orange];

    public string Name => "sprites: time of a frame against the bare sprite batch";
    public double Limit => 1.15;

    public double Measure()
    {
        using var bare = new BareSprites();
        double theirs = bare.Measure();
        using var studio = new Studio();
        return MeasureOurs(studio) / theirs;
    }

    private static double MeasureOurs(Studio studio)
    {
        var world = new World();
        studio.Prepare(world, Width, Height);
        // Half of 960 pixels makes one unit of the world one pixel, so Size and Pose mean the same
        // here as in the bare version.
        new GameObject("Camera").Add(new Camera { HalfHeight = Height / 2, Background = Palette.Night });
        for (int i = 0; i < Sprites; i++)
        {
            int kind = i % Kinds;
            var thing = new GameObject("Sprite");
            // The name depends on the kind alone, so 250 sprites share each of the eight pictures.
            thing.Add(new SpriteRenderer { Picture = new($"bench/{kind}", 100, 100, k => DrawKind(k, kind)), Size = Pixels });
            thing.Add(new Mover(i));
        }
        double time = studio.Measure(world, Frames, Width, Height);
        world.Close();
        return time;
    }

    private static void DrawKind(ArtKit kit, int kind)
    {
        kit.Fill(Shape.Box(0, 0, 100, 100, 0), colors[kind]);
        kit.Face(0, -8, 40);
    }

    private static (Vector2 Place, float Angle) Pose(int sprite, int frame)
    {
        (float sin, float cos) = MathF.SinCos(sprite * 2.4f + frame * .01f);
        // The root spreads the sprites evenly over an ellipse instead of crowding its middle:
        // sprite 500 has a factor of .45 * .5 = .225, thus 121.5 by 216 pixels. The largest factor
        // stays below .45, inside the half screen. Without the cast the division would give 0 for
        // every sprite.
        return (new Vector2(sin * Width, cos * Height) * (.45f * MathF.Sqrt((float)sprite / Sprites)), frame * .02f);
    }

    private sealed class Mover(int number) : Component
    {
        private int frame;

        protected override void Frame()
        {
            (Vector2 place, float angle) = Pose(number, frame++);
            Transform.LocalPosition = new(place, 0);
            // Pose gives radians, while the transform takes degrees.
            Transform.LocalAngle = angle * 180 / MathF.PI;
        }
    }

    /// <summary>The same picture on the screen with nothing but the library.</summary>
    private sealed class BareSprites : Game
    {
        private readonly Color[] pixel = new Color[1];

        public BareSprites() => _ = new GraphicsDeviceManager(this) { GraphicsProfile = GraphicsProfile.HiDef };

        public double Measure()
        {
            // The graphics device exists only after the game has been initialized, which this
            // first frame brings about.
            RunOneFrame();
            using var target = new RenderTarget2D(GraphicsDevice, Width, Height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
            using var batch = new SpriteBatch(GraphicsDevice);
            using Texture2D art = DrawArt();
            var times = new double[Frames];
            for (int frame = 0; frame < Frames; frame++)
            {
                long begin = Stopwatch.GetTimestamp();
                GraphicsDevice.SetRenderTarget(target);
                GraphicsDevice.Clear(Color.Black);
                Draw(batch, art, frame);
                GraphicsDevice.SetRenderTarget(null);
                target.GetData(0, new Rectangle(0, 0, 1, 1), pixel, 0, 1); // waits for the graphics card
                times[frame] = Stopwatch.GetElapsedTime(begin).TotalSeconds;
            }
            Array.Sort(times);
            // Place 30 of 300 sorted times: a fast frame, but not the very fastest, so that
            // disturbances by other programs fall out.
            return times[Frames / 10];
        }

        private static void Draw(SpriteBatch batch, Texture2D art, int frame)
        {
            // Deferred keeps the order of the calls, so later sprites cover earlier ones.
            batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp, DepthStencilState.None, RasterizerState.CullNone);
            for (int i = 0; i < Sprites; i++)
            {
                (Vector2 place, float angle) = Pose(i, frame);
                // Cuts one kind out of the strip that DrawArt made: sprite 11 is of kind 3 and
                // starts at x = 96.
                var part = new Rectangle(i % Kinds * Pixels, 0, Pixels, Pixels);
                // Pose counts y upwards from the middle, the batch downwards from the top: y = 100
                // becomes 480 - 100 = 380. The angle changes its sign for the same reason.
                batch.Draw(art, new(place.X + Width / 2, Height / 2 - place.Y), part, Color.White, -angle, new(Pixels / 2), 1, SpriteEffects.None, 0);
            }
            batch.End();
        }

        private Texture2D DrawArt()
        {
            // One strip for all kinds saves the batch from changing textures. Its premultiplied
            // colors are what AlphaBlend expects.
            using var bitmap = new SKBitmap(new SKImageInfo(Pixels * Kinds, Pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var canvas = new SKCanvas(bitmap);
            var kit = new ArtKit(canvas);
            // Centers each kind in its cell of 32 pixels: kind 3 is at x = 112.
            for (int i = 0; i < Kinds; i++) kit.At((i + .5f) * Pixels, Pixels / 2, Pixels, () => DrawKind(kit, i));
            var texture = new Texture2D(GraphicsDevice, bitmap.Width, bitmap.Height);
            texture.SetData(bitmap.Bytes);
            return texture;
        }
    }
}
