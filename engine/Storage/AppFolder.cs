using System.Text;

namespace Doravix.Engine;

/// <summary>
/// The program's own files, by relative name ("saveData/Options.dat"). Each write replaces the whole file at once and for good. Without a
/// place on disk the files live as long as the object. Errors of the disk reach the caller as <see cref="IOException"/> or
/// <see cref="UnauthorizedAccessException"/>.
/// </summary>
public sealed class AppFolder
{
    private readonly IFileKeeper keeper;

    /// <summary>Files whose last content the disk did not take.</summary>
    private readonly HashSet<string> refused = new(StringComparer.Ordinal);
    private bool isForgetful;

    /// <summary>Files in memory only: for tests, the lab, and machines where nothing can be written.</summary>
    public AppFolder() => keeper = new MemoryKeeper();

    public AppFolder(string path)
    {
        Location = Path.GetFullPath(path);
        keeper = new DiskKeeper(Location);
    }

    private AppFolder(IFileKeeper keeper) => this.keeper = keeper;

    /// <summary>The user's own data should be kept and is not: people have to be told. On a full disk that may change from one write to the next.</summary>
    public bool LosesChanges
    {
        get
        {
            lock (refused) return isForgetful || refused.Count > 0;
        }
    }

    /// <summary>The folder on disk, or null where nothing is written there.</summary>
    public string? Location { get; }

    /// <summary>The folder that the system gives a program for its user's data. Where it can only be read, that is logged, and changes stay in memory.</summary>
    public static AppFolder ForUser(string program)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        string path = Path.Combine(home, program);
        try
        {
            if (home.Length == 0) throw new IOException("the system names no folder for user data.");
            Directory.CreateDirectory(path);
            string trial = Path.Combine(path, $"trial-{Environment.ProcessId}");
            File.WriteAllBytes(trial, []);
            File.Delete(trial);
            return new(path);
        }
        catch (Exception fault) when (DiskFault.Is(fault))
        {
            EngineLog.Warning($"Nothing can be kept in '{path}': {fault.Message} Changes last until the program ends.");
            return home.Length == 0 ? Forgetful() : Unwritten(path);
        }
    }

    /// <summary>The files of a folder, which stay as they are: changes last as long as the object.</summary>
    public static AppFolder Unwritten(string path) => new(new UnwrittenKeeper(new DiskKeeper(path))) { isForgetful = true };

    /// <summary>Files in memory, where people would expect them to be kept.</summary>
    internal static AppFolder Forgetful() => new() { isForgetful = true };

    /// <summary>The content, or null if there is no such file.</summary>
    public byte[]? Read(string name) => keeper.Read(FileName.Checked(name));
    public string? ReadText(string name) => Read(name) is { } content ? Utf8.Text(content) : null;

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        try
        {
            keeper.Write(FileName.Checked(name), content);
            Note(name, isRefused: false);
        }
        catch (Exception fault) when (DiskFault.Is(fault))
        {
            Note(name, isRefused: true);
            throw;
        }
    }

    public void WriteText(string name, string content) => Write(name, Encoding.UTF8.GetBytes(content));
    public bool Exists(string name) => keeper.Exists(FileName.Checked(name));

    /// <summary>Returns whether there was such a file.</summary>
    public bool Delete(string name)
    {
        bool was = keeper.Delete(FileName.Checked(name));
        Note(name, isRefused: false);
        return was;
    }

    /// <summary>The files directly in a folder ("" for the top), in order, by names that <see cref="Read"/> takes.</summary>
    public IReadOnlyList<string> List(string folder = "") => keeper.List(folder.Length == 0 ? folder : FileName.Checked(folder));

    private void Note(string name, bool isRefused)
    {
        lock (refused)
            if (isRefused) refused.Add(name);
            else refused.Remove(name);
    }
}
