namespace Doravix.Engine;

/// <summary>A list that may change while it is being walked: what is added waits for the next pass, what is removed is skipped at once.</summary>
internal sealed class PassList<T> where T : class
{
    private readonly List<T?> items = [];
    private readonly Dictionary<T, int> places = new(ReferenceEqualityComparer.Instance);
    private bool gaps;

    /// <summary>One past the last place; walk from 0 and skip nulls.</summary>
    public int End => items.Count;
    public T? this[int place] => items[place];

    public void Add(T item)
    {
        if (places.TryAdd(item, items.Count)) items.Add(item);
    }

    public void Remove(T item)
    {
        if (!places.Remove(item, out int place)) return;
        items[place] = null;
        gaps = true;
    }

    /// <summary>Closes the gaps, keeping the order. Not during a pass.</summary>
    public void Tidy()
    {
        if (!gaps) return;
        int to = 0;
        for (int from = 0; from < items.Count; from++)
            if (items[from] is { } item)
            {
                items[to] = item;
                places[item] = to++;
            }
        items.RemoveRange(to, items.Count - to);
        gaps = false;
    }
}
