/*
 * Runs the shared EveryGame check over the games in TapMatchGames.All.
 */
namespace Doravix.Games.TapMatch.Tests;

public sealed class TapMatchGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(TapMatchGames.All);
}
