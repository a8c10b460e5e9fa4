using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Keeps the cards of a list in order: favourites first, the latest of them at the very top, the others as they were laid out.</summary>
public sealed class BottoneGiocoContainer : Component
{
    private List<BottoneGioco> favoriteGameButtons = [];

    /// <summary>All cards, in the order of the layout.</summary>
    public required IReadOnlyList<BottoneGioco> gameButtons { get; init; }

    /// <param name="favoriteGames">Ids, the oldest favourite first. Games without a card are passed over.</param>
    public void UpdateFavoriteGames(IReadOnlyList<string> favoriteGames)
    {
        favoriteGameButtons = [.. favoriteGames.Distinct().Select(id => gameButtons.FirstOrDefault(button => button.gioco.id == id)).OfType<BottoneGioco>()];
        UpdateGamesOrder();
    }

    private void UpdateGamesOrder()
    {
        for (int i = gameButtons.Count - 1; i >= 0; i--) PutFirst(gameButtons[i], isFavourite: false);
        foreach (BottoneGioco button in favoriteGameButtons) PutFirst(button, isFavourite: true);
    }

    private static void PutFirst(BottoneGioco button, bool isFavourite)
    {
        button.favoriteBadge.SetActive(isFavourite);
        button.Transform.SetAsFirstSibling();
    }
}
