using System.Globalization;
using Doravix.Engine;

namespace Doravix.Lab;

/// <summary>The words behind a command: plain ones by place, "--name value" ones by name, and a few switches without a value.</summary>
internal sealed class Arguments
{
    private static readonly string[] switches = ["card", "steps", "menu", "banner", "all"];
    private readonly List<string> plain = [];
    private readonly Dictionary<string, string> named = [];

    public Arguments(ReadOnlySpan<string> words)
    {
        for (int i = 0; i < words.Length; i++)
            if (!words[i].StartsWith("--", StringComparison.Ordinal)) plain.Add(words[i]);
            else if (switches.Contains(words[i][2..])) named[words[i][2..]] = "";
            else if (i + 1 < words.Length) named[words[i][2..]] = words[++i];
            else throw new ArgumentException($"{words[i]} needs a value.");
    }

    public bool Has(string name) => named.ContainsKey(name);
    public string? Plain(int place) => place < plain.Count ? plain[place] : null;
    public string Need(int place, string what) => Plain(place) ?? throw new ArgumentException($"{what} is missing.");
    public string Text(string name, string fallback) => named.GetValueOrDefault(name, fallback);
    public int Number(string name, int fallback) => named.TryGetValue(name, out string? text) ? Parse<int>(name, text) : fallback;

    /// <summary>One of the names of an enumeration, in any case.</summary>
    public T Choice<T>(string name, T fallback) where T : struct, Enum
    {
        if (!named.TryGetValue(name, out string? text)) return fallback;
        string? known = Enum.GetNames<T>().FirstOrDefault(n => n.Equals(text, StringComparison.OrdinalIgnoreCase));
        return known is not null ? Enum.Parse<T>(known) : throw new ArgumentException($"--{name} is one of {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}.");
    }

    /// <summary>The size of a window, or rather of the upright screen in it: pictures leave out what lies beside that.</summary>
    public (int Width, int Height) Size(string name, int width, int height, bool isWindow = false)
    {
        if (!named.TryGetValue(name, out string? text)) return (width, height);
        string[] parts = text.Split('x');
        if (parts.Length != 2) throw new ArgumentException($"--{name} looks like 540x960.");
        (width, height) = (Parse<int>(name, parts[0]), Parse<int>(name, parts[1]));
        if (isWindow) return (width, height);
        var area = ScreenArea.Fit(width, height);
        return (area.Width, area.Height);
    }

    private static T Parse<T>(string name, string text) where T : IParsable<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out T? value) ? value : throw new ArgumentException($"--{name} cannot be '{text}'.");
}
