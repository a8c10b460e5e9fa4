using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Views;

namespace Harrowmint.Doravix.Loader;

/// <summary>Builds the scene that the program starts with. It stays, and loads the hub.</summary>
public static class LoaderTemplate
{
    private const int PagesOrder = 2900;

    /// <param name="world">An empty one.</param>
    /// <param name="games">What the hub offers; asked for when the hub is loaded.</param>
    public static void Start(World world, Func<IReadOnlyList<Gioco>> games)
    {
        world.Templates.Register(nameof(DoravixSceneLoader.SceneName.Gioco), _ => HubMenusTemplate.Create(HubTemplate.Create(), games()));
        world.Scene = nameof(DoravixSceneLoader.SceneName.Loader);
        Templates.Create("Loader", Build);
    }

    private static void Build(GameObject loader)
    {
        loader.Add(new DoravixSceneLoader());
        loader.Child("Reminders").Add(new OsmerithNotificationsView
        {
            notifications = [new("reminders.Notification_24"), new("reminders.Notification_72"), new("reminders.Notification_168")],
        });
        loader.Child("Options").Add(new OpzioniManager());
        loader.Add(new DoravixLoaderView { loaderCover = CoverTemplate.Build(loader), Pages = loader.Child("Pages").Add(new Canvas { Order = PagesOrder, Spreads = true }) });
    }
}
