/*
 * Opens the hub with all games, adds the ids at indexes 4 and 9 to the favourites and then
 * refreshes them, so the collection needs at least ten games.
 */
using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Playing;
using Harrowmint.Shared.Models;

namespace Doravix.Lab.Gallery;

/// <summary>The list of games, with two favourites.</summary>
internal sealed class ListPage : IGalleryPage
{
    public string Name => "list";

    public void Build(World world)
    {
        Controller hub = HubAlone.Open(GameCollection.All);
        foreach (int number in new[] { 4, 9 }) FavoriteGames.instance.favoriteGameIDs.Add(GameCollection.All[number].id);
        hub.UpdateFavoriteGames();
    }
}
