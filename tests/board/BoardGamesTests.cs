/*
 * Hands all of BoardGames.All to EveryGame.LeavesNothingBehind, which does the checking.
 */
namespace Doravix.Games.Board.Tests;

public sealed class BoardGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(BoardGames.All);
}
