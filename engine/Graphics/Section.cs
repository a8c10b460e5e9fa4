using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>Things that are sorted against each other: the visuals of a scene or of one sorting group, and the groups inside.</summary>
internal sealed class Section
{
    private List<Item> items = [], sorted = [];
    private readonly List<long> keys = [];

    /// <summary>Among equal orders, greater z goes first.</summary>
    public bool SortsByDepth { get; set; }

    public void Add(Visual visual, int group) => items.Add(new(visual.Order, visual.Transform.Position.Z, visual.Transform, visual, group, null));

    public Section Add(int order, Section inner, Transform transform)
    {
        items.Add(new(order, transform.Position.Z, transform, null, 0, inner));
        return inner;
    }

    public void Clear() => items.Clear();

    public bool DepthsChanged()
    {
        foreach (ref readonly Item item in CollectionsMarshal.AsSpan(items))
            if (item.Transform.Position.Z != item.Depth) return true;
        return false;
    }

    /// <summary>Appends everything in order. Equal things keep the order in which they were added.</summary>
    public void Flatten(DrawList list)
    {
        if (SortsByDepth) Sort(static item => ~Rising(BitConverter.SingleToInt32Bits(item.Depth)));
        Sort(static item => item.Order);
        foreach (ref readonly Item item in CollectionsMarshal.AsSpan(items))
            if (item.Visual is { } visual) list.Add(visual, item.Group);
            else item.Inner!.Flatten(list);
    }

    private void Sort(Func<Item, int> key)
    {
        keys.Clear();
        for (int i = 0; i < items.Count; i++) keys.Add((long)key(items[i]) << 32 | (uint)i);
        Span<long> order = CollectionsMarshal.AsSpan(keys);
        order.Sort();
        sorted.Clear();
        foreach (long place in order) sorted.Add(items[(int)(uint)place]);
        (items, sorted) = (sorted, items);
    }

    /// <summary>The bits of negative numbers grow the wrong way.</summary>
    private static int Rising(int bits) => bits >= 0 ? bits : bits ^ int.MaxValue;

    private readonly record struct Item(int Order, float Depth, Transform Transform, Visual? Visual, int Group, Section? Inner);
}
