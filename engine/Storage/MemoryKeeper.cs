/*
 * Keeps contents in a dictionary that also serves as its lock, and copies the bytes both in and
 * out, so that no caller's later change to an array reaches a stored file.
 */
namespace Doravix.Engine;

internal sealed class MemoryKeeper : IFileKeeper
{
    private readonly Dictionary<string, byte[]> files = new(StringComparer.Ordinal);

    public byte[]? Read(string name)
    {
        lock (files) return files.TryGetValue(name, out byte[]? content) ? [.. content] : null;
    }

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        lock (files) files[name] = content.ToArray();
    }

    public bool Exists(string name)
    {
        lock (files) return files.ContainsKey(name);
    }

    public bool Delete(string name)
    {
        lock (files) return files.Remove(name);
    }

    public string[] List(string folder)
    {
        // For "saveData" the start is "saveData/": "saveData/a.dat" is listed,
        // "saveData/old/a.dat" is not, since a slash remains after the start.
        string start = folder.Length == 0 ? "" : folder + "/";
        lock (files)
            return [.. files.Keys.Where(n => n.StartsWith(start, StringComparison.Ordinal) && !n[start.Length..].Contains('/')).Order(StringComparer.Ordinal)];
    }
}
