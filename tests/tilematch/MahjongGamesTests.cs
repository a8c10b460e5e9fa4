/*
 * Runs the shared check on leaving a game over MahjongGames.All.
 */
using Doravix.Games;

namespace Doravix.TileMatch.Tests;

public sealed class MahjongGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(MahjongGames.All);
}
