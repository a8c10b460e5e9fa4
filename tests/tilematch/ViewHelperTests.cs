/*
 * Tests helpers of the view in a simulated World whose time moves only when a test steps it
 * through Wait. Most tests build a game object, let some steps pass and compare its state; the
 * icon and interceptor tests need no steps, and the wildcard test plays a whole small level on a
 * PlayTable.
 */
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Quillster.Mahjong.Game.Controller;
using Quillster.Mahjong.Game.View.Art;
using Quillster.Mahjong.Shared.View;
using Quillster.Mahjong.Tutorials.View;

namespace Doravix.TileMatch.Tests;

public sealed class ViewHelperTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance of the class for each test case, so each gets its
    /// own world, and Dispose closes it.
    /// </summary>
    private readonly World world = new(1);

    public void Dispose() => world.Close();

    /// <summary>A booster's tile and an icon of the same animal look like a pair and are none.</summary>
    [Fact]
    public void The_icons_of_a_board_differ_from_each_other_and_from_its_booster()
    {
        (BoosterName Name, string Animal)[] boosters =
            [(BoosterName.Horizontal, "Crab"), (BoosterName.Vertical, "Frog"), (BoosterName.Magnet, "Octopus"), (BoosterName.Switch, "Ghost"), (BoosterName.Fixer, "Bee")];
        foreach ((BoosterName name, string animal) in boosters)
        {
            // Equal pictures fall together in the set, so its count matches the number of icons
            // only if all of them differ.
            HashSet<Picture> shown = [.. Enumerable.Range(0, IconSets.Mahjong.Count).Select(number => BoosterArt.Icon(number, new(name)))];
            Assert.Equal(IconSets.Mahjong.Count, shown.Count);
            Assert.DoesNotContain(IconSets.ByName[animal], shown);
        }
    }

    [Fact]
    public void A_button_takes_no_second_press_for_half_a_second()
    {
        GameObject thing = new("Button"), on = new("on"), off = new("off");
        Bottone button = thing.Add(new Bottone());
        thing.Add(new ButtonSound { clickSound = Sounds.Tap, activeState = on, inactiveState = off });
        int taps = 0;
        button.callback.onTap.Wire(() => taps++);
        Wait(.1f);

        // Presses come at about 0, .3 and .6 s. The second is dropped and does not prolong the
        // pause, or the third, only .3 s later, would be dropped too.
        Press();
        Wait(.3f);
        Press();
        Assert.Equal((1, false, true), (taps, on.ActiveSelf, off.ActiveSelf));
        Wait(.3f);
        Press();
        Assert.Equal(2, taps);
        // Whoever comes back to a page finds its buttons working.
        thing.SetActive(false);
        // No time has passed since the last press, so switching off and on has to free the button,
        // not the half second.
        thing.SetActive(true);
        Assert.True(button.interactable);

        void Press()
        {
            button.OnPointerDown();
            button.OnPointerUp();
        }
    }

    [Theory]
    [InlineData(299.9, 400)]
    [InlineData(300, 0)]
    public void Short_pauses_do_not_end_a_session(double pause, float length)
    {
        var time = new StoppedClock();
        world.Provide(new DeviceClock(time));
        SessionTrackerView tracker = new GameObject("Tracker").Add(new SessionTrackerView());
        // Steps of the world do not move the stopped clock, so this tenth of a second is missing
        // from the expected 400.
        Wait(.1f);
        time.Now += TimeSpan.FromSeconds(400);
        world.Pause(true);
        time.Now += TimeSpan.FromSeconds(pause);
        world.Pause(false);
        // After 299.9 s away the session keeps its 400 s without the pause added; at exactly 300 s
        // it starts again from 0.
        Assert.Equal(length, tracker.sessionLength, .01f);
    }

    [Fact]
    public void A_caught_button_gets_its_listeners_back()
    {
        var button = new Bottone();
        var heard = new List<string>();
        button.callback.onTap.Wire(() => heard.Add("own"));
        var interceptor = new ButtonClickInterceptor(button, caught =>
        {
            heard.Add("caught");
            caught.ResetAndInvoke();
        });
        // The first call reaches the interceptor, whose handler restores the listener and runs it:
        // "caught", "own". The second reaches the listener alone: "own".
        interceptor.Invoke();
        interceptor.Invoke();
        Assert.Equal(["caught", "own", "own"], heard);
    }

    [Fact]
    public void A_magnet_gets_everything_in_the_end()
    {
        GameObject thing = new("Thing");
        thing.Transform.Position = new(300, -200, 0);
        thing.Add(new MagnetPullComponent()).PullTo(new(10, 20, 0), .02f, .94f, 1);
        Wait(1.1f);
        // Compared without tolerance, so the pull has to end exactly on the target and not just
        // near it.
        Assert.Equal(new System.Numerics.Vector2(10, 20), thing.Transform.Position2);
    }

    [Fact]
    public void A_board_without_a_pair_goes_on_with_wildcards()
    {
        using var table = new PlayTable(3);
        // Layer 0 is the floor and stays empty here; the four tiles lie on the layer above.
        table.Play(new Level("Lab", 1, """{ "layers": [{ "rows": [] }, { "rows": ["s _ s _ s _ s"] }], "goals": [] }"""));
        Level level = PlayTable.View.level!;
        int icon = 0;
        // Icons 0 to 3, one for each tile, so that no two match.
        foreach (IconTile tile in level.remainingTiles.Cast<IconTile>()) tile.iconNumber = icon++;
        PlayTable.View.StartFinishableCoroutine(ControllerSingletons.Instance<UnsolvableReplacerController>().ReplacerCo(2));
        table.Wait(3);
        Assert.Equal((2, false, 0), (level.remainingTiles.OfType<WildcardTile>().Count(), PlayTable.View.inputBlocked, level.reshufflesCount));
        // Copied first, because solving tiles changes the remaining ones during the loop. Two
        // wildcards each take one of the two standard tiles, which clears the board.
        foreach (Tile wildcard in level.remainingTiles.OfType<WildcardTile>().ToArray())
        {
            wildcard.FlipSelected();
            level.remainingTiles.First(tile => tile is StandardTile).FlipSelected();
            table.Wait(1);
        }
        Assert.Equal(Level.FinishReason.Success, level.finishReason);
    }

    /// <summary>
    /// Counts 60 steps to a second, so .3 s takes 18; a started step is run in full.
    /// </summary>
    private void Wait(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) world.Step();
    }

    private sealed class StoppedClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 1, 1, 12, 0, 0, TimeSpan.Zero);
        public override DateTimeOffset GetUtcNow() => Now;
    }
}
