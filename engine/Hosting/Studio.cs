using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>
/// Takes pictures of worlds without a visible window; works on machines without a display as well. All studios of a process belong to the
/// thread that made the first one.
/// </summary>
public sealed class Studio : IDisposable
{
    // Art that takes longer than this, on however busy a machine, is missing for good.
    private static readonly TimeSpan mostPatience = TimeSpan.FromSeconds(60);
    private readonly HiddenGame game = new();
    private readonly Renderer painter;
    private readonly Backdrop beside;
    private RenderTarget2D? target;
    private byte[] pixels = [];

    public Studio()
    {
        game.RunOneFrame();
        painter = new(game.GraphicsDevice);
        beside = new(game.GraphicsDevice);
    }

    /// <summary>Gives a world the screen that pictures of this size show. Call before its scene is built.</summary>
    public void Prepare(World world, int width, int height)
    {
        // Only then does the device free the textures of worlds that are closed.
        game.GraphicsDevice.Present();
        ScreenArea.Fit(width, height).ApplyTo(world.Screen);
        world.Pictures.Open(keeps: false);
    }

    public void Save(World world, string path, int width, int height)
    {
        Take(world, width, height);
        PngFile.Write(path, pixels, width, height);
    }

    /// <summary>Draws the world as it stands. The pixels are RGBA, top row first, and valid until the next call.</summary>
    public ReadOnlySpan<byte> Take(World world, int width, int height)
    {
        Aim(world, width, height);
        painter.DrawComplete(world, mostPatience, () => beside.Draw(width, height, ScreenArea.Fit(width, height)));
        game.GraphicsDevice.SetRenderTarget(null);
        target!.GetData(pixels);
        return pixels;
    }

    /// <summary>Draws one frame as a window would, without waiting for art and without taking a picture.</summary>
    public void Draw(World world, int width, int height)
    {
        Aim(world, width, height);
        painter.Draw(world);
        game.GraphicsDevice.SetRenderTarget(null);
        game.GraphicsDevice.Present();
    }

    /// <summary>Lets a world go on for some frames, each of them drawn.</summary>
    public void Run(World world, int frames, int width, int height)
    {
        for (int i = 0; i < frames; i++)
        {
            world.Step();
            Draw(world, width, height);
        }
    }

    /// <summary>Steps and draws a world, and returns how many seconds a frame takes: one of the quickest, since other programs slow down the rest.</summary>
    public double Measure(World world, int frames, int width, int height)
    {
        Take(world, width, height);
        var times = new double[frames];
        for (int i = 0; i < frames; i++)
        {
            long begin = Stopwatch.GetTimestamp();
            world.Step();
            Draw(world, width, height);
            target!.GetData(0, new Rectangle(0, 0, 1, 1), pixels, 0, 4); // waits for the graphics card
            times[i] = Stopwatch.GetElapsedTime(begin).TotalSeconds;
        }
        Array.Sort(times);
        return times[frames / 10];
    }

    public void Dispose()
    {
        target?.Dispose();
        painter.Dispose();
        beside.Dispose();
        game.Dispose();
    }

    private void Aim(World world, int width, int height)
    {
        GraphicsDevice device = game.GraphicsDevice;
        if (target is null || target.Width != width || target.Height != height)
        {
            target?.Dispose();
            device.Present(); // as above
            target = new(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0, RenderTargetUsage.PreserveContents);
            pixels = new byte[width * height * 4];
        }
        ScreenArea area = ScreenArea.Fit(width, height);
        area.ApplyTo(world.Screen);
        device.SetRenderTarget(target);
        device.Viewport = new(area.X, area.Y, area.Width, area.Height);
    }

    private sealed class HiddenGame : Game
    {
        public HiddenGame() => _ = new GraphicsDeviceManager(this) { GraphicsProfile = GraphicsProfile.HiDef };
    }
}
