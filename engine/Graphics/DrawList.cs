using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>Visuals from back to front, with the groups that act on them.</summary>
internal sealed class DrawList
{
    private readonly List<(Visual, int)> visuals = [];
    private readonly List<DrawGroup> groups = [];

    public ReadOnlySpan<(Visual Visual, int Group)> Visuals => CollectionsMarshal.AsSpan(visuals);

    /// <summary>Outer groups come before those inside them.</summary>
    public ReadOnlySpan<DrawGroup> Groups => CollectionsMarshal.AsSpan(groups);

    public void Add(Visual visual, int group) => visuals.Add((visual, group));

    public int AddGroup(DrawGroup group)
    {
        groups.Add(group);
        return groups.Count - 1;
    }

    public void Clear()
    {
        visuals.Clear();
        groups.Clear();
    }
}
