using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Keeps the cards of the list in order: favourites first, the latest of them at the very top, the others in their families.</summary>
public sealed class BottoneGiocoContainer : Component
{
    private List<BottoneGioco> favoriteGameButtons = [];

    public required ListSection Favourites { get; init; }

    /// <summary>The other parts, each with its cards in the order of the layout.</summary>
    public required IReadOnlyList<(ListSection Section, IReadOnlyList<BottoneGioco> Buttons)> Families { get; init; }

    /// <summary>All cards, in the order of the layout.</summary>
    public IEnumerable<BottoneGioco> gameButtons => Families.SelectMany(static family => family.Buttons);

    /// <summary>The card on top.</summary>
    public BottoneGioco? First => favoriteGameButtons is [.., var latest] ? latest : gameButtons.FirstOrDefault();

    /// <param name="favoriteGames">Ids, the oldest favourite first. Games without a card are passed over.</param>
    public void UpdateFavoriteGames(IReadOnlyList<string> favoriteGames)
    {
        favoriteGameButtons = [.. favoriteGames.Distinct().Select(id => gameButtons.FirstOrDefault(button => button.gioco.id == id)).OfType<BottoneGioco>()];
        UpdateGamesOrder();
        World.Ui.First = First?.Get<UiBox>();
    }

    private void UpdateGamesOrder()
    {
        foreach ((ListSection section, IReadOnlyList<BottoneGioco> buttons) in Families) section.Fill(buttons.Except(favoriteGameButtons), areFavourites: false);
        Favourites.Fill(Enumerable.Reverse(favoriteGameButtons), areFavourites: true);
        foreach ((ListSection section, _) in Families) section.ShowIfFilled();
        Favourites.ShowIfFilled();
    }
}
