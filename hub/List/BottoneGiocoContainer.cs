using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix;

/// <summary>Keeps the cards of a list in order: favourites first, the latest of them at the very top, the others as they were laid out.</summary>
public sealed class BottoneGiocoContainer : Component
{
    // By then the art of a game that has just closed is gone, and what is visible has been drawn.
    private const float SecondsUntilCalm = .8f;

    private List<BottoneGioco> favoriteGameButtons = [];

    /// <summary>All cards, in the order of the layout.</summary>
    public required IReadOnlyList<BottoneGioco> gameButtons { get; init; }

    /// <param name="favoriteGames">Ids, the oldest favourite first. Games without a card are passed over.</param>
    public void UpdateFavoriteGames(IReadOnlyList<string> favoriteGames)
    {
        favoriteGameButtons = [.. favoriteGames.Distinct().Select(id => gameButtons.FirstOrDefault(button => button.gioco.id == id)).OfType<BottoneGioco>()];
        UpdateGamesOrder();
    }

    protected override void OnEnabled() => Run(PrepareCo());
    protected override void OnDisabled() => StopAllRoutines();

    /// <summary>Draws the cards that are not visible yet, so that none is missing when somebody throws the list.</summary>
    private IEnumerator PrepareCo()
    {
        yield return Wait.RealSeconds(SecondsUntilCalm);
        World.Pictures.Warm(gameButtons.Select(button => GamePictures.Card(button.gioco)), 100);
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
