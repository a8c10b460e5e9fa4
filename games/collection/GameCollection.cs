using Harrowmint.Doravix;

namespace Doravix.Games;

/// <summary>Every game of the program, family by family.</summary>
public static class GameCollection
{
    // Lazy, since a type initializer would wrap what is wrong with the list in an exception of its own.
    private static readonly Lazy<IReadOnlyList<Gioco>> all = new(static () => Numbered(
    [
        .. In(GameFamily.Duels, DuelsGames.All),
        .. In(GameFamily.Sports, PhysicsGames.All),
        .. In(GameFamily.Arcade, NPlayersGames.All),
        .. In(GameFamily.Board, BoardGames.All),
        .. In(GameFamily.Dice, GridGames.All),
        .. In(GameFamily.Brain, PuzzlesGames.All),
        .. In(GameFamily.Brain, TapMatchGames.All),
        .. In(GameFamily.Brain, MahjongGames.All),
    ]));

    public static IReadOnlyList<Gioco> All => all.Value;

    private static IEnumerable<Gioco> In(GameFamily family, IEnumerable<Gioco> games)
    {
        foreach (Gioco game in games)
        {
            game.family = family;
            yield return game;
        }
    }

    /// <summary>Records are kept by id: two games with one number would share them, or be mixed up by whoever names them by it.</summary>
    private static Gioco[] Numbered(Gioco[] games)
    {
        foreach (IGrouping<string, Gioco> same in games.GroupBy(static game => game.id.Split('_')[0]))
            if (same.Count() > 1) throw new InvalidOperationException($"Every game needs a number of its own: {string.Join(" and ", same.Select(static game => game.id))}.");
        return games;
    }
}
