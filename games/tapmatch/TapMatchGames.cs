using Harrowmint.Doravix.TapMatch;

namespace Doravix.Games;

/// <summary>Tiles that are tapped into a row of three.</summary>
public static class TapMatchGames
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        TapMatchGame.Gioco,
    ];
}
