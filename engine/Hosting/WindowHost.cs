using System.Diagnostics;
using System.Runtime.InteropServices;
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
    private readonly SingleCopy? copy;
    private readonly WindowPlace place;
    private readonly GraphicsDeviceManager graphics;
    private readonly Rectangle first;
    private readonly SdlLibrary.DisplayMode? display;
    private readonly float dotsPerInch;
    private readonly FramePacer pacer = new();
    private Task<World> building = null!;
    private World world = null!;
    private Renderer renderer = null!;
    private ScreenView view = null!;
    private WindowInput input = null!;
    private Task<byte[]>? sign;
    private Task<SoundCard?>? sound;
    private ScreenArea area;
    private Point? shift;
    private long lastLook;
    private bool isComplete, isPaused, hasSign;

    public WindowHost(Action<World> start, HostOptions options, Task<Kept> kept)
    {
        (this.start, this.options) = (start, options);
        (folder, preferences, copy) = kept.Result;
        place = new(preferences);
        first = place.Find();
        display = SdlLibrary.DisplayOf(first);
        dotsPerInch = SdlLibrary.DotsPerInch(first);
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
        // A key that is held goes down again and again, but up only once.
        Window.KeyUp += SwitchFullScreen;
    }

    /// <summary>Sets the window and its graphics up. Faults in here mean that the machine cannot show the program.</summary>
    public void Prepare()
    {
        // The scene and the window both take their time, and neither needs the other.
        building = Task.Factory.StartNew(Build, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        RunOneFrame();
    }

    /// <summary>Shows the window with the scene in it and returns when it is closed.</summary>
    public void Live()
    {
        // Only now: setting up the graphics moves the window to the middle.
        if (!place.IsFull)
        {
            Window.Position = first.Location;
            if (place.IsMaximized) SdlLibrary.Maximize(Window.Handle);
        }
        World built = building.GetAwaiter().GetResult();
        built.Enter();
        input = new(Window, built.Input, () => area);
        Deactivated += (_, _) => input.LetGo();
        world = built;
        FitScreen();
        world.Step();
        renderer.DrawComplete(world, mostPatience);
        // Logging out or Ctrl+C closes the window like its button does.
        using PosixSignalRegistration ending = Hear(PosixSignal.SIGTERM), breaking = Hear(PosixSignal.SIGINT), hangingUp = Hear(PosixSignal.SIGHUP);
        Run();

        PosixSignalRegistration Hear(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            built.Quit();
        });
    }

    /// <summary>The world with its scene, for the size that the window should get. Runs beside the window's own thread.</summary>
    private World Build()
    {
        var made = new World(Environment.TickCount);
        made.Provide(folder);
        made.Provide(preferences);
        if (display is { RefreshRate: > 0 and int rate }) made.Screen.RefreshRate = rate;
        made.Screen.DotsPerInch = dotsPerInch;
        (int width, int height) = place.IsFull && display is { } whole ? (whole.Width, whole.Height) : (first.Width, first.Height);
        ScreenArea.Fit(width, height).ApplyTo(made.Screen);
        made.Pictures.Open(keeps: options.Keeps is not null);
        start(made);
        return made;
    }

    protected override void Initialize()
    {
        base.Initialize();
        WindowPlace.Limit(Window.Handle);
        (renderer, view) = (new(GraphicsDevice), new(GraphicsDevice));
    }

    protected override void Update(GameTime time)
    {
        if (world is null)
        {
            SuppressDraw();
            return;
        }
        if (world.IsQuitting) Exit();
        // The first frame is ready and only has to be shown. Everything else can wait for that.
        if (lastLook == 0) return;
        ShowSign();
        ConnectSound();
        if (copy!.TakeCall()) SdlLibrary.BringToFront(Window.Handle);
        bool isHidden = SdlLibrary.IsMinimized(Window.Handle);
        SetPaused(isHidden || !IsActive);
        long now = Stopwatch.GetTimestamp();
        int due = isPaused ? 0 : pacer.Advance(Stopwatch.GetElapsedTime(lastLook, now).TotalSeconds);
        lastLook = now;
        if (due == 0)
        {
            Rest(isHidden);
            return;
        }
        FitScreen();
        for (int i = 0; i < due; i++) world.Step();
        if (!pacer.TakePicture(due, world.Screen.MaxFrameRate)) SuppressDraw();
        // Some desktops take the frame's corner for a window's place but tell the corner inside it.
        if (world.Clock.FrameCount >= FramesUntilPlaced && !SdlLibrary.IsMaximized(Window.Handle)) shift ??= place.IsFull ? Point.Zero : Window.Position - first.Location;
    }

    protected override void Draw(GameTime time)
    {
        view.Draw(world, renderer, area);
        if (lastLook == 0) lastLook = Stopwatch.GetTimestamp();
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
        }
        base.Dispose(disposing);
    }

    /// <summary>Gives the window its sign once that is drawn. Nothing waits for it.</summary>
    private void ShowSign()
    {
        if (hasSign || options.Icon is not { } draw) return;
        // Only now: the drawing library begins by looking through all typefaces of the system.
        sign ??= Task.Run(() => WindowIcon.Draw(draw));
        if (!sign.IsCompletedSuccessfully) return;
        SdlLibrary.SetIcon(Window.Handle, sign.Result, WindowIcon.Side);
        hasSign = true;
    }

    /// <summary>What sounds already joins in as soon as the card is open.</summary>
    private void ConnectSound()
    {
        sound ??= Task.Run(SoundCard.Open);
        if (world.Audio.Card is not null || sound is not { IsCompletedSuccessfully: true, Result: { } card }) return;
        world.Audio.Card = card;
        card.Bank.WarmUp(options.Sounds);
    }

    /// <summary>No frame is due yet.</summary>
    private void Rest(bool isHidden)
    {
        // While somebody works in another window, this one still shows where the match stands.
        if (isPaused && !isHidden) FitScreen();
        else SuppressDraw();
        Thread.Sleep(isPaused ? nap : TimeSpan.FromSeconds(pacer.Remaining));
    }

    private void RememberPlace()
    {
        if (graphics.IsFullScreen || SdlLibrary.IsMinimized(Window.Handle)) return;
        place.IsMaximized = SdlLibrary.IsMaximized(Window.Handle);
        if (!place.IsMaximized && shift is { } known) place.Remember(new(Window.Position - known, Window.ClientBounds.Size));
    }

    private void SetPaused(bool pause)
    {
        if (isPaused == pause) return;
        isPaused = input.IsPaused = pause;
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
        // The window comes back as large as it was, and a maximized one can still shrink.
        if (!graphics.IsFullScreen)
        {
            Rectangle size = place.IsMaximized ? place.Find() : Window.ClientBounds;
            (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (size.Width, size.Height);
        }
        graphics.ToggleFullScreen();
        place.IsFull = graphics.IsFullScreen;
        if (!place.IsFull && place.IsMaximized) SdlLibrary.Maximize(Window.Handle);
    }
}
