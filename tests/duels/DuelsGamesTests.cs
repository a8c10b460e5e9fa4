namespace Doravix.Games.Duels.Tests;

public sealed class DuelsGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(DuelsGames.All);
}
