/*
 * Draws small worlds on a real graphics device and judges the pixels, or whether the world's
 * pictures are ready. Each test hands its body to StudioThread.Run, which executes it on the
 * thread that owns the studio and rethrows its failures. The order there is the same: create the
 * World, Prepare it, add a camera and objects, Step, then Take or Draw, and Close at the end. The
 * World comes first because the objects are never told which one they belong to.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Doravix.Engine.Tests.Hosting;

/// <summary>What is hard to draw, on a real graphics device.</summary>
public sealed class StudioTests(StudioThread thread) : IClassFixture<StudioThread>
{
    private const int Across = 48, Side = 64;

    [Fact]
    public void VastSpritesAndVastMeshesAreDrawnLikeAnyOther() => thread.Run(studio =>
    {
        var world = new World();
        studio.Prepare(world, Across, Side);
        new GameObject("camera").Add(new Camera());
        // Scaled a thousandfold, the disc reaches past the edges of the view, so its red has to
        // fill all pixels.
        GameObject ball = new("ball") { Transform = { LocalScale = new(1000) } };
        ball.Add(new SpriteRenderer { Picture = Picture.Figure("ball", k => k.Fill(Shape.Circle(0, 0, 40), Palette.Red)) });
        AssertFilled();
        // Otherwise the red of the ball could stand in for that of the lake in the second check.
        ball.Destroy();
        for (int i = 0; i < 50; i++) new GameObject("tile").Add(new MeshRenderer { Mesh = Mesh.Sheet(new(1), 20, 20), Contour = .1f });
        new GameObject("lake").Add(new MeshRenderer { Mesh = Mesh.Sheet(new(100), 200, 200), Color = Palette.Red, IsLit = false });
        AssertFilled();
        world.Close();

        void AssertFilled()
        {
            world.Step();
            SKColor red = Palette.Red;
            // Four bytes are read as one int, whose lowest byte is red on a little-endian machine;
            // the fourth byte is left out of the comparison.
            foreach (int shade in MemoryMarshal.Cast<byte, int>(studio.Take(world, Across, Side))) Assert.Equal(red, new((byte)shade, (byte)(shade >> 8), (byte)(shade >> 16)));
        }
    });

    [Fact]
    public void APictureOfNearlyTheSameSizeIsNotWaitedForForever() => thread.Run(studio =>
    {
        var world = new World();
        studio.Prepare(world, Across, Side);
        new GameObject("camera").Add(new Camera());
        var disc = Picture.Figure("nearly", k => k.Fill(Shape.Circle(0, 0, 40), Palette.Red));
        // The second size is 2.009, less than half a percent above the first; after one Take
        // nothing may still be awaited for it.
        foreach (float size in (float[])[2, 2 * 1.0045f])
        {
            new GameObject("disc").Add(new SpriteRenderer { Picture = disc, Size = size });
            world.Step();
            studio.Take(world, Across, Side);
            Assert.True(world.Pictures.IsReady);
        }
        world.Close();
    });

    [Fact]
    public void ArtThatOnlyComesLaterIsThereFromItsFirstFrame() => thread.Run(studio =>
    {
        var world = new World();
        studio.Prepare(world, Across, Side);
        new GameObject("camera").Add(new Camera());
        GameObject game = new("game"), hidden = game.Child("hidden", active: false), popsUp = game.Child("pops up");
        popsUp.Transform.LocalScale = default;
        hidden.Add(new SpriteRenderer { Picture = Disc("hidden"), Size = 3 });
        popsUp.Add(new SpriteRenderer { Picture = Disc("pops up"), Size = 2 });
        var actor = game.Child("actor").Add(new Actor { Later = Disc("later") });
        SpriteRenderer look = actor.GameObject.Add(new SpriteRenderer { Picture = Disc("now") });
        Draw();
        // Warm gets the root and has to reach what cannot be seen yet: the inactive child, the one
        // with a scale of zero, and the picture that the Actor announces.
        world.Pictures.Warm(game).Wait();
        Draw();

        hidden.SetActive(true);
        popsUp.Transform.LocalScale = new(.5f);
        look.Picture = actor.Later;
        Draw();
        Assert.True(world.Pictures.IsReady);
        // The counterproof: a picture that was not warmed leaves IsReady false, so the check above
        // is able to fail.
        look.Picture = Disc("unknown");
        Draw();
        Assert.False(world.Pictures.IsReady);
        world.Close();

        void Draw()
        {
            world.Step();
            studio.Draw(world, Across, Side);
        }

        // The drawings are all alike, so only the name tells one picture from another.
        static Picture Disc(string name) => Picture.Figure($"foresight/{name}", k => k.Fill(Shape.Circle(0, 0, 40), Palette.Red));
    });

    [Fact]
    public void ALineThatLeadsAwayGetsThinner() => thread.Run(studio =>
    {
        var world = new World();
        studio.Prepare(world, Across, Side);
        new GameObject("camera").Add(new Camera { Orthographic = false, FieldOfView = 90, Background = Palette.Blue });
        var line = new GameObject("line").Add(new LineRenderer { Width = 1, Color = Palette.Red });
        // At 90 degrees the view reaches as far up and down as it is deep. A quarter from the
        // bottom y is -z / 2, which the line meets at z = 2.9; a quarter from the top it is z / 2,
        // met at z = 6.4. The widths therefore differ by 6.4 / 2.9 = 2.2.
        line.Points.AddRange([new(0, -2, 2.5f), new(0, 8, 10)]);
        world.Step();
        // Copied because Take hands out a span, which the local function below could not capture.
        byte[] pixels = studio.Take(world, Across, Side).ToArray();
        world.Close();
        // Its ends, at a tenth and at nine tenths of the height, are 10 and 2.5 away.
        Assert.Equal(2.2f, (float)Width(row: Side * 3 / 4) / Width(row: Side / 4), .4f);

        int Width(int row) => Enumerable.Range(0, Across).Count(x => pixels[(row * Across + x) * 4] > pixels[(row * Across + x) * 4 + 2]);
    });

    [Theory]
    [InlineData("ball", 0, 0)]
    [InlineData("box", 0, 0)]
    [InlineData("box", 30, 40)]
    [InlineData("tin", 35, 0)]
    [InlineData("tin", 70, 20)]
    public void ContourRunsAroundASolidAndNeverAcrossIt(string shape, float pitch, float yaw) => thread.Run(studio =>
    {
        const int Back = 0, Ink = 1, Body = 2, Width = Side * 9 / 16;
        var world = new World();
        studio.Prepare(world, Width, Side);
        new GameObject("camera").Add(new Camera { HalfHeight = 2.5f, Background = Palette.Red });
        GameObject solid = new("solid") { Transform = { Position = new(0, 0, 5), Rotation = Rotations.FromEuler(new(pitch, yaw, 0)) } };
        Mesh mesh = shape switch { "ball" => Mesh.Sphere(.8f), "box" => Mesh.Box(new(1.2f), .15f), _ => Mesh.Cylinder(.6f, 1.1f) };
        solid.Add(new MeshRenderer { Mesh = mesh, IsLit = false, Contour = .15f });
        world.Step();
        byte[] pixels = studio.Take(world, Width, Side).ToArray();
        world.Close();
        int[] row = [.. Enumerable.Range(0, Width).Select(x => Kind(pixels.AsSpan((Side / 2 * Width + x) * 4, 3)))];
        // Joins equal neighbours: 0 0 1 2 2 1 0 becomes 0 1 2 1 0. Ink across the body would add
        // runs and fail the comparison.
        int[] runs = [.. row.Where((kind, x) => x == 0 || row[x - 1] != kind)];
        Assert.Equal([Back, Ink, Body, Ink, Back], runs);

        // Soft pixels count to the kind that they are closest to.
        static int Kind(ReadOnlySpan<byte> rgb) => rgb[1] > 150 ? Body : rgb[0] > 140 ? Back : Ink;
    });

    private sealed class Actor : Component, IChangesPictures
    {
        public required Picture Later { get; init; }
        /// <summary>
        /// Looked up when it is read, so the SpriteRenderer may be added after the Actor, as the
        /// test does.
        /// </summary>
        public IEnumerable<(SpriteRenderer Sprite, Picture Picture)> PicturesToCome => [(GameObject.Need<SpriteRenderer>(), Later)];
    }
}
