namespace Doravix.Engine;

/// <summary>What a program keeps on disk. Without <paramref name="Copy"/> another copy of it is at work there, and nothing may be written.</summary>
internal sealed record Kept(AppFolder Folder, Preferences Preferences, SingleCopy? Copy) : IDisposable
{
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(3);

    public static Kept Read(HostOptions options)
    {
        AppFolder folder = options.Keeps is { } name ? AppFolder.ForUser(name) : new();
        SingleCopy? copy = SingleCopy.Claim(options.RunsTwice ? new() : folder, patience);
        // Only now, since the one before may have been ending.
        return new(folder, new(folder), copy);
    }

    public void Dispose()
    {
        Preferences.Dispose();
        Copy?.Dispose();
    }
}
