/*
 * Plays dots and boxes through its controller by tapping lines on a table. Draw waits after each
 * tap until the turn is open again or the match is won, so tests can read the state directly
 * afterwards.
 */
using Harrowmint.NPlayers.DotsBoxes;

namespace Doravix.Games.Grid.Tests;

/// <summary>Dots and boxes as fingers meet it.</summary>
public class DotsBoxesMatchTests
{
    private readonly MatchTable table = new(DotsBoxesGame.Gioco);

    [Fact]
    public void A_box_and_the_chain_behind_it_go_to_who_closes_it_and_goes_on()
    {
        var game = table.Open<DotsBoxesController>(game => game.turns.IsOpen);

        // Three boxes in the upper row, open only between each other.
        var row = game.griglia.Boxes.Take(3).ToArray();
        // Neighbouring boxes share one side. Three boxes have 12 - 2 = 10 different sides, and
        // leaving out these two means eight are drawn without closing a box.
        Line[] between = [row[0].Sides.Intersect(row[1].Sides).Single(), row[1].Sides.Intersect(row[2].Sides).Single()];
        foreach (var line in row.SelectMany(box => box.Sides).Distinct().Except(between)) Draw(game, line);
        var closer = game.turns.Current;
        Draw(game, between[0]);

        Assert.Equal(closer, game.turns.Current);
        Assert.Equal(3, game.Match.BoxesOf(closer));
        Assert.Equal(3, game.GetPlayerScore(closer));
    }

    [Fact]
    public void A_match_against_the_bot_ends_when_all_boxes_are_taken()
    {
        var game = table.Open<DotsBoxesController>(Difficolta.Medium);
        while (!game.gameWon)
        {
            table.Until(() => game.turns.IsOpen || game.gameWon);
            // The match may have been won during the wait, and then no undrawn line would be left
            // to pick.
            if (!game.gameWon) Draw(game, game.griglia.Lines.First(line => !line.IsDrawn));
        }

        Assert.True(game.Match.IsOver);
        Assert.Equal(25, game.Match.BoxesOf(Player.RED) + game.Match.BoxesOf(Player.BLUE));
    }

    private void Draw(DotsBoxesController game, Line line)
    {
        table.Tap(game.lines.InWorld(line));
        // Right after the tap the turn can still be open from before, and the wait that follows
        // would end too early.
        table.Wait(.1f);
        table.Until(() => game.turns.IsOpen || game.gameWon);
    }
}
