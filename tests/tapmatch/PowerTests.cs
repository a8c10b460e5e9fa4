/*
 * Checks the three helps, back, complete and reshuffle, by pressing their buttons during a match.
 * Each test sets up a LevelTable, brings the stack into a certain state, presses a button and
 * compares the power's counters with the effect on stack and board. Waits matter, since a press
 * can be refused while a tile is flying or directly after another press. The last test ends the
 * program at random moments and compares what was saved.
 */
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View.Powers;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.TapMatch.Tests;

public sealed class PowerTests
{
    /// <summary>
    /// Places of the helps in powerViews; Power.FindAll lists them in the same order.
    /// </summary>
    private const int Back = 0, Complete = 1, Reshuffle = 2;

    /// <summary>
    /// Level 20 lies past every unlocking, so the difficulty alone decides. A gift fills an empty
    /// stock up to 1 and leaves the three saved backs as they are. The stocks are ready before
    /// Begin is called.
    /// </summary>
    [Theory]
    [InlineData(Difficolta.Easy, "3 1 1")]
    [InlineData(Difficolta.Medium, "3 1 0")]
    [InlineData(Difficolta.Hard, "3 0 0")]
    public void The_difficulty_decides_what_help_a_match_begins_with(Difficolta difficulty, string stocks)
    {
        var preferences = new Preferences();
        preferences.SetInt("TapMatch.Power.back.increasedCount", 3);
        preferences.SetInt("GameUser.64_TAPMATCH.levelNumber", 20);

        var table = new LevelTable(20, difficulty, preferences: preferences);

        Assert.Equal(stocks, string.Join(' ', Power.FindAll().Select(power => power.amount)));
        table.World.Close();
    }

    [Fact]
    public void Back_returns_the_last_tile_and_is_paid_only_if_it_did()
    {
        LevelTable table = new LevelTable(20).Begin();
        PowerView back = table.View.powerViews[Back];
        // Nothing is stacked yet, so this press must cost nothing.
        table.Press(back.Look.Available);
        Assert.Equal(1, back.power.amount);

        table.TapDifferent(2);
        // The place in entries need not tell the order of taps; stackedIndex does.
        Tile last = table.Level.stack.entries.MaxBy(entry => entry.stackedIndex)!.tile;
        table.Wait(1);
        table.Press(back.Look.Available);
        // Pressed at once, while the returned tile is still flying.
        table.Press(table.View.powerViews[Reshuffle].Look.Available);
        table.Wait(1);

        Assert.Contains(last, table.Level.accessibleTiles);
        Assert.Equal((1, 0), (table.Level.stack.entries.Count, back.power.amount));
        // It would have missed the tile on its way.
        Assert.Equal(1, table.View.powerViews[Reshuffle].power.amount);
        table.World.Close();
    }

    [Fact]
    public void Back_waits_for_the_last_tile_and_takes_no_other()
    {
        LevelTable table = new LevelTable(20).Begin();
        PowerView back = table.View.powerViews[Back];
        table.TapDifferent(1);
        table.Wait(1);
        table.TapDifferent(1);
        // The first tile has landed and the second is on its way. Back must neither catch the
        // flying tile nor fall back on the one that lies ready, so nothing is taken or paid.
        table.Wait(.2f);
        table.Press(back.Look.Available);

        Assert.Equal((2, 1), (table.Level.stack.entries.Count, back.power.amount));
        // Whoever tries again soon has it.
        table.Wait(.25f);
        table.Press(back.Look.Available);
        Assert.Equal((1, 0), (table.Level.stack.entries.Count, back.power.amount));
        table.World.Close();
    }

    [Fact]
    public void Complete_fetches_what_a_triple_lacks_from_anywhere()
    {
        LevelTable table = new LevelTable(300).Begin();
        int tiles = table.Level.allTiles.Count;
        table.TapDifferent(3);
        table.Press(table.View.powerViews[Complete].Look.Available);
        table.Wait(2);

        // Three tiles were tapped and two more fetched from the board to complete one triple,
        // which makes five fewer on the board. The triple leaves the stack, and two of the three
        // tapped tiles remain.
        Assert.Equal((2, tiles - 5), (table.Level.stack.entries.Count, table.Level.allTiles.Count));
        table.World.Close();
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(6, true)]
    public void Reshuffling_warns_when_no_deal_can_help(int stacked, bool warns)
    {
        LevelTable table = new LevelTable(300).Begin();
        PowerView reshuffle = table.View.powerViews[Reshuffle];
        table.TapDifferent(stacked);
        table.Wait(1);

        // With three stacked tiles this press reshuffles at once. With six it only shows the
        // warning and charges nothing; a later press confirms and pays.
        table.Press(reshuffle.Look.Available);
        // The second half of a double tap asks for nothing.
        table.Press(reshuffle.Look.Available);
        Assert.Equal((warns ? 1 : 0, warns), (reshuffle.power.amount, reshuffle.Look.Tooltip.IsActive));
        table.Wait(.5f);
        if (warns) table.Press(reshuffle.Look.Available);
        Assert.Equal(0, reshuffle.power.amount);
        table.Wait(2);
        // After the warned case the stack is beyond help, so there is no win to play out.
        if (warns) return;

        // Solution is read after the reshuffle, so it must describe the new deal.
        foreach (Tile tile in table.Solution) table.Tap(tile);
        table.Until(() => table.Match.outcome == GameFinishedState.SINGLE_WIN);
        table.World.Close();
    }

    [Fact]
    public void A_card_buys_one_more_use()
    {
        // On Hard the match begins without a complete, so the first press has to be paid for with
        // the single card.
        LevelTable table = new LevelTable(300, Difficolta.Hard, ads: new Cards(1)).Begin();
        PowerView complete = table.View.powerViews[Complete];
        table.TapDifferent(1);

        // These are the uses expected after each press: the first spends the card, the second
        // finds none left and changes nothing.
        foreach (int uses in new[] { 1, 1 })
        {
            table.Press(complete.Look.Available);
            table.Wait(2);
            Assert.Equal((0, uses), (complete.power.amount, complete.power.usedCount));
        }

        Assert.True(complete.Look.AddNoVideo.IsActive);
        table.World.Close();
    }

    /// <summary>The keys' pointer jumps to the buttons when no tile is left, and whoever hammers has not stopped yet.</summary>
    [Fact]
    public void No_help_is_wasted_once_the_last_tile_is_taken()
    {
        LevelTable table = new LevelTable(20).Begin();
        foreach (Tile tile in table.Solution) table.Tap(tile);
        // Ten strikes .2 apart cover the time in which the last tiles fly and the win is declared.
        for (int i = 0; i < 10; i++) table.World.Strike(Key.Space, then: .2f);
        table.Until(() => table.Match.outcome == GameFinishedState.SINGLE_WIN);
        Assert.All(Power.FindAll(), static power => Assert.Equal((1, 0), (power.amount, power.usedCount)));
        table.World.Close();
    }

    /// <summary>Whenever the program dies, the next start finds what the player had at that moment.</summary>
    [Fact]
    public void Nothing_is_lost_or_given_twice_when_the_program_dies()
    {
        var folder = new AppFolder();
        var preferences = new Preferences(folder);
        preferences.SetInt("GameUser.64_TAPMATCH.levelNumber", 20);
        // The fixed seed makes every run repeat the same lives, so a failure can be reproduced.
        var random = new Random(5);
        for (int life = 0; life < 25; life++)
        {
            var table = new LevelTable(0, (Difficolta)random.Next(3), life, preferences, new Cards(random.Next(3)));
            table.Begin();
            int moves = random.Next(60);
            foreach (Tile tile in table.Solution.Take(moves))
            {
                if (random.Next(12) == 0) table.Press(table.View.powerViews[random.Next(3)].Look.Available);
                table.Wait(random.NextSingle() * .2f);
                // A help pressed earlier may have taken this tile, covered it or blocked the
                // input, so the prepared solution is followed only where it still applies.
                if (!table.View.inputBlocked && table.Level.accessibleTiles.Contains(tile)) table.Tap(tile);
            }
            string before = Possessions();
            table.World.Close();

            // What lies in memory only is gone.
            preferences = new(folder);
            // A new world becomes the current one, so Possessions now reads from the reloaded
            // preferences.
            new World().Provide(preferences);
            Assert.Equal(before, Possessions());
            World.Current.Close();
        }
    }

    /// <summary>
    /// Gives for example "20 1-0 1-1 0-0". Both counters are listed because the amount alone would
    /// hide a gift booked twice and used twice.
    /// </summary>
    private static string Possessions() =>
        $"{TapMatchUser.instance.currentLevelNumberUncapped} {string.Join(' ', Power.FindAll().Select(power => $"{power.increasedCount}-{power.usedCount}"))}";
}
