using Doravix.Games;

namespace Doravix.Lab.Playing;

/// <summary>Everything that the lab can start.</summary>
internal static class Playables
{
    public static IReadOnlyList<IPlayable> All { get; } = [.. GameCollection.All.Select(game => new HubGame(game))];

    /// <summary>By id, whole or its number, or by a part of its name, in any case.</summary>
    public static IPlayable Find(string id) =>
        All.FirstOrDefault(p => p.Id.Equals(id, StringComparison.OrdinalIgnoreCase))
        ?? All.FirstOrDefault(p => p.Id.StartsWith(id + "_", StringComparison.Ordinal))
        ?? All.FirstOrDefault(p => p.Id.Contains(id, StringComparison.OrdinalIgnoreCase))
        ?? throw new ArgumentException($"There is no game '{id}'. 'lab list' names them all.");
}
