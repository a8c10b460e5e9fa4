using Doravix.Engine;
using Doravix.Lab.Toys;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Gallery;

/// <summary>The list of games with as many cards as it will ever have.</summary>
internal sealed class ListPage : IGalleryPage
{
    public string Name => "list";

    public void Build(World world)
    {
        ThreadUtil.Initialize();
        HubModels.Register(Container.instance);
        Controller hub = HubTemplate.Create();
        foreach (int number in new[] { 4, 9 }) FavoriteGames.instance.favoriteGameIDs.Add(SampleGames.All[number].id);
        HubMenusTemplate.Create(hub, SampleGames.All);
    }
}
