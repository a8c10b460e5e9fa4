/*
 * Passes the list of games to the shared check for leftovers.
 */
namespace Doravix.Games.NPlayers.Tests;

public sealed class NPlayersGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(NPlayersGames.All);
}
