using Harrowmint.Doravix;

namespace Doravix.Games;

/// <summary>Every game of the program, family by family.</summary>
public static class GameCollection
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        .. In(GameFamily.Duels, DuelsGames.All),
        .. In(GameFamily.Sports, PhysicsGames.All),
        .. In(GameFamily.Arcade, NPlayersGames.All),
        .. In(GameFamily.Board, BoardGames.All),
        .. In(GameFamily.Dice, GridGames.All),
        .. In(GameFamily.Brain, PuzzlesGames.All),
        .. In(GameFamily.Brain, TapMatchGames.All),
        .. In(GameFamily.Brain, MahjongGames.All),
    ];

    private static IEnumerable<Gioco> In(GameFamily family, IEnumerable<Gioco> games)
    {
        foreach (Gioco game in games)
        {
            game.family = family;
            yield return game;
        }
    }
}
