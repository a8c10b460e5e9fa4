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

    /// <summary>Files in memory only: for tests, the lab, and machines where nothing can be written.</summary>
    public AppFolder() => keeper = new MemoryKeeper();

    public AppFolder(string path)
    {
        Location = Path.GetFullPath(path);
        keeper = new DiskKeeper(Location);
    }

    private AppFolder(IFileKeeper keeper) => this.keeper = keeper;

    /// <summary>The user's own data should be kept and cannot be: people have to be told.</summary>
    public bool LosesChanges { get; private init; }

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
            return home.Length == 0 ? new() { LosesChanges = true } : Unwritten(path);
        }
    }

    /// <summary>The files of a folder, which stay as they are: changes last as long as the object.</summary>
    public static AppFolder Unwritten(string path) => new(new UnwrittenKeeper(new DiskKeeper(path))) { LosesChanges = true };

    /// <summary>The content, or null if there is no such file.</summary>
    public byte[]? Read(string name) => keeper.Read(FileName.Checked(name));
    public string? ReadText(string name) => Read(name) is { } content ? Encoding.UTF8.GetString(content) : null;
    public void Write(string name, ReadOnlySpan<byte> content) => keeper.Write(FileName.Checked(name), content);
    public void WriteText(string name, string content) => Write(name, Encoding.UTF8.GetBytes(content));
    public bool Exists(string name) => keeper.Exists(FileName.Checked(name));

    /// <summary>Returns whether there was such a file.</summary>
    public bool Delete(string name) => keeper.Delete(FileName.Checked(name));

    /// <summary>The files directly in a folder ("" for the top), in order, by names that <see cref="Read"/> takes.</summary>
    public IReadOnlyList<string> List(string folder = "") => keeper.List(folder.Length == 0 ? folder : FileName.Checked(folder));
}
