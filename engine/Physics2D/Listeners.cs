using System.Collections.Concurrent;

namespace Doravix.Engine;

/// <summary>The components of one object that want to hear of contacts or triggers, looked up again only when the object changed.</summary>
internal sealed class Listeners
{
    private static readonly ConcurrentDictionary<(Type, Type), bool> patience = new();
    private int count = -1;
    private Component? last;

    public IContacts2D[] Contacts { get; private set; } = [];
    public ITriggers2D[] Triggers { get; private set; } = [];

    /// <summary>Whether anybody wants to hear of what goes on at every step. Most only care for beginning and end.</summary>
    public bool FollowsContacts { get; private set; }
    public bool FollowsTriggers { get; private set; }

    public void Refresh(GameObject of)
    {
        IReadOnlyList<Component> all = of.Components;
        // New components come last and others only ever leave, so these two tell any change.
        Component? end = all.Count > 0 ? all[^1] : null;
        if (count == all.Count && last == end) return;
        (count, last) = (all.Count, end);
        Contacts = [.. all.OfType<IContacts2D>()];
        Triggers = [.. all.OfType<ITriggers2D>()];
        FollowsContacts = Array.Exists(Contacts, c => Overrides(c.GetType(), typeof(IContacts2D), nameof(IContacts2D.ContactStay)));
        FollowsTriggers = Array.Exists(Triggers, t => Overrides(t.GetType(), typeof(ITriggers2D), nameof(ITriggers2D.TriggerStay)));
    }

    private static bool Overrides(Type type, Type contract, string method) => patience.GetOrAdd((type, contract), key =>
    {
        var map = type.GetInterfaceMap(contract);
        int at = Array.FindIndex(map.InterfaceMethods, m => m.Name == method);
        return map.TargetMethods[at].DeclaringType != contract;
    });
}
