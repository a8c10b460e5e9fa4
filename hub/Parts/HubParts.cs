using Doravix.Engine;
using Harrowmint.Doravix.Online;
using Harrowmint.Doravix.Tournaments;

namespace Harrowmint.Doravix;

/// <summary>All parts of the hub, in the order of their buttons. A new one is one line here.</summary>
internal static class HubParts
{
    public static void AddTo(GameObject hub, IEnumerable<Func<HubPart>>? parts = null)
    {
        foreach (Func<HubPart> make in parts ?? all) hub.Add(make());
    }

    public static IEnumerable<HubPart> Of(Controller hub) => hub.GameObject.Components.OfType<HubPart>();

    private static readonly IReadOnlyList<Func<HubPart>> all =
    [
        static () => new Tournament(),
        static () => new WorldMatch(),
        static () => new Opinion(),
        static () => new HouseAdvertising(),
        static () => new UnsavedToast(),
        static () => new ReminderToast(),
        static () => new Thanks(),
    ];
}
