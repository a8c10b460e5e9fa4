/*
 * Runs the shared check for leaving a game over GridGames.All.
 */
namespace Doravix.Games.Grid.Tests;

public sealed class GridGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(GridGames.All);
}
