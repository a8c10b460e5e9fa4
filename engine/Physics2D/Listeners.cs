namespace Doravix.Engine;

/// <summary>The components of one object that want to hear of contacts or triggers, looked up again only when the object changed.</summary>
internal sealed class Listeners
{
    private int count = -1;
    private Component? last;

    public IContacts2D[] Contacts { get; private set; } = [];
    public ITriggers2D[] Triggers { get; private set; } = [];

    public void Refresh(GameObject of)
    {
        IReadOnlyList<Component> all = of.Components;
        // New components come last and others only ever leave, so these two tell any change.
        Component? end = all.Count > 0 ? all[^1] : null;
        if (count == all.Count && last == end) return;
        (count, last) = (all.Count, end);
        Contacts = [.. all.OfType<IContacts2D>()];
        Triggers = [.. all.OfType<ITriggers2D>()];
    }
}
