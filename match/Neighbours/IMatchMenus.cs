namespace Harrowmint.Doravix;

/// <summary>What people see between two matches.</summary>
public interface IMatchMenus
{
    /// <summary>Makes room for a match: nothing of the menus shows or takes input.</summary>
    void Hide();

    /// <summary>The list as it was, with no menu open and the last game chosen.</summary>
    void Show();
    void OpenNextLevel(Gioco gioco);

    /// <summary>Whether the person should be asked now what they think of the program. Called after every win.</summary>
    bool TriggerRating();
    void OpenRating();
}
