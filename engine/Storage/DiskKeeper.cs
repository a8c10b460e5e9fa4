namespace Doravix.Engine;

internal sealed class DiskKeeper(string root) : IFileKeeper
{
    // Two programs that write the same file at once must not share this: the second one fails and may try again.
    private const string Unfinished = ".new";

    public byte[]? Read(string name)
    {
        try { return File.ReadAllBytes(PathOf(name)); }
        catch (Exception missing) when (missing is FileNotFoundException or DirectoryNotFoundException) { return null; }
    }

    /// <summary>The new content takes the old one's place in one move, so that a kill at any moment leaves one of the two whole.</summary>
    public void Write(string name, ReadOnlySpan<byte> content)
    {
        string path = PathOf(name), fresh = path + Unfinished;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }

    public bool Exists(string name) => File.Exists(PathOf(name));

    public bool Delete(string name)
    {
        string path = PathOf(name);
        if (!File.Exists(path)) return false;
        File.Delete(path);
        return true;
    }

    public string[] List(string folder)
    {
        string path = PathOf(folder), start = folder.Length == 0 ? "" : folder + "/";
        if (!Directory.Exists(path)) return [];
        return [.. Directory.EnumerateFiles(path).Where(f => !f.EndsWith(Unfinished, StringComparison.Ordinal))
            .Select(f => start + Path.GetFileName(f)).Order(StringComparer.Ordinal)];
    }

    private string PathOf(string name) => Path.Combine(root, name);
}
