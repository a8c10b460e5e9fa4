/*
 * Plays the bubble game for two, where whoever takes the last bubble loses. Tests reach a position
 * in one of two ways: Press calls the game's Pop directly, while Touch taps the screen and so
 * passes through the input checks too. Leave and Take build a late position by flipping bubbles
 * without the rules of a turn. Ending a turn with NewTurn closes input for a while, so most tests
 * wait for turns.IsOpen before they go on.
 */
using Harrowmint.Doravix.PopIt;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Puzzles.Tests;

public sealed class PopItTests
{
    private readonly MatchTable table = new(PopItGame.Gioco);
    private PopItGameController game = null!;

    // In an upper line, with the bubble 0 popped in an earlier turn. A bubble that is pressed again comes back.
    [Theory]
    [InlineData("12", "**....")]
    [InlineData("13", "*.....")]
    [InlineData("213", "***...")]
    [InlineData("1232", "***...")]
    [InlineData("1231", ".**...")]
    [InlineData("11", "......")]
    [InlineData("10", "*.....")]
    public void One_stretch_is_popped_and_its_ends_can_be_taken_back(string presses, string expected)
    {
        Open(null);
        Press(0, 0);
        // Ending the turn makes bubble 0 an old one. It can no longer be taken back, which the
        // case "10" relies on.
        game.NewTurn();
        table.Until(() => game.turns.IsOpen);

        // For example, "13" leaves only 1, as 3 does not touch it, and "213" grows at both ends.
        // In "1232" the 2 is in the middle and stays, while in "1231" the 1 is an end and comes
        // back.
        foreach (char press in presses) Press(0, press - '0');
        Press(1, 0);

        // Bubble 0 is always popped, so the expected text begins at bubble 1 and its sixth
        // character is not used.
        Assert.Equal("*" + expected[..5], Popped(0));
        // The other lines open again when nothing is popped here.
        Assert.Equal(expected.Contains('*') ? "......" : "*.....", Popped(1));
        Assert.True(game.CanPass);
        table.World.Close();
    }

    [Fact]
    public void Fingers_wait_for_their_turn_and_whoever_pops_the_last_bubble_loses()
    {
        Open(null);
        Player loser = game.turns.Current.Invert();
        Leave(1);
        table.Wait(.3f);
        // The next turn is not open yet, so this touch has to be ignored. The same touch counts
        // once the turn is open.
        Touch(0, 5);
        Assert.False(game.lines[0].buttons[5].IsPopped);

        table.Until(() => game.turns.IsOpen);
        Assert.Equal(loser, game.turns.Current);
        Touch(0, 5);
        table.Until(() => table.Match.winner is not null);

        Assert.Equal(loser.Invert().ToSeat(), table.Match.winner!.Value.ToSeat());
        table.World.Close();
    }

    [Fact]
    public void A_double_tap_does_not_take_its_bubble_back()
    {
        Open(null);
        Touch(0, 2);
        // The second tap comes about .1 seconds after the first and is ignored. After another half
        // second the same tap takes the bubble back.
        Touch(0, 2);
        Assert.Equal("..*...", Popped(0));
        table.Wait(.5f);
        Touch(0, 2);
        Assert.Equal("......", Popped(0));
        table.World.Close();
    }

    [Fact]
    public void Who_pops_all_that_is_left_and_passes_loses_too()
    {
        Open(null);
        Player loser = game.turns.Current;
        // Everything is popped and the turn is passed at once, so the player who did it loses
        // without the other one moving.
        Leave(0);
        table.Until(() => table.Match.winner is not null);

        Assert.Equal(loser.Invert().ToSeat(), table.Match.winner!.Value.ToSeat());
        table.World.Close();
    }

    [Fact]
    public void The_hard_bot_leaves_an_odd_number_of_single_bubbles()
    {
        Open(Difficolta.Hard);
        // Bubbles 2, 4 and 5 of the first line are left.
        foreach (PopItLine line in game.lines)
            foreach (PopItButton button in line.buttons)
                if (line != game.lines[0] || button.index is not (2 or 4 or 5)) Take(line, button);
        game.NewTurn();
        table.Until(() => game.turns.IsOpen);

        // The bot takes 4 and 5 together and leaves 2, the last bubble, to its rival. Taking 2
        // instead would leave a pair, from which the rival could pop one and pass on the last.
        Assert.Equal((1, "**.***"), (game.remainingButtons, Popped(0)));
        table.World.Close();
    }

    private void Open(Difficolta? against)
    {
        game = table.Open<PopItGameController>(game => game.turns.IsOpen, against);
    }

    /// <summary>Ends a turn in which all but the last bubbles of the first line were popped.</summary>
    private void Leave(int count)
    {
        // With 6 bubbles and a count of 1, the indices 0 to 4 are taken and only 5 stays.
        foreach (PopItLine line in game.lines)
            foreach (PopItButton button in line.buttons)
                if (line != game.lines[0] || button.index < line.buttons.Count - count) Take(line, button);
        game.NewTurn();
    }

    /// <summary>
    /// Flips the bubble and adds it to the line's list by hand, because Pop would allow only one
    /// stretch of one line in a turn.
    /// </summary>
    private static void Take(PopItLine line, PopItButton button)
    {
        button.Flip();
        line.poppedButtons.Add(button);
    }

    private void Press(int line, int index) => game.Pop(game.lines[line].buttons[index]);

    private void Touch(int line, int index)
    {
        table.Tap(game.lines[line].buttons[index].Transform.Position2);
        table.Wait(.1f);
    }

    private string Popped(int line) => string.Concat(game.lines[line].buttons.Select(button => button.IsPopped ? '*' : '.'));
}
