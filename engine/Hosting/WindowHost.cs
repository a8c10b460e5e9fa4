using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>A window with the upright screen in its middle, and the loop that keeps a world running in it.</summary>
internal sealed class WindowHost : Game
{
    private readonly Action<World> start;
    private readonly HostOptions options;
    private readonly FramePacer pacer = new();
    private World world = null!;
    private Renderer painter = null!;
    private WindowInput input = null!;
    private ScreenArea area;
    private long lastLook;
    private bool hasDrawn;

    public WindowHost(Action<World> start, HostOptions options)
    {
        this.start = start;
        this.options = options;
        _ = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = 540,
            PreferredBackBufferHeight = 960,
            SynchronizeWithVerticalRetrace = true,
        };
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.AllowUserResizing = true;
        Window.Title = options.Title;
    }

    protected override void Initialize()
    {
        base.Initialize();
        painter = new(GraphicsDevice);
        world = new(Environment.TickCount);
        FitScreen();
        painter.Adopt(world);
        input = new(Window, world.Input, () => area);
        Deactivated += (_, _) => input.LetGo();
        world.Audio.Card = SoundCard.Open();
        start(world);
        lastLook = Stopwatch.GetTimestamp();
    }

    protected override void Update(GameTime time)
    {
        long now = Stopwatch.GetTimestamp();
        int due = pacer.Advance(Stopwatch.GetElapsedTime(lastLook, now).TotalSeconds);
        lastLook = now;
        if (due == 0)
        {
            SuppressDraw();
            Thread.Sleep(TimeSpan.FromSeconds(pacer.Remaining));
            return;
        }
        FitScreen();
        for (; due > 0; due--) world.Step();
        if (options.CloseAfter < world.Clock.UnscaledTime) Exit();
    }

    protected override void Draw(GameTime time)
    {
        GraphicsDevice.Clear(new Microsoft.Xna.Framework.Color(27, 20, 51));
        GraphicsDevice.Viewport = new(area.X, area.Y, area.Width, area.Height);
        painter.Draw(world);
        if (hasDrawn) return;
        hasDrawn = true;
        world.Audio.Card?.Bank.WarmUp();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            input?.Dispose();
            world?.Audio.Card?.Dispose();
            painter?.Dispose();
        }
        base.Dispose(disposing);
    }

    private void FitScreen()
    {
        PresentationParameters size = GraphicsDevice.PresentationParameters;
        area = ScreenArea.Fit(size.BackBufferWidth, size.BackBufferHeight);
        area.ApplyTo(world.Screen);
    }
}
