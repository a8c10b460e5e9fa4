using System.Diagnostics;

namespace Harrowmint.Shared.Loader;

/// <summary>Notes how long each step of the start takes, on the machine's own clock.</summary>
public sealed class StartupTimer
{
    private const long Long = 5000;
    private readonly Dictionary<string, long> times = [];
    private readonly Stopwatch sw = Stopwatch.StartNew();

    /// <summary>Milliseconds of each step that was kept.</summary>
    public IReadOnlyDictionary<string, long> Times => times;

    /// <summary>The step that ends now; the next one begins.</summary>
    /// <param name="key">Its name.</param>
    /// <param name="storeTime">Keeps the time. Steps that wait for a person are not worth it.</param>
    public void NoteTime(string key, bool storeTime)
    {
        long ms = sw.ElapsedMilliseconds;
        sw.Restart();
        string line = FormattableString.Invariant($"NoteTime - {key} - {ms}ms");
        if (ms < Long) Log.Info(line);
        else Log.Warning(line);
        if (storeTime) times[key] = ms;
    }
}
