/*
 * Plays Mancala through taps and compares the marbles on the table with the board of the match.
 * The first test plays seeded random pits to the end, checking each hole whenever a turn opens;
 * the second taps a pit that may not be played.
 */
using Harrowmint.NPlayers.Mancala;

namespace Doravix.Games.Grid.Tests;

/// <summary>Mancala as fingers meet it.</summary>
public class MancalaMatchTests
{
    private readonly MatchTable table = new(MancalaGame.Gioco);

    [Fact]
    public void Marbles_always_come_to_rest_where_the_rules_say_and_nobody_waits_long()
    {
        var game = table.Open<MancalaController>();
        var random = new Random(5);
        var biggestHeap = 0;
        while (!game.gameWon)
        {
            table.Until(() => game.turns.IsOpen || game.gameWon);
            foreach (var hole in game.holes)
            {
                Assert.Equal(game.Match.Board[hole.index], hole.balls.Count);
                Assert.All(hole.balls, ball => Assert.True(ball.IsCloseToHole));
                // Stores are left out, because they fill up anyway and would hide that no pit grew
                // large.
                biggestHeap = Math.Max(biggestHeap, hole.isMancala ? 0 : hole.balls.Count);
            }

            // The final position has been checked by now, and no pit is left to tap.
            if (game.gameWon) break;

            int[] pits = [.. game.buche.All.Where(game.Match.CanPlay)];
            var before = table.World.Clock.Time;
            table.Tap(game.buche.InWorld(pits[random.Next(pits.Length)]));
            table.Until(() => !game.turns.IsOpen);
            table.Until(() => game.turns.IsOpen || game.gameWon);
            // From the tap to the next open turn or the end, at most five seconds of game time may
            // pass.
            Assert.InRange(table.World.Clock.Time - before, 0, 5);
        }

        Assert.True(biggestHeap > 7);
        // Twelve pits of four make 48, so at the end each marble counts for one of the players.
        Assert.Equal(48, game.GetPlayerScore(Player.RED) + game.GetPlayerScore(Player.BLUE));
    }

    [Fact]
    public void The_other_side_s_bowls_take_no_finger()
    {
        var game = table.Open<MancalaController>(game => game.turns.IsOpen);
        var foreign = game.buche.All.First(pit => !game.Match.CanPlay(pit));

        table.Tap(game.buche.InWorld(foreign));
        table.Wait(.5f);

        Assert.True(game.turns.IsOpen);
        Assert.Equal(4, game.Match.Board[foreign]);
    }
}
