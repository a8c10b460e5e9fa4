using Harrowmint.Doravix;

namespace Doravix.Hub.Tests;

/// <summary>Menus that only remember what the hub asked of them.</summary>
internal sealed class MenuLog : IHubMenus
{
    /// <summary>The win after which people are to be asked for their opinion.</summary>
    public int AsksAtWin { get; init; }
    public int Wins { get; private set; }
    public List<string> Opened { get; } = [];

    public void OpenMenuPlayMode(Gioco gioco) => Opened.Add("play mode");
    public void OpenUpdateRequired() => Opened.Add("update");
    public void OpenNextLevel(Gioco gioco) => Opened.Add("next level");
    public void OpenRating() => Opened.Add("rating");
    public bool TriggerRating() => ++Wins == AsksAtWin;
    public void Hide() { }
    public void Show() { }
    public void ShowTabs(bool visible) { }
    public void UpdateFavoriteGames(IReadOnlyList<string> ids) { }
}
