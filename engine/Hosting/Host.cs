namespace Doravix.Engine;

/// <summary>The program's way in: opens the window and runs a world in it until the window closes.</summary>
public static class Host
{
    public const int Done = 0, Failed = 1, NoWindow = 2;

    /// <summary>Builds the scene by <paramref name="start"/> and runs it. Returns the exit code of the program.</summary>
    public static int Run(Action<World> start, HostOptions? options = null)
    {
        options ??= new();
        // The system takes its time to open a window; the first drawing costs as much again, on another processor.
        _ = Task.Run(DrawSomething);
        AppFolder folder = options.Keeps is { } name ? AppFolder.ForUser(name) : new();
        using var preferences = new Preferences(folder);
        // A request to end from outside leaves no time for anything else.
        void Save(object? sender, EventArgs e) => preferences.Flush();
        AppDomain.CurrentDomain.ProcessExit += Save;
        try
        {
            using WindowHost? window = Open(start, options, folder, preferences);
            if (window is null) return NoWindow;
            window.Live();
            return Done;
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, "The program had to end");
            return Failed;
        }
        finally { AppDomain.CurrentDomain.ProcessExit -= Save; }
    }

    private static void DrawSomething() => Rasterizer.Draw(
        Picture.Figure("first", k =>
        {
            k.Penguin(Palette.Red);
            k.Title("A", 0, 0, 50, arch: 5);
            k.Ground(new(-50, -50, 50, 50), Palette.Sand, Pattern.Shapes);
        }),
        scale: .3f, pixelScale: 1);

    private static WindowHost? Open(Action<World> start, HostOptions options, AppFolder folder, Preferences preferences)
    {
        WindowHost? window = null;
        try
        {
            window = new(start, options, folder, preferences);
            if (!SdlLibrary.HasDisplay) throw new InvalidOperationException("there is no display");
            window.Prepare();
            return window;
        }
        catch (Exception fault)
        {
            EngineLog.Error($"{options.Title} cannot open its window: {fault.Message}");
            window?.Dispose();
            return null;
        }
    }
}
