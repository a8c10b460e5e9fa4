/*
 * Plays five dice through its controller with taps and keys. Open waits for the first turn, Roll
 * presses the button until the dice lie still, and Tap touches a place twice, as places must take
 * a doubled tap for one. Places are addressed by row and column: the sign column, one column for
 * each player, then the dice.
 */
using Doravix.Engine;
using Harrowmint.NPlayers.FiveDice;

namespace Doravix.Games.Grid.Tests;

/// <summary>Five dice as fingers meet it.</summary>
public class FiveDiceMatchTests
{
    private const int SignColumn = 0, DiceColumn = 3;
    private readonly MatchTable table = new(FiveDiceGame.Gioco);

    [Fact]
    public void Held_dice_stay_every_free_category_shows_what_it_would_give_and_one_is_written()
    {
        var game = Open();
        // Players count from 1 and the cells of a row from 0. The places have the sign column in
        // front, so the same cell is at column + 1 there.
        var column = (int)game.turns.Current - 1;
        Roll(game);
        var kept = game.Match.Turn.Values[2];
        Tap(game, (2, DiceColumn));
        // Tap touched the die twice, yet it is held: the second touch did not release it again.
        Assert.True(game.dicePlaces[2].isSelected);
        Roll(game);
        Assert.Equal(kept, game.dicePlaces[2].currentDiceValue);
        Tap(game, (2, DiceColumn));
        Assert.False(game.dicePlaces[2].isSelected);

        var expected = FiveDiceScoring.GetScores(game.Match.Turn.Values);
        foreach (var (score, value) in expected) Assert.Equal($"{value}", game.rows[(int)score][column].Text);
        // With two columns, 1 - column is the other player's, which shows no offers.
        Assert.All(game.rows, row => Assert.Empty(row[1 - column].Text));

        var player = game.turns.Current;
        Tap(game, ((int)Score.SIXES, column + 1));
        table.Until(() => game.turns.IsOpen && game.turns.Current != player);
        Assert.Equal(expected[Score.SIXES], game.GetPlayerScore(player));
        // Once the turn has passed, the offers for the other categories are gone and only the
        // written one is left.
        Assert.Equal([Score.SIXES], game.rows.Index().Where(row => row.Item[column].Text != "").Select(row => (Score)row.Index));
    }

    [Fact]
    public void The_help_bubble_takes_all_fingers_until_it_is_gone()
    {
        var game = Open();
        Tap(game, (9, SignColumn));
        Assert.True(game.help.isFocused);
        table.Wait(.5f);

        // The first press only closes it, also when it is a double one.
        table.Tap(game.rollButton.Transform.Position2);
        table.Wait(.3f);
        table.Tap(game.rollButton.Transform.Position2);
        table.Wait(.5f);
        Assert.True(game.help.IsGone);
        Assert.False(game.Match.Turn.HasRolled);

        Roll(game);
        Assert.True(game.Match.Turn.HasRolled);
    }

    [Fact]
    public void Keys_begin_every_turn_with_a_roll_and_one_press_too_many_writes_nothing()
    {
        var game = Open();
        for (var turn = 0; turn < 4; turn++)
        {
            var player = game.turns.Current;
            // At first they only show where they are.
            if (turn < 2) Strike();
            for (var roll = 1; roll <= DiceTurn.MaxRolls; roll++)
            {
                Strike();
                // Counts down the rolls left, so after the last roll it is 0.
                Assert.Equal(DiceTurn.MaxRolls - roll, game.Match.Turn.Turns);
                table.Until(() => !game.rollingDice);
            }
            Strike();
            Assert.True(game.Match.Turn.CanChoose);
            Strike();
            // An open help bubble takes the fingers, so the tap on a category would be lost before
            // it is gone.
            table.Until(() => game.help.IsGone);
            Tap(game, ((int)game.Match.Sheet.GetAvailable(player)[0], (int)player));
            table.Until(() => game.turns.IsOpen && game.turns.Current != player);
        }

        // Looks up the current player at each call, so the same line serves both sides.
        void Strike() => table.World.Strike(game.turns.Current == Player.RED ? Key.Space : Key.Enter, then: .3f);
    }

    private FiveDiceController Open() =>
        table.Open<FiveDiceController>(game => game.turns.IsOpen);

    private void Roll(FiveDiceController game)
    {
        table.Tap(game.rollButton.Transform.Position2);
        // Gives the press time to start the roll; otherwise the dice would still count as lying
        // still.
        table.Wait(.1f);
        table.Until(() => !game.rollingDice);
    }

    /// <summary>Many people double every tap.</summary>
    private void Tap(FiveDiceController game, (int Row, int Column) place)
    {
        for (var i = 0; i < 2; i++)
        {
            table.Tap(game.places.InWorld(place));
            table.Wait(.2f);
        }
    }
}
