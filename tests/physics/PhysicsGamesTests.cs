/*
 * Hands the whole list of physics games to the shared check for leaving a game.
 */
namespace Doravix.Games.Physics.Tests;

public sealed class PhysicsGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(PhysicsGames.All);
}
