namespace Doravix.Games;

/// <summary>Every game of the program, family by family.</summary>
public static class GameCollection
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        .. BoardGames.All,
        .. GridGames.All,
        .. PhysicsGames.All,
        .. DuelsGames.All,
        .. NPlayersGames.All,
        .. PuzzlesGames.All,
        .. TapMatchGames.All,
        .. MahjongGames.All,
    ];
}
