/*
 * Tests the ready-made widgets, the grid and the label by using them as a player would. Click and
 * Type send input and step the world; the tests then read the widget's state, its events or the
 * pieces of text it draws. Sizes are chosen so that expected places can be worked out from the
 * canvas middle, at (540, 960) on the screen. The last test measures memory instead and keeps a
 * busy interface running for many frames.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class UiWidgetTests
{
    private readonly World world = new();
    private readonly Canvas canvas = Canvas.Create("canvas");

    [Fact]
    public void ASliderFollowsTheFingerFromEndToEndAlsoInAScrollView()
    {
        ScrollView list = Widgets.List(canvas, new() { Size = new(1000) });
        list.Content.Size = new(0, 3000);
        Slider slider = Widgets.Slider(list.Content, new() { Anchor = new(.5f, 1), Offset = new(0, -100), Size = new(500, 50) }, Palette.Green, max: 10);
        var heard = new List<float>();
        slider.Changed += heard.Add;
        // The list's upper edge is at 1460 and the slider hangs 100 below it, so this is the
        // slider's middle and gives 5 of 10.
        Finger finger = world.Input.Press(new(540, 1360), FingerSource.Mouse);
        world.Step();
        // Goes past the right end, which holds the value at 10, and 160 downwards, which would
        // scroll the list if the slider did not keep the finger.
        world.Input.Move(finger, new(900, 1200));
        world.Step();
        Assert.Equal([5, 10], heard);
        Assert.Equal(0, list.Content.Offset.Y);
        slider.SetValue(0, tells: false);
        Assert.Equal(2, heard.Count);
        // The rail begins at -250, and the knob's centre stops 25 short of its end.
        Assert.Equal(-225, slider.Knob!.Transform.LocalPosition.X);
    }

    [Fact]
    public void AKnobIsTakenByTheEdgeThatReachesOverItsRail()
    {
        Slider slider = Widgets.Slider(canvas, new() { Size = new(500, 50) }, Palette.Green, value: 1);
        // The rail ends at 790, so this point lies 14 beyond it, where only the knob can be hit.
        Finger finger = world.Input.Press(new(804, 960), FingerSource.Mouse);
        world.Step();
        world.Input.Move(finger, new(540, 960));
        world.Step();
        Assert.Equal(.5f, slider.Value);
    }

    [Fact]
    public void OfSeveralTabsOneIsChosen()
    {
        var group = new ToggleGroup();
        Toggle first = Widgets.Tab(canvas, new() { Offset = new(-200, 0) }, "A", group, on: true), second = Widgets.Tab(canvas, new() { Offset = new(200, 0) }, "B", group);
        Click(740, 960);
        Assert.Equal((false, true), (first.IsOn, second.IsOn));
        // A second click on the chosen tab must not switch it off, or the group would be left
        // without one.
        Click(740, 960);
        Assert.Same(second, group.On);
    }

    [Fact]
    public void ADoubleClickTurnsASwitchOnce()
    {
        Toggle toggle = Widgets.Toggle(canvas, new() { Size = new(200, 100) });
        Click(540, 960);
        Click(540, 960);
        Assert.True(toggle.IsOn);
        // The second click came within a few frames and was ignored; after half a second a click
        // counts again.
        HeadlessHost.Run(world, .5);
        Click(540, 960);
        Assert.False(toggle.IsOn);
    }

    [Fact]
    public void AGridFollowsItsChildren()
    {
        UiBox box = canvas.Child("grid", new() { Size = new(320, 0), Pivot = new(.5f, 1) });
        GridLayout grid = box.GameObject.Add(new GridLayout { Cell = new(100, 50), Spacing = new(10) });
        UiBox[] cells = [.. Enumerable.Range(0, 5).Select(i => box.Child($"{i}", new()))];
        world.Step();
        // Three cells of 100 with two gaps of 10 fill the width of 320. The third cell therefore
        // starts at 220, the fourth in a new row 60 lower, and two rows with a gap are 110 high.
        Assert.Equal((new(220, 0), new Vector2(0, -60), 110), (Corner(cells[2]), Corner(cells[3]), box.Extent.Y));
        cells[4].Transform.SetAsFirstSibling();
        cells[0].GameObject.SetActive(false);
        world.Step();
        // Order follows the siblings, and the inactive cell takes no place: 4, 1 and 2 fill the
        // first row, and 3 begins the second.
        Assert.Equal((Vector2.Zero, new(110, 0), new Vector2(0, -60)), (Corner(cells[4]), Corner(cells[1]), Corner(cells[3])));
        grid.Columns = 4;
        grid.Arrange();
        // A set number of columns wins over the width: four need 430, yet all four active cells
        // stand in one row.
        Assert.Equal(50, box.Extent.Y);

        Vector2 Corner(UiBox cell) => cell.WorldCorners.UpperLeft - box.WorldCorners.UpperLeft;
    }

    [Fact]
    public void AFieldTakesWhatIsTypedWhileItIsActive()
    {
        InputField field = Widgets.Field(canvas, new() { Size = new(600, 90) }, maxLength: 5);
        string submitted = "";
        field.Submitted += text => submitted = text;
        // The field is not active yet, so these letters must not reach it.
        Type("no");
        Click(540, 960);
        // Seven letters are cut to the five allowed, "<b>xy"; the tag counts as plain text. Left
        // puts the cursor before the y, where backspace removes the x and "!" takes its place.
        Type("<b>xyz");
        world.Input.Press(Key.Left);
        world.Step();
        Type("\b!");
        Assert.Equal("<b>!y", field.Text);
        Type("\r");
        Assert.Equal((field.Text, false), (submitted, field.IsActive));
        Click(540, 960);
        Click(100, 100);
        Assert.False(field.IsActive);
    }

    [Fact]
    public void RichTextBreaksAtWordsAndKnowsItsLinks()
    {
        Label label = canvas.Child("text", new() { Size = new(400, 400) }).GameObject.Add(new Label { Wraps = true, Align = TextAlign.Left, Height = 1, Size = 40 });
        // Link names come with and without quotes, and a lone "&" and "<3" must remain text.
        label.Text = "I agree to <link=t><b>the terms</b></link> & <3 <link=\"p\">privacy policy of the makers</link>\nEnd";
        TextRenderer[] pieces = [.. label.GameObject.AllInChildren<TextRenderer>().Where(p => p.Enabled)];
        Assert.Equal("I agree to the terms & <3 privacy policy of the makers End", string.Join(' ', pieces.Select(p => p.Text.Trim())));
        // The box is 400 wide around the middle, so its right edge is at 200; one unit is left for
        // rounding.
        Assert.All(pieces, p => Assert.True(p.Bounds.Max.X < 201));
        Assert.Equal(TextStyle.Bold, pieces.First(p => p.Text.StartsWith("the")).Style);
        foreach ((string word, string? link) in new[] { ("I agree", null), ("the", "t"), ("privacy", "p"), ("End", null) })
            Assert.Equal(link, label.LinkAt(world.Screen.Center + pieces.First(p => p.Text.Trim().StartsWith(word)).Transform.Position2));
    }

    [Fact]
    public void AMarkBehindASpaceNeverBeginsALine()
    {
        Label label = canvas.Child("text", new() { Size = new(400, 400) })
            .GameObject.Add(new Label { Wraps = true, Size = 40, Text = "Personne d’autre ? Vraiment personne ? Alors je joue !" });
        // French puts a space before "?" and "!", so many widths are tried to bring a possible
        // break to those spaces.
        for (int width = 240; width < 900; width += 20)
        {
            label.Get<UiBox>()!.Size = new(width, 400);
            Assert.All(label.GameObject.AllInChildren<TextRenderer>().Where(p => p.Enabled), p => Assert.True(char.IsLetter(p.Text[0]), p.Text));
        }
    }

    [Fact]
    public void TextThatWrapsShrinksUntilItsBoxHoldsIt()
    {
        Label label = canvas.Child("text", new() { Size = new(300, 100) }).GameObject.Add(new Label { Wraps = true, Size = 40, Text = "Saint-Vincent-et-les-Grenadines a gagné" });
        // The lower bound asks for more than one line and keeps the text from shrinking further
        // than it needs to.
        Assert.InRange(label.TextSize.Y, 60, 115);
        Assert.InRange(label.TextSize.X, 200, 300);
    }

    [Fact]
    public void AFrameOfAnIdleInterfaceAllocatesNothing()
    {
        ScrollView list = Widgets.List(canvas, new() { Size = new(1000) });
        list.Content.GameObject.Add(new GridLayout { Cell = new(300, 200) });
        for (int i = 0; i < 30; i++) Widgets.Button(list.Content, new(), Palette.Green, "GO");
        Widgets.Toggle(canvas, new() { Size = new(100, 50) });
        new GameObject("stick").Add(new SeatControl { Seat = Seat.Red, Kind = ControlKind.Stick, ShowKeys = true });
        // The key and the finger below stay down for the whole measurement, so it covers frames
        // with input and a list being dragged.
        world.Input.Press(Key.W);
        Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Mouse);
        long allocated = long.MaxValue;
        // The least of several rounds: the first ones still compile, and a collection in between counts what a thread only has in reserve.
        for (int round = 0; round < 5; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            // Sixty frames a round; a single round without any allocation is enough to pass.
            for (int i = 0; i < 60; i++) Wiggle(i);
            allocated = Math.Min(allocated, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, allocated);

        void Wiggle(int i)
        {
            // Swings between the middle and 100 above it, so the finger moves in nearly all
            // frames.
            world.Input.Move(finger, world.Screen.Center + new Vector2(0, i % 2 * 100));
            world.Step();
        }
    }

    /// <summary>
    /// Press and release each get a step of their own, so the widget sees two separate frames.
    /// </summary>
    private void Click(float x, float y)
    {
        Finger finger = world.Input.Press(new(x, y), FingerSource.Mouse);
        world.Step();
        world.Input.Release(finger);
        world.Step();
    }

    /// <summary>
    /// All letters arrive within one step, so the receiver has to handle several per frame, in
    /// order.
    /// </summary>
    private void Type(string text)
    {
        foreach (char c in text) world.Input.Type(c);
        world.Step();
    }
}
