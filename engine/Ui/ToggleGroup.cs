namespace Doravix.Engine;

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup
{
    private readonly List<Toggle> toggles = [];

    /// <summary>Whether a click may switch off the one that is on.</summary>
    public bool AllowsNone { get; init; }

    public Toggle? On => toggles.Find(static toggle => toggle.IsOn);

    internal void Add(Toggle toggle) => toggles.Add(toggle);
    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal void Chosen(Toggle chosen, bool tells)
    {
        foreach (Toggle toggle in toggles)
            if (toggle != chosen) toggle.SetOn(false, tells);
    }
}
