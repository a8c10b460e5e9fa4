using Doravix.Engine;
using Doravix.Lab.Playing;
using Doravix.Lab.Toys;
using Harrowmint.Shared.Models;

namespace Doravix.Lab.Gallery;

/// <summary>The list of games with as many cards as it will ever have.</summary>
internal sealed class ListPage : IGalleryPage
{
    public string Name => "list";

    public void Build(World world)
    {
        Controller hub = HubAlone.Open(SampleGames.All);
        foreach (int number in new[] { 4, 9 }) FavoriteGames.instance.favoriteGameIDs.Add(SampleGames.All[number].id);
        hub.UpdateFavoriteGames();
    }
}
