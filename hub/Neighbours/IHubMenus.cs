namespace Harrowmint.Doravix;

/// <summary>The list of games and the menus over it.</summary>
public interface IHubMenus
{
    /// <summary>Opens the menu in which a game's mode is chosen.</summary>
    void OpenMenuPlayMode(Gioco gioco);

    /// <summary>Makes room for a match: nothing of the menus shows or takes input.</summary>
    void Hide();

    /// <summary>The list as it was, with no menu open and the last game chosen.</summary>
    void Show();

    /// <summary>This version may not be used any more: nothing else can be reached from now on.</summary>
    void OpenUpdateRequired();

    /// <summary>The ways to the parts of the list, which can be kept from newcomers.</summary>
    void ShowTabs(bool visible);
    void OpenNextLevel(Gioco gioco);

    /// <param name="ids">The oldest favourite first.</param>
    void UpdateFavoriteGames(IReadOnlyList<string> ids);

    /// <summary>Whether the person should be asked now what they think of the program. Called after every win.</summary>
    bool TriggerRating();
    void OpenRating();
}
