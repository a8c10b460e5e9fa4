/*
 * Tests the scoring of the swinging pendulum, first as plain calculations in StrikerScore and then
 * in matches where the sides hit in turn. A hit is possible only when canTap is true and the touch
 * button is active, so the tests wait for these. A pendulum that no longer plays is the sign that
 * a hit was taken.
 */
using Doravix.Engine;
using Harrowmint.Doravix.HammerHit;

namespace Doravix.Games.Duels.Tests;

public sealed class HighStrikerTests
{
    /// <summary>
    /// With a linear curve the score falls from 100 to 0 over 90 degrees to either side. A turn of
    /// 351 counts as 9 off, which gives 90, and the range of one point allows for rounding down.
    /// </summary>
    [Theory]
    [InlineData(0, 100)]
    [InlineData(45, 50)]
    [InlineData(-45, 50)]
    [InlineData(360 - 9, 90)]
    [InlineData(135, 0)]
    public void A_hit_is_worth_more_the_straighter_the_pendulum_hangs(float turn, int score) =>
        Assert.InRange(StrikerScore.Curved(turn, CurvaAnimazione.Lineare()), score - 1, score);

    /// <summary>
    /// A target counts when it lies between the two scores in either direction, or is just reached.
    /// From 70 to 60 the pendulum has not come to 50 yet.
    /// </summary>
    [Theory]
    [InlineData(40, 60, 50, true)]
    [InlineData(60, 40, 50, true)]
    [InlineData(40, 50, 50, true)]
    [InlineData(40, 45, 50, false)]
    [InlineData(70, 60, 50, false)]
    public void The_bot_hits_when_its_target_comes_by(int before, int now, float target, bool hits) =>
        Assert.Equal(hits, StrikerScore.Crosses(before, now, target));

    [Fact]
    public void Everybody_has_the_same_hits_and_the_best_one_wins()
    {
        var table = new MatchTable(HighStrikerGame.Gioco);
        ControllerHammerHit game = table.Open<ControllerHammerHit>();
        var best = new Dictionary<Giocatore, int> { [Giocatore.ROSSO] = 0, [Giocatore.BLU] = 0 };
        Giocatore turn = game.currentTurn;
        for (int hit = 0; hit < game.turns * 2; hit++)
        {
            table.Until(() => game.canTap && game.touchInputButton.IsActive);
            Assert.Equal(turn, game.currentTurn);
            // The wait grows with each hit, so the pendulum is caught at different places and the
            // scores differ.
            table.Wait(.1f + .07f * hit);
            // No step runs between this reading and the hit, so it is the score that the hit gets.
            best[turn] = Math.Max(best[turn], game.curvedScore);
            game.Hit();
            // The second call must do nothing; if it used up the other side's turn, the check at
            // the top of the loop would fail.
            game.Hit();
            turn = turn.Inverso();
        }
        table.Until(() => game.vinto);
        Assert.Equal((best[Giocatore.ROSSO], best[Giocatore.BLU]), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void A_hand_that_lies_on_the_screen_keeps_nobody_from_hitting()
    {
        var table = new MatchTable(HighStrikerGame.Gioco);
        ControllerHammerHit game = table.Open<ControllerHammerHit>();
        // Five fingers stay down for the rest of the test, and the tap must still reach the
        // button.
        for (int finger = 0; finger < 5; finger++) table.Press(new(finger - 2, 9));
        table.Until(() => game.canTap && game.touchInputButton.IsActive);
        table.Wait(.5f);
        table.Tap(game.touchInputButton.Transform.Position2);
        table.Wait(.1f);
        Assert.False(game.pendulum.isPlaying);
    }

    [Fact]
    public void A_key_that_was_pressed_before_ones_turn_does_not_hit_by_itself()
    {
        var table = new MatchTable(HighStrikerGame.Gioco);
        ControllerHammerHit game = table.Open<ControllerHammerHit>(game => game.canTap);
        Giocatore first = game.currentTurn;
        // The key of the side that comes second, which goes down right after the first hit and is
        // held into its own turn.
        Key key = first == Giocatore.ROSSO ? Key.Enter : Key.Space;
        game.Hit();
        table.World.Input.Press(key);
        table.Until(() => game.currentTurn != first && game.touchInputButton.IsActive);
        table.Wait(.5f);
        Assert.True(game.pendulum.isPlaying);
        // Only a new press, after letting go, counts as a hit.
        table.World.Input.Release(key);
        table.Wait(.1f);
        table.World.Input.Press(key);
        table.Wait(.1f);
        Assert.False(game.pendulum.isPlaying);
    }
}
