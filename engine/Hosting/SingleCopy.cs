namespace Doravix.Engine;

/// <summary>
/// Sees to it that only one copy of the program uses a folder, since two would write over each other's files. A second one calls the first
/// to the front and ends.
/// </summary>
public sealed class SingleCopy : IDisposable
{
    private const string LockFile = "running", CallFile = "come-forward";
    private static readonly TimeSpan lookEvery = TimeSpan.FromSeconds(.25), trialEvery = TimeSpan.FromMilliseconds(50);

    private readonly AppFolder folder;
    private readonly FileStream? hold;
    private readonly Timer? look;
    private volatile bool isCalled;

    private SingleCopy(AppFolder folder, FileStream? hold)
    {
        (this.folder, this.hold) = (folder, hold);
        if (hold is not null) look = new(_ => Look(), null, lookEvery, lookEvery);
    }

    /// <summary>Null if another copy has the folder; it was asked to come forward.</summary>
    /// <param name="patience">How long to wait for that one's answer: it may just be ending.</param>
    public static SingleCopy? Claim(AppFolder folder, TimeSpan patience)
    {
        if (folder.Location is not { } path) return new(folder, null);
        try
        {
            if (Hold(path) is { } free) return new(folder, free);
        }
        // Where nothing can be locked, nothing can be written either.
        catch (Exception fault) when (DiskFault.Is(fault)) { return new(folder, null); }

        // From here on somebody is known to have it. Whoever calls at the same moment may be in the way, but one call is enough.
        Try(() => folder.Write(CallFile, []));
        for (var waited = TimeSpan.Zero; waited < patience && folder.Exists(CallFile); waited += trialEvery)
        {
            Thread.Sleep(trialEvery);
            FileStream? late = null;
            Try(() => late = Hold(path));
            if (late is null) continue;
            Try(() => folder.Delete(CallFile));
            return new(folder, late);
        }
        return null;
    }

    /// <summary>True once after another copy has called.</summary>
    public bool TakeCall()
    {
        bool was = isCalled;
        if (was) isCalled = false;
        return was;
    }

    /// <summary>The system lets go by itself when the program is killed.</summary>
    public void Dispose()
    {
        look?.Dispose();
        hold?.Dispose();
    }

    private static FileStream? Hold(string path)
    {
        string file = Path.Combine(path, LockFile);
        try { return new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException) when (File.Exists(file)) { return null; }
    }

    private static void Try(Action work)
    {
        try { work(); }
        catch (Exception fault) when (DiskFault.Is(fault)) { }
    }

    private void Look() => Try(() =>
    {
        if (folder.Delete(CallFile)) isCalled = true;
    });
}
