/*
 * Checks the view components by building small scenes in a headless world, playing the finger or
 * the clock, and reading sizes, offsets and events. `Run` lets a number of seconds pass and
 * `world.Step()` a single frame; much of what is asserted depends on how many frames lie between
 * two actions. `Button` and `Tap` are the common way to make and click a button.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.View;
using Harrowmint.Shared.View.ScrollSnap;
using Harrowmint.Shared.Views;

namespace Doravix.Shared.Tests;

public sealed class ViewTests
{
    private readonly World world = new();

    /// <summary>
    /// The half width stays 2.5, so the half height is 2.5 divided by the limited aspect. The upper
    /// limit is applied first and the lower one last: aspect .5 raised to .8 gives 3.125, and
    /// aspect 2 is cut to 1, then raised to 4, which gives .625.
    /// </summary>
    [Theory]
    [InlineData(.5f, 1, 0, 5)]
    [InlineData(2, 1, 0, 2.5f)]
    [InlineData(.5f, 1, .8f, 3.125f)]
    [InlineData(2, 1, 4, .625f)]
    public void The_camera_shows_the_wanted_width(float aspect, float most, float least, float halfHeight)
    {
        // The viewport is a fraction of the screen. Dividing a pixel size by the screen size gives
        // the camera the wanted aspect whatever the shape of the screen.
        var screen = new Vector2(Screen.Width, world.Screen.Height);
        var view = new Bounds(Vector2.Zero, new Vector2(aspect * 500, 500) / screen);
        Camera camera = new GameObject("eye").Add(new Camera { Viewport = view });
        camera.GameObject.Add(new GameScaler { MaxCameraAspect = most, MinCameraAspect = least });
        // No step is run in between: the height has to be right as soon as the scaler is in place.
        Assert.Equal(halfHeight, camera.HalfHeight, 3);
    }

    [Fact]
    public void A_run_of_clicks_breaks_at_a_pause_and_begins_anew_after_its_end()
    {
        var clicks = new MultiClickHandler(8);
        Assert.Equal(8, ClicksUntilTrigger());
        // The second full count shows that the eighth click also clears the run.
        Assert.Equal(8, ClicksUntilTrigger());
        // Five clicks are begun and then dropped. Had the pause not broken the run, three more
        // would be enough; instead the full eight are needed again.
        for (int i = 0; i < 5; i++) Assert.False(clicks.TriggersOnClick());
        Run(.6f);
        Assert.Equal(8, ClicksUntilTrigger());

        int ClicksUntilTrigger()
        {
            for (int i = 1; ; i++)
            {
                // Half a second between clicks still keeps a run together. This wait also comes
                // before the first click, so the pause after the five clicks above is 1.1 seconds
                // in all.
                Run(.5f);
                if (clicks.TriggersOnClick()) return i;
            }
        }
    }

    [Fact]
    public void A_nervous_finger_counts_once_even_while_the_game_stands_still()
    {
        // The button's hold-off must run on unscaled time, or the later taps would never be let
        // through.
        world.Clock.TimeScale = 0;
        (Bottone button, ButtonExtension extension) = Button("button");
        int pressed = 0;
        extension.OnPressed += () => pressed++;
        Tap(button);
        // The tap after .1 seconds is swallowed. The next one comes .3 seconds after the first and
        // counts.
        Run(.1f);
        Tap(button);
        Assert.Equal(1, pressed);
        Run(.2f);
        Tap(button);
        Assert.Equal(2, pressed);
        // With fast clicks allowed, two taps within the same frame both count, which takes the
        // total from 2 to 4.
        extension.allowFastClicks = true;
        Run(.2f);
        Tap(button);
        Tap(button);
        Assert.Equal(4, pressed);
    }

    [Fact]
    public void Only_the_latest_whitelist_counts_and_each_is_taken_back_by_itself()
    {
        Bottone a = Button("a").Button, b = Button("b").Button;
        // Blocking and whitelisting are static and nest like a stack: each `RestoreButtons` takes
        // back just the latest call. After the whitelist is gone the general block holds again,
        // and one restore too many throws. A test that left an entry behind would affect other
        // buttons in the process.
        ButtonExtension.DisableButtons();
        Assert.Equal((false, false), Works());
        ButtonExtension.WhitelistButton(b);
        Assert.Equal((false, true), Works());
        ButtonExtension.RestoreButtons();
        Assert.Equal((false, false), Works());
        ButtonExtension.RestoreButtons();
        Assert.Equal((true, true), Works());
        Assert.Throws<InvalidOperationException>(ButtonExtension.RestoreButtons);

        (bool, bool) Works()
        {
            // The change reaches `IsRunning` with the next frame, so a step comes before the
            // reading.
            world.Step();
            return (a.IsRunning, b.IsRunning);
        }
    }

    [Fact]
    public void A_thrown_list_glides_to_the_page_that_it_was_thrown_at()
    {
        Canvas canvas = Canvas.Create("canvas");
        UiBox window = canvas.Child("window", new() { Size = new(600, 400), Blocks = true });
        // Offset 600 is the first of the three scroll positions, so the list starts on page 0.
        // Pages lie 600 apart, the width of the window.
        UiBox content = window.Child("content", new() { Size = new(1800, 400), Offset = new(600, 0) });
        window.GameObject.Add(new ScrollView { Content = content, Horizontal = true, Vertical = false });
        HorizontalScrollSnap snap = window.GameObject.Add(new HorizontalScrollSnap { scrollPositions = [new(600, 0, 0), new(0, 0, 0), new(-600, 0, 0)] });
        var chosen = new List<int>();
        snap.OnSelect += chosen.Add;

        // A short but quick throw: the place alone would still belong to the first page.
        Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Touch);
        for (int i = 1; i <= 8; i++)
        {
            // One step per move spreads the 200 pixels over eight frames, which gives the throw
            // its speed.
            world.Step();
            world.Input.Move(finger, world.Screen.Center - new Vector2(i * 25, 0));
        }
        world.Input.Release(finger);
        Run(.5f);
        Assert.Equal([1], chosen);
        Assert.Equal(0, content.Transform.LocalPosition.X, 2);

        // Setting the index from code raises no `OnSelect`, so `chosen` keeps its single entry.
        snap.SetScrollIndex(2);
        Assert.Equal([1], chosen);
        // 300 lies exactly between the pages at 600 and 0; a tie goes to the lower index.
        Assert.Equal(0, snap.FindClosestIndex(new(300, 0, 0)));
    }

    [Fact]
    public void The_bar_shows_while_the_list_moves_and_for_a_second_after()
    {
        Canvas canvas = Canvas.Create("canvas");
        ScrollView list = Widgets.List(canvas, new() { Size = new(600, 400) });
        list.Content.Size = new(0, 4000);
        UiBox bar = canvas.Child("bar", new() { Offset = new(100, 0) });
        canvas.GameObject.Add(new ScrollViewAutoHide { scrollRect = list, scrollBar = bar });
        Run(.1f);
        // Hidden means pushed 30 units to the right of its place, from 100 to 130.
        Assert.Equal(130, bar.Offset.X);
        Scroll(1);
        Assert.Equal(100, bar.Offset.X, 2);
        Run(.9f);
        Assert.Equal(100, bar.Offset.X, 2);
        // A new movement starts the second afresh. The bar would otherwise be gone after the
        // following .9 seconds, as 2 seconds would have passed since the first scroll ended.
        Scroll(.2f);
        Run(.9f);
        Assert.Equal(100, bar.Offset.X, 2);
        Run(1);
        Assert.Equal(130, bar.Offset.X, 2);

        void Scroll(float seconds)
        {
            // Sixty steps make a second. Both scrolls together move the list by .36 of its range,
            // so it keeps moving the whole time.
            for (int i = 0; i < seconds * 60; i++)
            {
                list.NormalizedPosition -= new Vector2(0, .005f);
                world.Step();
            }
        }
    }

    private (Bottone Button, ButtonExtension Extension) Button(string name)
    {
        var thing = new GameObject(name);
        return (thing.Add(new Bottone()), thing.Add(new ButtonExtension()));
    }

    /// <summary>
    /// Down and up follow with no step between them, so a tap takes no time on the world's clock.
    /// </summary>
    private static void Tap(Bottone button)
    {
        button.OnPointerDown();
        button.OnPointerUp();
    }

    private void Run(float seconds) => HeadlessHost.Run(world, seconds);
}
