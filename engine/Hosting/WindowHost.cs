using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;

namespace Doravix.Engine;

/// <summary>A window with the upright screen in its middle, and the loop that keeps a world running in it.</summary>
internal sealed class WindowHost : Game
{
    // By then the desktop has put its frame around the window.
    private const int FramesUntilPlaced = 30;
    private static readonly TimeSpan mostPatience = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan nap = TimeSpan.FromMilliseconds(50);
    private readonly Action<World> start;
    private readonly HostOptions options;
    private readonly AppFolder folder;
    private readonly Preferences preferences;
    private readonly WindowPlace place;
    private readonly GraphicsDeviceManager graphics;
    private readonly Rectangle first;
    private readonly Task<byte[]>? icon;
    private readonly FramePacer pacer = new();
    private World world = null!;
    private Renderer renderer = null!;
    private ScreenView view = null!;
    private Backdrop backdrop = null!;
    private WindowInput input = null!;
    private Task<SoundCard?>? sound;
    private ScreenArea area;
    private Point? shift;
    private long lastLook;
    private bool hasBegun, isComplete, isPaused;

    public WindowHost(Action<World> start, HostOptions options, AppFolder folder, Preferences preferences)
    {
        (this.start, this.options, this.folder, this.preferences, place) = (start, options, folder, preferences, new(preferences));
        first = place.Find();
        if (options.Icon is { } sign) icon = Task.Run(() => WindowIcon.Draw(sign));
        graphics = new(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = first.Width,
            PreferredBackBufferHeight = first.Height,
            SynchronizeWithVerticalRetrace = true,
            // Full screen is a window without a frame: switching is instant and other windows stay within reach.
            HardwareModeSwitch = false,
            IsFullScreen = place.IsFull,
        };
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.AllowUserResizing = true;
        Window.Title = options.Title;
        Window.KeyDown += SwitchFullScreen;
    }

    /// <summary>Sets the window and its graphics up. Faults in here mean that the machine cannot show the program.</summary>
    public void Prepare() => RunOneFrame();

    /// <summary>Builds the scene, shows the window and returns when it is closed.</summary>
    public void Live()
    {
        // Only now: setting up the graphics moves the window to the middle.
        if (!place.IsFull) Window.Position = first.Location;
        if (icon is not null) SdlLibrary.SetIcon(Window.Handle, icon.Result, WindowIcon.Side);
        start(world);
        hasBegun = true;
        world.Step();
        renderer.DrawComplete(world, mostPatience);
        // What sounds already joins in as soon as the card is open: pictures come first.
        sound = Task.Run(SoundCard.Open);
        lastLook = Stopwatch.GetTimestamp();
        Run();
    }

    protected override void Initialize()
    {
        base.Initialize();
        WindowPlace.Limit(Window.Handle);
        (renderer, view, backdrop) = (new(GraphicsDevice), new(GraphicsDevice), new(GraphicsDevice));
        world = new(Environment.TickCount);
        world.Provide(folder);
        world.Provide(preferences);
        world.Screen.RefreshRate = SdlLibrary.RefreshRate(Window.Handle) ?? world.Screen.RefreshRate;
        FitScreen();
        renderer.Adopt(world);
        input = new(Window, world.Input, () => area);
        Deactivated += (_, _) => input.LetGo();
    }

    protected override void Update(GameTime time)
    {
        if (!hasBegun)
        {
            SuppressDraw();
            return;
        }
        if (world.IsQuitting) Exit();
        if (sound is { IsCompletedSuccessfully: true, Result: { } card } && world.Audio.Card is null)
        {
            world.Audio.Card = card;
            card.Bank.WarmUp();
        }
        SetPaused(SdlLibrary.IsMinimized(Window.Handle));
        long now = Stopwatch.GetTimestamp();
        int due = isPaused ? 0 : pacer.Advance(Stopwatch.GetElapsedTime(lastLook, now).TotalSeconds);
        lastLook = now;
        if (due == 0)
        {
            SuppressDraw();
            Thread.Sleep(isPaused ? nap : TimeSpan.FromSeconds(pacer.Remaining));
            return;
        }
        FitScreen();
        for (int i = 0; i < due; i++) world.Step();
        if (!pacer.TakePicture(due, world.Screen.MaxFrameRate)) SuppressDraw();
        // Some desktops take the frame's corner for a window's place but tell the corner inside it.
        if (world.Clock.FrameCount >= FramesUntilPlaced) shift ??= place.IsFull ? Point.Zero : Window.Position - first.Location;
    }

    protected override void Draw(GameTime time)
    {
        PresentationParameters size = GraphicsDevice.PresentationParameters;
        view.Draw(world, renderer, area);
        backdrop.Draw(size.BackBufferWidth, size.BackBufferHeight, area);
        if (isComplete || !world.Pictures.IsReady) return;
        isComplete = true;
        options.WhenComplete?.Invoke(world);
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        RememberPlace();
        // Whoever saves when the program goes to the background saves now.
        SetPaused(true);
        world.Close();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            input?.Dispose();
            if (sound is { IsCompletedSuccessfully: true, Result: { } card }) card.Dispose();
            renderer?.Dispose();
            view?.Dispose();
            backdrop?.Dispose();
        }
        base.Dispose(disposing);
    }

    private void RememberPlace()
    {
        if (!graphics.IsFullScreen && !isPaused && shift is { } known) place.Remember(new(Window.Position - known, Window.ClientBounds.Size));
    }

    private void SetPaused(bool pause)
    {
        if (isPaused == pause) return;
        isPaused = pause;
        world.Audio.Card?.Suspend(pause);
        world.Pause(pause);
    }

    private void FitScreen()
    {
        PresentationParameters size = GraphicsDevice.PresentationParameters;
        area = ScreenArea.Fit(size.BackBufferWidth, size.BackBufferHeight);
        area.ApplyTo(world.Screen);
    }

    private void SwitchFullScreen(object? sender, InputKeyEventArgs e)
    {
        if (e.Key != Keys.F11) return;
        RememberPlace();
        graphics.ToggleFullScreen();
        place.IsFull = graphics.IsFullScreen;
    }
}
