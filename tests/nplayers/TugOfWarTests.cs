/*
 * Plays the rope pulling match by calling PullRope for a player as often as a test wants. A pull
 * is one round: isGameRunning is true while taps move the rope and false from the moment somebody
 * has won it. Open waits for the first round, and Pull taps for one player until the round is
 * over.
 */
using Harrowmint.Doravix.PullTheRope;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class TugOfWarTests
{
    private readonly MatchTable table = new(TugOfWarGame.Gioco);
    private ControllerPullTheRope game = null!;

    [Fact]
    public void Three_pulls_win_and_taps_between_them_count_for_nothing()
    {
        Open();
        for (int pull = 1; pull <= game.maxScore; pull++)
        {
            Pull(Player.BLUE);
            Assert.Equal((0, pull), (game.scores.Get(Player.RED), game.scores.Get(Player.BLUE)));
            float rope = game.MovingParts.Position2.Y;
            game.PullRope(Player.RED);
            table.Wait(.2f);
            // Compared without tolerance: a tap between rounds must not move the rope at all.
            Assert.Equal(rope, game.MovingParts.Position2.Y);
            // After the deciding pull no further round starts, so waiting for one would not end.
            if (pull < game.maxScore) table.Until(() => game.isGameRunning);
        }
        // From the last pull on nobody can leave.
        Assert.True(game.gameWon);
    }

    [Fact]
    public void Two_who_are_equally_strong_find_a_winner_all_the_same()
    {
        Open();
        // Red taps at frames 0, 10, 20 and so on. Blue answers five frames later, but just while
        // the rope leans below -.02, so it evens out red's pull without going ahead.
        table.Until(() =>
        {
            // Red is one tap ahead, and stays so.
            if (table.World.Clock.FrameCount % 10 == 0) game.PullRope(Player.RED);
            else if (table.World.Clock.FrameCount % 10 == 5 && game.Lean < -.02f) game.PullRope(Player.BLUE);
            return !game.isGameRunning;
        });
        Assert.Equal(1, game.scores.Get(Player.RED));
    }

    private void Open()
    {
        game = table.Open<ControllerPullTheRope>();
        table.Until(() => game.isGameRunning);
    }

    /// <summary>
    /// Taps once per check of the condition, so the last tap is the one that ends the round.
    /// </summary>
    private void Pull(Player player) => table.Until(() =>
    {
        game.PullRope(player);
        return !game.isGameRunning;
    });
}
