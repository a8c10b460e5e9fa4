namespace Doravix.Engine;

/// <summary>Sections used again for each new order, so that a scene that changes all the time leaves no garbage.</summary>
internal sealed class SectionPool
{
    private readonly List<Section> all = [];
    private int used;

    public Section Take(bool sortsByDepth)
    {
        if (used == all.Count) all.Add(new());
        Section next = all[used++];
        next.Clear();
        next.SortsByDepth = sortsByDepth;
        return next;
    }

    public void Clear() => used = 0;

    /// <summary>Whether anything moved to or fro in a section where that matters.</summary>
    public bool DepthsChanged()
    {
        for (int i = 0; i < used; i++)
            if (all[i].SortsByDepth && all[i].DepthsChanged()) return true;
        return false;
    }
}
