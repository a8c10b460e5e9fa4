namespace Doravix.Engine;

/// <summary>
/// Knows keys by their place on the keyboard, not by what is printed there: W, A, S and D lie under the same fingers in every country.
/// </summary>
internal static class KeyMap
{
    private const int FirstLetter = 4, Letters = 26;

    // Two places can mean the same key; the first is the one whose print counts.
    private static readonly (int Place, Key Key)[] others =
    [
        (40, Key.Enter), (88, Key.Enter), (41, Key.Escape), (270, Key.Escape), (42, Key.Backspace), (43, Key.Tab), (44, Key.Space), (54, Key.Comma),
        (55, Key.Period), (56, Key.Slash), (74, Key.Home), (75, Key.PageUp), (76, Key.Delete), (77, Key.End), (78, Key.PageDown), (79, Key.Right),
        (80, Key.Left), (81, Key.Down), (82, Key.Up), (224, Key.Control), (228, Key.Control), (225, Key.LeftShift), (229, Key.RightShift),
    ];

    public static Key? Find(int place)
    {
        if (place is >= FirstLetter and < FirstLetter + Letters) return Key.A + (place - FirstLetter);
        foreach ((int known, Key key) in others)
            if (known == place) return key;
        return null;
    }

    /// <summary>The keys whose print depends on the country, with their places.</summary>
    public static IEnumerable<(int Place, Key Key)> Printed =>
        [.. Enumerable.Range(0, Letters).Select(i => (FirstLetter + i, Key.A + i)), .. others.Where(one => one.Key is Key.Comma or Key.Period or Key.Slash)];
}
