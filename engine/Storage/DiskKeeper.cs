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
        string path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        path = Behind(path);
        string fresh = path + Unfinished;
        using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
        {
            try
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            catch
            {
                // On a full disk others need what little room the rest would take.
                file.SetLength(0);
                throw;
            }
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

    /// <summary>Whoever keeps a file elsewhere, with a link to it here, finds the new content there.</summary>
    private static string Behind(string path) => new FileInfo(path) is { LinkTarget: not null } link ? link.ResolveLinkTarget(returnFinalTarget: true)!.FullName : path;

    private string PathOf(string name) => Path.Combine(root, name);
}
