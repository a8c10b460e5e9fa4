/*
 * Runs the shared check for leaving early on PuzzlesGames.All.
 */
namespace Doravix.Games.Puzzles.Tests;

public sealed class PuzzlesGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(PuzzlesGames.All);
}
