/*
 * Checks the rules of dots and boxes on small grids without a screen, and the bot's choice of a
 * line. Lines are picked by direction and column and drawn with DrawByHand, which returns the
 * boxes that line closed.
 */
using Harrowmint.NPlayers.DotsBoxes;
using BoxGrid = Harrowmint.NPlayers.DotsBoxes.Grid;

namespace Doravix.Games.Grid.Tests;

public class DotsAndBoxesTests
{
    [Fact]
    public void A_taken_box_completes_the_chain_behind_it_for_the_same_player()
    {
        // A corridor of three boxes, open only between them and at its left end.
        var match = new DotsBoxesMatch(new BoxGrid(1, 3), Player.RED);
        // Six horizontal lines and the right end make seven, and none closes a box. RED still gets
        // the boxes afterwards, so DrawByHand itself does not pass the turn.
        foreach (var line in match.Grid.Lines.Where(line => !line.IsVertical || line.ColumnId == 3))
        {
            Assert.Empty(match.DrawByHand(line));
        }

        // The last box now lacks one side, so the chain is taken from there.
        var boxes = match.DrawByHand(match.Grid.Lines.Single(line => line is { IsVertical: true, ColumnId: 2 }));

        Assert.Single(boxes);
        // While a chain is being completed no line may be drawn by hand; CompleteNext has to
        // finish it first.
        Assert.Throws<InvalidOperationException>(() => match.DrawByHand(match.Grid.Lines.First(line => !line.IsDrawn)));
        while (match.IsCompletingChain) match.CompleteNext();
        Assert.Equal(3, match.BoxesOf(Player.RED));
        Assert.True(match.IsOver);
        Assert.Equal(Player.RED, match.Winner);
    }

    [Fact]
    public void One_line_may_take_two_boxes()
    {
        var match = new DotsBoxesMatch(new BoxGrid(1, 2), Player.BLUE);
        var middle = match.Grid.Lines.Single(line => line is { IsVertical: true, ColumnId: 1 });
        foreach (var line in match.Grid.Lines.Where(line => line != middle)) match.DrawByHand(line);

        Assert.Equal(2, match.DrawByHand(middle).Count);
        Assert.Equal(2, match.BoxesOf(Player.BLUE));
        // Both boxes fall to the same line, so nothing is left to chain.
        Assert.False(match.IsCompletingChain);
    }

    [Fact]
    public void An_attentive_bot_takes_the_open_box()
    {
        var match = new DotsBoxesMatch(new BoxGrid(5, 5), Player.RED);
        var box = match.Grid.Boxes[12];
        foreach (var side in box.Sides.Skip(1)) match.DrawByHand(side);

        for (var seed = 0; seed < 20; seed++)
        {
            // With three sides drawn, only the first is missing. Both settings are at 1, so the
            // seed must not change the choice.
            Assert.Same(box.Sides[0], DotsBoxesBot.ChooseLine(match.Grid, new(FindThreeLiner: 1, AvoidTwoLiner: 1), new(seed)));
        }
    }
}
