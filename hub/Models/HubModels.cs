using Harrowmint.Shared.Models;

namespace Harrowmint.Doravix.Models;

/// <summary>The saved models of which this program has one each.</summary>
public static class HubModels
{
    public static void Register(Container container)
    {
        container.RegisterSingleton<User, DoravixUser>();
        container.RegisterSingleton<RateApp, DoravixRateApp>();
        // Both names lead to the same object.
        container.RegisterSingleton<RemoteConfigBase, RemoteConfigModel>();
        container.RegisterSingleton<RemoteConfigModel, RemoteConfigModel>();
        container.RegisterSingleton<FavoriteGames, FavoriteGames>();
    }
}
