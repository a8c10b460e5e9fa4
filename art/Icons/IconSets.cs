using Doravix.Engine;

namespace Doravix.Art;

/// <summary>Which icons lie on one board together. Each icon is known by the name of its drawing.</summary>
public static class IconSets
{
    private static readonly Dictionary<string, Picture> named = [];

    /// <summary>Every stretch from the start is a mixture of colours.</summary>
    public static IReadOnlyList<Picture> Mahjong { get; } = Set(Icons.OfMahjong);

    /// <summary>Twenty for each chapter of the tap game.</summary>
    public static IReadOnlyList<IReadOnlyList<Picture>> TapMatch { get; } = [.. Icons.OfTapMatch.Select(Set)];

    /// <summary>Every set, in the order in which the games show them.</summary>
    public static IReadOnlyList<IReadOnlyList<Picture>> All { get; } = [Mahjong, .. TapMatch];

    /// <summary>Every icon once.</summary>
    public static IReadOnlyDictionary<string, Picture> ByName => named;

    private static Picture[] Set(Action<ArtKit>[] icons)
    {
        foreach (Action<ArtKit> icon in icons) named.TryAdd(icon.Method.Name, Picture.Figure($"icon/{icon.Method.Name}", icon));
        return [.. icons.Select(icon => named[icon.Method.Name])];
    }
}
