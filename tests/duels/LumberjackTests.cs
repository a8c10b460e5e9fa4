/*
 * Checks that a chop sequence leaves a clean side at each step, and that a branch stuns the player
 * who stands under it. The first test uses fixed seeds, so a failure can be repeated.
 */
using Harrowmint.Doravix.Lumberjack;

namespace Doravix.Games.Duels.Tests;

public sealed class LumberjackTests
{
    [Fact]
    public void One_side_is_always_safe()
    {
        for (int seed = 0; seed < 50; seed++)
        {
            var sequence = new ChopSequence(new Random(seed));
            for (int i = 0; i < 300; i++)
                Assert.True(sequence.Chop(i, left: true) == ChopOutcome.Clean || sequence.Chop(i, left: false) == ChopOutcome.Clean);
        }
    }

    [Fact]
    public void A_branch_stuns_and_its_victim_comes_back_on_the_other_side()
    {
        var table = new MatchTable(LumberjackGame.Gioco);
        LumberjackController game = table.Open<LumberjackController>();
        table.Until(() => game.canTap);
        // The first branch comes down after three pieces without one.
        bool fatal = game.redPlayer.tree.sequence[3] == -1;
        // The third blow brings down the branch at index 3 on the player's own side: the index
        // moves to 3, but only two blows score.
        for (int i = 0; i < 3; i++) game.Hit(Giocatore.ROSSO, fatal);
        Assert.Equal((2, 3), (game.punteggioRosso, game.redPlayer.tree.currentIndex));
        // A blow during the stun gains nothing, even from the free side.
        game.Hit(Giocatore.ROSSO, !fatal);
        Assert.Equal(2, game.punteggioRosso);
        table.Until(() => game.redPlayer.canHit);
        Assert.Equal(!fatal, game.redPlayer.standsLeft);
        game.Hit(Giocatore.ROSSO, fatal);
        Assert.Equal((2, 3), (game.punteggioRosso, game.redPlayer.tree.currentIndex));
    }
}
