using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Playing;

/// <summary>The list of games with its menus, at once: without the program's start and what that asks of people.</summary>
internal static class HubAlone
{
    public static Controller Open(IReadOnlyList<Gioco> games)
    {
        ThreadUtil.Initialize();
        HubModels.Register(Container.instance);
        SharedTracking.Initialize(static () => new SessionTracking());
        Controller hub = HubTemplate.Create();
        HubMenusTemplate.Create(hub, games);
        return hub;
    }
}
