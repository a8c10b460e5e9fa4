using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Doravix.App;

/// <summary>What the program consists of. The lab starts the same, without the window.</summary>
public static class Launch
{
    public static void Start(World world)
    {
        ThreadUtil.Initialize();
        HubModels.Register(Container.instance);
        SharedTracking.Initialize(static () => new SessionTracking());
        Lingua.Ricorda(world);
        new GameObject("Options").Add(new OpzioniManager());
        Controller hub = HubTemplate.Create();
        HubMenusTemplate.Create(hub, GameCollection.All);
        hub.Run(hub.InitializeCo());
    }
}
