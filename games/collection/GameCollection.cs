namespace Doravix.Games;

/// <summary>Every game of the program, family by family.</summary>
public static class GameCollection
{
    public static IReadOnlyList<Gioco> All { get; } = [.. GridGames.All, .. PhysicsGames.All, .. NPlayersGames.All];
}
