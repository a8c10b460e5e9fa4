/*
 * Checks the rules of five dice without a screen: scoring, the course of a turn, the score sheet
 * and the bot's plan. Dice are written as strings of digits that Parse turns into numbers, and
 * Show puts such dice into a match in place of a roll.
 */
using Harrowmint.NPlayers.FiveDice;

namespace Doravix.Games.Grid.Tests;

public class FiveDiceTests
{
    /// <summary>
    /// The numbers follow the order of the scores. 66616 gives 4 * 6 = 24 for the sixes and the sum
    /// 25 in the seventh and eighth. 33333 gets nothing in the ninth, and four in a row, as in
    /// 12346, nothing in the tenth.
    /// </summary>
    [Theory]
    [InlineData("33333", "0 0 15 0 0 0 15 15 0 0 50")]
    [InlineData("25525", "0 4 0 0 15 0 19 0 25 0 0")]
    [InlineData("62435", "0 2 3 4 5 6 0 0 0 40 0")]
    [InlineData("12345", "1 2 3 4 5 0 0 0 0 40 0")]
    [InlineData("12346", "1 2 3 4 0 6 0 0 0 0 0")]
    [InlineData("66616", "1 0 0 0 0 24 25 25 0 0 0")]
    [InlineData("11223", "2 4 3 0 0 0 0 0 0 0 0")]
    public void Dice_are_scored_in_every_category(string dice, string expected)
    {
        var scores = FiveDiceScoring.GetScores(Parse(dice));

        Assert.Equal(expected, string.Join(' ', scores.Values));
    }

    /// <summary>
    /// 11234 is worth 2 in both categories, and 33456 is worth 0 in both; the later one wins each
    /// time.
    /// </summary>
    [Theory]
    [InlineData("12346", Score.TWOS, 2)]
    [InlineData("11234", Score.TWOS, 2)]
    [InlineData("33456", Score.TWOS, 0)]
    [InlineData("11134", Score.ONES, 3)]
    public void The_later_of_equal_categories_is_the_biggest(string dice, Score category, int value) =>
        Assert.Equal((category, value), FiveDiceScoring.GetBiggestScore([Score.ONES, Score.TWOS], Parse(dice)));

    [Fact]
    public void A_turn_has_three_rolls_with_dice_held_between_them()
    {
        var random = new Random(3);
        var turn = new DiceTurn();
        Assert.False(turn.CanChoose);
        Assert.Throws<InvalidOperationException>(() => turn.SetHeld(0, true));

        turn.Roll(random);
        var kept = turn.Values[0];
        turn.SetHeld(0, true);
        for (var die = 1; die < DiceTurn.Dices; die++) turn.SetHeld(die, true);
        // With all dice held there is nothing to roll, although two rolls are left.
        Assert.False(turn.CanRoll);
        for (var die = 1; die < DiceTurn.Dices; die++) turn.SetHeld(die, false);
        turn.Roll(random);
        turn.Roll(random);

        Assert.Equal(kept, turn.Values[0]);
        Assert.False(turn.CanRoll);
        Assert.True(turn.CanChoose);
        turn.Finish();
        Assert.Throws<InvalidOperationException>(() => turn.Roll(random));
        Assert.Throws<InvalidOperationException>(turn.Finish);
    }

    [Fact]
    public void A_category_is_written_once_even_with_nothing()
    {
        var match = new FiveDiceMatch([Player.RED, Player.BLUE], Player.RED);
        match.Turn.Show(Parse("12346"));
        // A category that gives 0 is used up all the same.
        Assert.Equal(0, match.Choose(Score.FIVEDICE));
        match.ChangeTurn(Player.RED);
        match.Turn.Show(Parse("33333"));

        Assert.DoesNotContain(Score.FIVEDICE, match.Sheet.GetAvailable(Player.RED));
        Assert.Throws<InvalidOperationException>(() => match.Choose(Score.FIVEDICE));
        // The refused choice above leaves the turn open, so another category can still be written.
        Assert.Equal(15, match.Choose(Score.EQUAL4));
        Assert.Equal(15, match.Sheet.GetTotal(Player.RED));
        Assert.Equal(0, match.Sheet.GetTotal(Player.BLUE));
    }

    [Fact]
    public void A_strong_bot_makes_the_best_of_its_rolls_and_a_weak_one_the_worst()
    {
        var (strongSixes, weakSixes) = (0, 0);
        for (var seed = 0; seed < 50; seed++)
        {
            var strong = FiveDiceBot.PlanTurn([Score.SIXES], strength: 1, new(seed));
            var weak = FiveDiceBot.PlanTurn([Score.SIXES], strength: 0, new(seed));

            strongSixes += strong.Target.Count(face => face == 6);
            weakSixes += weak.Target.Count(face => face == 6);
            Assert.All(strong.RollsNeeded, rolls => Assert.InRange(rolls, 1, DiceTurn.MaxRolls));
        }

        // A die shows a six in one of three rolls at 42 %, and in all of them at 0.5 %.
        Assert.InRange(strongSixes, 80, 130);
        Assert.InRange(weakSixes, 0, 5);
    }

    /// <summary>
    /// Subtracting the character '0' turns a digit into its number: '3' - '0' = 3.
    /// </summary>
    private static int[] Parse(string dice) => [.. dice.Select(face => face - '0')];
}
