namespace Harrowmint.Doravix;

/// <summary>The list of games and the menus over it.</summary>
public interface IHubMenus : IMatchMenus
{
    /// <summary>Opens the menu in which a game's mode is chosen.</summary>
    void OpenMenuPlayMode(Gioco gioco);

    /// <summary>This version may not be used any more: nothing else can be reached from now on.</summary>
    void OpenUpdateRequired();

    /// <summary>The ways to the parts of the list and to tournaments, which can be kept from newcomers.</summary>
    void ShowShortcuts(bool visible);

    /// <param name="ids">The oldest favourite first.</param>
    void UpdateFavoriteGames(IReadOnlyList<string> ids);
}
