namespace Doravix.Engine;

/// <summary>Names for the 32 layers of a world, given out in the order in which they are first asked for.</summary>
public sealed class Layers
{
    public const int Default = 0;
    private readonly List<string> names = ["Default"];

    public int this[string name]
    {
        get
        {
            int found = names.IndexOf(name);
            if (found >= 0) return found;
            if (names.Count == 32) throw new InvalidOperationException($"No layer is left for '{name}'.");
            names.Add(name);
            return names.Count - 1;
        }
    }

    public bool Has(string name) => names.Contains(name);

    /// <summary>Forgets all names, so that the next game finds its layers free.</summary>
    internal void Reset() => names.RemoveRange(1, names.Count - 1);

    /// <summary>A mask with the bits of these layers.</summary>
    public int Mask(params ReadOnlySpan<string> layers)
    {
        int mask = 0;
        foreach (string name in layers) mask |= 1 << this[name];
        return mask;
    }
}
