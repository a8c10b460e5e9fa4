using Harrowmint.Doravix;

namespace Doravix.Match.Tests;

/// <summary>Menus that only remember what the match asked of them.</summary>
internal sealed class MenuLog : IMatchMenus
{
    /// <summary>The win after which people are to be asked for their opinion.</summary>
    public int AsksAtWin { get; init; }
    public int Wins { get; private set; }
    public List<string> Opened { get; } = [];

    public void OpenNextLevel(Gioco gioco) => Opened.Add("next level");
    public void OpenRating() => Opened.Add("rating");
    public bool TriggerRating() => ++Wins == AsksAtWin;
    public void Hide() { }
    public void Show() { }
}
