namespace Doravix.Engine;

/// <summary>The program's way in: opens the window and runs a world in it until the window closes.</summary>
public static class Host
{
    public const int Done = 0, NoDisplay = 2;

    /// <summary>Returns the exit code of the program.</summary>
    public static int Run(Action<World> start, HostOptions? options = null)
    {
        using var window = new WindowHost(start, options ?? new());
        window.Run();
        return Done;
    }
}
