namespace Doravix.Engine;

/// <summary>The program's way in: opens the window and runs a world in it until the window closes.</summary>
public static class Host
{
    public const int Done = 0, Failed = 1, NoWindow = 2;

    /// <summary>Builds the scene by <paramref name="start"/> and runs it. Returns the exit code of the program.</summary>
    public static int Run(Action<World> start, HostOptions? options = null)
    {
        options ??= new();
        // The disk answers while the system gets the window library ready.
        Task<Kept> kept = Task.Run(() => Kept.Read(options));
        // A request to end from outside leaves no time for anything else.
        void Save(object? sender, EventArgs e) => kept.Result.Preferences.Flush();
        AppDomain.CurrentDomain.ProcessExit += Save;
        try
        {
            using WindowHost? window = Open(start, options, kept);
            if (kept.Result.Copy is null) return Done;
            if (window is null) return NoWindow;
            window.Live();
            return Done;
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, "The program had to end");
            return Failed;
        }
        finally
        {
            AppDomain.CurrentDomain.ProcessExit -= Save;
            kept.Result.Dispose();
        }
    }

    private static WindowHost? Open(Action<World> start, HostOptions options, Task<Kept> kept)
    {
        WindowHost? window = null;
        try
        {
            window = new(start, options, kept);
            if (kept.Result.Copy is null)
            {
                window.Dispose();
                return null;
            }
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
