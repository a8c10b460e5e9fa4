/*
 * Plays key strokes into a headless world and checks which widgets react. Tests lay out toggles
 * through Add, which makes each one write its name into pressed when it changes; Strike then sends
 * the keys, and the order of names in pressed shows where the cursor went. The world, canvas and
 * list are fields, and xUnit builds a new instance for every test case, so nothing carries over.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

/// <summary>The interface without a mouse.</summary>
public sealed class KeyCursorTests
{
    /// <summary>
    /// Has to stay above canvas: field initialisers run in textual order, and Canvas.Create is
    /// handed no world.
    /// </summary>
    private readonly World world = new();
    private readonly Canvas canvas = Canvas.Create("canvas");
    private readonly List<string> pressed = [];

    [Fact]
    public void KeysWalkOverAPageAndPressWhatTheyReach()
    {
        Add("top", 0, 600);
        Add("left", -200, 0);
        Add("right", 200, 0);
        Add("below", 200, -400);
        Add("covered", 0, -800);
        // Lies over "covered", so the second Down finds nothing to go to and Space still presses
        // "below". From there W twice climbs over "right" to "top".
        canvas.Child("panel", new() { Offset = new(0, -800), Size = new(300), Blocks = true });
        // The first key only shows where one is.
        Strike(Key.Enter, Key.Enter, Key.Right, Key.Enter, Key.Down, Key.Down, Key.Space, Key.W, Key.W, Key.Enter);
        Assert.Equal(["left", "right", "below", "top"], pressed);
    }

    [Fact]
    public void ASliderTakesTheKeysAlongItsRail()
    {
        Slider slider = Widgets.Slider(canvas, new() { Size = new(500, 50) }, Palette.Green, max: 10);
        Add("below", 0, -300);
        // The first Down only shows the cursor. The sideways keys add up to 1 + 1 - 1 + 1 = 2, and
        // the next Down leaves the rail for the toggle.
        Strike(Key.Down, Key.Right, Key.Right, Key.Left, Key.Right, Key.Enter, Key.Down, Key.Enter);
        Assert.Equal(2, slider.Value, .001);
        Assert.Equal(["below"], pressed);
    }

    [Fact]
    public void AListBringsIntoViewWhatIsChosen()
    {
        ScrollView list = Widgets.List(canvas, new() { Size = new(1000, 1600) });
        list.Content.Size = new(0, 6000);
        for (int i = 0; i < 20; i++) Add($"{i}", 0, -150 - 300 * i, list.Content, new(.5f, 1));
        Strike(Key.Up);
        // Held for four seconds instead of struck, so the key has to repeat to run through the
        // rows to the last one.
        world.Input.Press(Key.Down);
        HeadlessHost.Run(world, 4);
        world.Input.Release(Key.Down);
        HeadlessHost.Run(world, 1);
        Strike(Key.Enter);
        Assert.Equal(["19"], pressed);
        Assert.Equal(0, list.NormalizedPosition.Y, .01);
    }

    [Fact]
    public void KeysGoOnWhereSomebodyHasScrolledTo()
    {
        ScrollView list = Widgets.List(canvas, new() { Size = new(1000, 1600) });
        list.Content.Size = new(0, 6000);
        for (int i = 0; i < 20; i++) Add($"{i}", 0, -150 - 300 * i, list.Content, new(.5f, 1));
        Strike(Key.Up);
        HeadlessHost.Run(world, 1);
        // The default is (0, 0), the bottom end. Content from 4400 to 6000 is then in view: rows
        // 15 to 19 show whole and row 14 ends just at the edge, which gives the range below.
        list.NormalizedPosition = default;
        HeadlessHost.Run(world, 1);
        Strike(Key.Down, Key.Enter);
        Assert.InRange(int.Parse(Assert.Single(pressed)), 14, 19);
    }

    [Fact]
    public void KeysLeaveAListOnlyAtItsEnd()
    {
        ScrollView list = Widgets.List(canvas, new() { Size = new(1000, 1600) });
        list.Content.Size = new(0, 6000);
        for (int i = 0; i < 10; i++) Add($"{i}", 0, -300 - 600 * i, list.Content, new(.5f, 1));
        Add("header", 0, 880);
        Strike(Key.Up, Key.Down, Key.Down, Key.Down, Key.Down, Key.Down, Key.Down, Key.Enter);
        // The row that six Downs reach is read back, not assumed. Were it 6, seven rounds of Up
        // and Enter would add 5 down to 0 and then the header.
        int rows = int.Parse(pressed[0]);
        for (int i = 0; i <= rows; i++) Strike(Key.Up, Key.Enter);
        Assert.Equal([.. Enumerable.Range(0, rows + 1).Reverse().Select(row => $"{row}"), "header"], pressed);
    }

    [Fact]
    public void UpLeadsToTheFarCornerWhenNothingElseIsThere()
    {
        Add("start", 0, 0);
        // Lies 480 to the side but only 80 up, and Up still has to take it.
        Add("corner", 480, 80);
        Strike(Key.Enter, Key.Up, Key.Enter);
        Assert.Equal(["corner"], pressed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhenAPageClosesTheKeysGoOnAtWhatOpenedIt(bool hasItsOwnCanvas)
    {
        Add("corner", 400, 800);
        Add("middle", 0, 0);
        GameObject page = (hasItsOwnCanvas ? Canvas.Create("page", order: 1) : canvas).Child("page", new() { Size = new(2000), Blocks = true }).GameObject;
        Add("below", 0, -300, page.Get<UiBox>());
        page.SetActive(false);
        Strike(Key.Enter, Key.Up);
        // The second visit shows that the way back is remembered anew each time the page opens.
        for (int visit = 0; visit < 2; visit++)
        {
            Strike(Key.Enter);
            page.SetActive(true);
            Strike(Key.Enter);
            page.SetActive(false);
            Strike(Key.Enter);
        }
        Assert.Equal(["corner", "below", "corner", "corner", "below", "corner"], pressed);
    }

    [Fact]
    public void OnAPageThatOpensByItselfKeysBeginThereAndNotAtWhatWasPressedBefore()
    {
        Add("exit", 400, 0);
        Strike(Key.Enter, Key.Enter);
        // The exit stays in view beside the page.
        Canvas page = Canvas.Create("page", order: 1);
        Add("continue", 0, -300, page.Child("page", new() { Size = new(500, 900), Blocks = true }));
        Strike(Key.Enter, Key.Enter);
        // The first two entries are not judged: the press made before the page opened, and the one
        // after it.
        Assert.DoesNotContain("exit", pressed.Skip(2));
        Assert.Contains("continue", pressed);
    }

    [Fact]
    public void DuringAMatchKeysPressNothingOfTheInterfaceUnlessAPageHasThem()
    {
        Add("exit", 0, 0);
        world.Input.KeysBelongToSeats = true;
        Strike(Key.Space, Key.Space, Key.Down, Key.Enter);
        Assert.Empty(pressed);
        // Until the loan is disposed of, the interface gets the keys although they still belong to
        // the seats.
        using (world.Input.Lend()) Strike(Key.Enter, Key.Enter);
        Assert.NotEmpty(pressed);
    }

    private void Add(string name, float x, float y, UiBox? parent = null, Vector2? anchor = null)
    {
        // A toggle changes on every press, in either direction, so pressing it again is recorded
        // again. List rows pass an anchor at the top middle, which makes negative y count down
        // from the top of the content.
        Toggle toggle = Widgets.Toggle(parent ?? canvas, new() { Anchor = anchor ?? new(.5f), Offset = new(x, y), Size = new(200, 100) });
        toggle.Changed += _ => pressed.Add(name);
    }

    private void Strike(params Key[] keys)
    {
        foreach (Key key in keys)
        {
            // Down for .05 seconds, short enough to count as one stroke and not to repeat; the
            // pause after the release lets the interface settle before the next key.
            world.Input.Press(key);
            HeadlessHost.Run(world, .05);
            world.Input.Release(key);
            HeadlessHost.Run(world, .3);
        }
    }
}
