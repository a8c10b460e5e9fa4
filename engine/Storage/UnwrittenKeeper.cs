/*
 * Lays a keeper in memory over one that is only read: writes go to the upper one, deletions are
 * remembered as names, and the set of those names is the lock for both.
 */
namespace Doravix.Engine;

/// <summary>Shows the files of a place that nobody may write to. What changes lasts as long as the object.</summary>
internal sealed class UnwrittenKeeper(IFileKeeper below) : IFileKeeper
{
    private readonly MemoryKeeper changed = new();
    private readonly HashSet<string> deleted = new(StringComparer.Ordinal);

    public byte[]? Read(string name)
    {
        // Written content must be asked for first, since Write leaves a name deleted earlier in
        // the set.
        lock (deleted) return changed.Read(name) ?? (deleted.Contains(name) ? null : below.Read(name));
    }

    public void Write(string name, ReadOnlySpan<byte> content)
    {
        lock (deleted) changed.Write(name, content);
    }

    public bool Exists(string name)
    {
        lock (deleted) return changed.Exists(name) || (!deleted.Contains(name) && below.Exists(name));
    }

    public bool Delete(string name)
    {
        lock (deleted)
        {
            // Asked before the removal, which would change the answer; the lock may be entered
            // again by its own thread.
            bool was = Exists(name);
            changed.Delete(name);
            deleted.Add(name);
            return was;
        }
    }

    public string[] List(string folder)
    {
        lock (deleted) return [.. below.List(folder).Where(name => !deleted.Contains(name)).Union(changed.List(folder)).Order(StringComparer.Ordinal)];
    }
}
