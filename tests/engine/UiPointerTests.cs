/*
 * Tests which element a press reaches and what that element, or a ScrollView around it, makes of
 * it. Press, Release and Drag feed world.Input and then step the world, because events are handed
 * out during a step. Listener notes the events it hears in order, and the tests compare that whole
 * record, which keeps growing over a test. Screen points count from the lower left of 1080 x 1920,
 * so an element at the canvas middle is pressed at (540, 960).
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class UiPointerTests
{
    private readonly World world = new();
    private readonly Canvas canvas = Canvas.Create("canvas");

    [Fact]
    public void ThePressedElementHearsEverythingAndTheGameKnowsThatThePressIsTaken()
    {
        // An offset of 100 from the middle puts the button's centre at 640 on the screen.
        Listener button = Add(canvas, "button", new() { Offset = new(100, 0) });
        Finger finger = Press(640, 960);
        Assert.True(finger.IsOnInterface);
        Assert.Null(world.Input.Pointer);
        Release(finger);
        Assert.Equal("down up click", button.Heard);

        // The first of the two moves, to 770, already leaves the 100 wide button, so "exit" comes
        // between the two drags and no click follows.
        Drag(Press(640, 960), new(900, 960));
        Assert.Equal("down up click down begin drag exit drag up end", button.Heard);
        // Nothing lies there, so this press is left to the game.
        Assert.False(Press(100, 100).IsOnInterface);
    }

    /// <summary>A screen of 1080 pixels, on which nobody's finger lies still to the pixel.</summary>
    [Theory]
    [InlineData(0, "down begin drag drag up click end")]
    [InlineData(120, "down begin drag drag up click end")]
    [InlineData(480, "down up click")]
    public void AFingerMayTrembleMoreWhereTheDotsAreFine(float dotsPerInch, string expected)
    {
        Listener button = Add(canvas, "button", new());
        world.Screen.Resize(1920, pixelScale: 1);
        world.Screen.DotsPerInch = dotsPerInch;
        // The finger ends 30 pixels away but still on the button, so even a drag clicks. At 480
        // dots per inch that is a sixteenth of an inch and no drag; at 120 the first 15 pixels, an
        // eighth of an inch, already begin one. A density of 0 behaves like the coarse screen.
        Drag(Press(540, 960), new(570, 960));
        Assert.Equal(expected, button.Heard);
    }

    [Fact]
    public void TheFarPlayersTurnedElementsAreHitWhereTheyAreSeen()
    {
        UiBox far = canvas.Child("far", new UiBox()).Span();
        far.Transform.LocalAngle = 180;
        Listener button = Add(far, "button", new() { Anchor = Vector2.Zero, Pivot = Vector2.Zero, Size = new(200, 100) });
        // Anchored at the lower left of a layer turned by 180 degrees, the button is seen at the
        // upper right, from 880 to 1080 and from 1820 to 1920. The second point is where it would
        // lie without the turn; the third misses its edge by 10.
        Assert.Same(button.Get<UiBox>(), world.Ui.Hit(new(1070, 1910)));
        Assert.Null(world.Ui.Hit(new(10, 10)));
        Assert.Null(world.Ui.Hit(new(870, 1910)));
    }

    [Fact]
    public void WhatIsInFrontIsHitUnlessItLetsPressesThrough()
    {
        Listener below = Add(canvas, "below", new());
        UiBox cover = canvas.Child("cover", new() { Size = new(500), Blocks = true });
        CanvasGroup group = cover.GameObject.Add<CanvasGroup>();
        Assert.Same(cover, world.Ui.Hit(world.Screen.Center));
        // A group that is not interactable still covers what lies behind it; only clearing
        // BlocksRays lets presses through.
        group.Interactable = false;
        Assert.Same(cover, world.Ui.Hit(world.Screen.Center));
        group.BlocksRays = false;
        Assert.Same(below.Get<UiBox>(), world.Ui.Hit(world.Screen.Center));

        Canvas front = Canvas.Create("front", order: 1);
        Listener top = Add(front, "top", new());
        Assert.Same(top.Get<UiBox>(), world.Ui.Hit(world.Screen.Center));
        // Unlike the group above, a canvas that is not interactable is passed over, and the hit
        // falls to the canvas behind it.
        front.Interactable = false;
        Assert.Same(below.Get<UiBox>(), world.Ui.Hit(world.Screen.Center));
        below.Transform.LocalScale = Vector3.Zero; // squeezed away by an animation
        Assert.Null(world.Ui.Hit(world.Screen.Center));
    }

    [Fact]
    public void APressBesideTheScreenCountsForWhatFillsItAndNeverForAButton()
    {
        Listener half = Add(canvas, "half", new() { AnchorMin = Vector2.Zero, AnchorMax = new(.5f, 1), Size = Vector2.Zero });
        // Reaches over the left edge, from -100 to 100, so merely moving an outside press to the
        // nearest screen point would hit it.
        Listener button = Add(canvas, "button", new() { Anchor = new(0, .5f), Size = new(200) });
        Release(Press(-300, 500));
        Assert.Equal("down up click", half.Heard);
        // To the right of the screen nothing fills the edge, as the other element covers only the
        // left half.
        Assert.False(Press(1300, 500).IsOnInterface);
        Release(Press(-300, 960));
        Assert.Equal("", button.Heard);
    }

    [Fact]
    public void OnlyTheLeftMouseButtonPressesAndNoneReachesWhatLiesBehind()
    {
        Listener button = Add(canvas, "button", new());
        // The left button, 0, comes last, so the record is still empty while the other two are
        // checked.
        for (int i = 2; i >= 0; i--)
        {
            Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Mouse, button: i);
            world.Step();
            Assert.True(finger.IsOnInterface);
            Release(finger);
            Assert.Equal(i == 0 ? "down up click" : "", button.Heard);
        }
    }

    [Fact]
    public void APressThatIsTakenAwayClicksNothing()
    {
        Listener button = Add(canvas, "button", new());
        Press(540, 960);
        world.Input.LetGo();
        world.Step();
        Assert.Equal("down exit up", button.Heard);
        Finger finger = Press(540, 960);
        // Switching the object off while it is held must end the press too: the element still
        // hears "exit" and "up", so it does not stay pressed.
        button.GameObject.SetActive(false);
        Release(finger);
        Assert.Equal("down exit up down exit up", button.Heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OfTwoWhoLetGoAtOnceTheFirstMayShutTheOtherOut(bool lends)
    {
        Listener first = Add(canvas, "first", new() { Offset = new(-200, 0) }), second = Add(canvas, "second", new() { Offset = new(200, 0) });
        first.Clicked = () => _ = lends ? world.Input.Lend() : world.Input.Block();
        Finger one = Press(340, 960), other = Press(740, 960);
        // Released without a step, so both releases fall into the step that Release(one) takes.
        // The first element is still served first, though its finger was let go later, and its
        // click takes the second press away.
        world.Input.Release(other);
        Release(one);
        Assert.Equal(("down up click", "down exit up"), (first.Heard, second.Heard));
    }

    [Fact]
    public void ADragOnAnElementScrollsTheListAroundItAndClicksNothing()
    {
        (ScrollView view, Listener card) = List();
        Finger finger = Press(540, 960);
        Drag(finger, new(540, 1100), release: false);
        Assert.Equal(140, view.Content.Offset.Y, 40f); // less the way before it counted as a drag
        // Another 200 units in a single step give the list the speed with which it is thrown on
        // release.
        world.Input.Move(finger, new(540, 1300));
        world.Step();
        Release(finger);
        Assert.DoesNotContain("click", card.Heard);

        float thrown = view.Content.Offset.Y;
        Assert.True(view.Velocity.Y > 500);
        for (int i = 0; i < 10; i++) world.Step();
        Assert.True(view.Content.Offset.Y > thrown + 50);
        Add(view.Content, "next card", new() { Size = new(800, 2000) });
        Press(540, 960);
        Assert.Equal(Vector2.Zero, view.Velocity); // a finger stops the list, whatever comes under it
    }

    [Fact]
    public void AListFollowsAThumbThatBeganAcrossIt()
    {
        (ScrollView view, Listener card) = List();
        Finger finger = Press(540, 960);
        // Mostly sideways, 80 across and 30 up: a drag that begins like this must not be lost to
        // the list for good.
        Drag(finger, new(620, 990), release: false);
        Drag(finger, new(640, 1400), release: false);
        Assert.Equal(400, view.Content.Offset.Y, 60f);
        Drag(Press(800, 1000), new(800, 1100));
        world.Input.Move(finger, new(640, 1100));
        world.Step();
        // About 400, plus 100 from the other thumb, less the 300 this one moves back, gives 200;
        // the wide tolerance allows for ways that do not count.
        Assert.Equal(200, view.Content.Offset.Y, 90f); // the other thumb has come and gone
        Release(finger);
        Assert.DoesNotContain("click", card.Heard);
    }

    [Fact]
    public void AListStretchesBeyondItsEndAndComesBack()
    {
        (ScrollView view, _) = List();
        Finger finger = Press(540, 1100);
        Drag(finger, new(540, 600), release: false);
        // The finger pulls 500 past the beginning; the list gives way, but by less than the finger
        // moved.
        Assert.InRange(view.Content.Offset.Y, -400, -50);
        Release(finger);
        for (int i = 0; i < 90; i++) world.Step();
        Assert.Equal((0, 1), (view.Content.Offset.Y, view.NormalizedPosition.Y));

        world.Input.MoveMouse(new(540, 960));
        world.Input.TurnWheel(new(0, -100));
        for (int i = 0; i < 90; i++) world.Step();
        // A turn far too large stops exactly at the end: content of 2000 less a window of 1000.
        Assert.Equal((1000, 0), (view.Content.Offset.Y, view.NormalizedPosition.Y));
    }

    /// <summary>
    /// The first case holds the finger still, so it remains a click; the second drags the list
    /// before the wheel turns.
    /// </summary>
    [Theory]
    [InlineData(960, "down up click")]
    [InlineData(1060, "down begin drag drag up end")]
    public void TheWheelMovesNoListThatSomebodyHolds(float to, string expected)
    {
        (ScrollView view, Listener card) = List();
        Finger finger = Press(540, 960);
        Drag(finger, new(540, to), release: false);
        float held = view.Content.Offset.Y;
        world.Input.MoveMouse(finger.Position);
        world.Input.TurnWheel(new(0, -5));
        // Steps pass both before and after the release, so a turn that was merely put off until
        // the finger is gone would show as well.
        for (int i = 0; i < 30; i++) world.Step();
        Release(finger);
        for (int i = 0; i < 30; i++) world.Step();
        Assert.Equal(held, view.Content.Offset.Y, 1f);
        Assert.Equal(expected, card.Heard);
    }

    /// <summary>A window 1000 high onto a list of twice the height, filled by one card.</summary>
    private (ScrollView View, Listener Card) List()
    {
        // Window and content meet at their upper edges, so Offset.Y is 0 at the beginning of the
        // list and grows to 1000 at its end.
        UiBox window = canvas.Child("list", new() { Size = new(800, 1000) });
        UiBox content = window.Child("content", new() { Anchor = new(.5f, 1), Pivot = new(.5f, 1), Size = new(800, 2000) });
        return (window.GameObject.Add(new ScrollView { Content = content }), Add(content, "card", new() { Size = new(800, 2000) }));
    }

    private static Listener Add(UiBox parent, string name, UiBox box) => parent.Child(name, box).GameObject.Add<Listener>();

    /// <summary>
    /// The step delivers the press, so IsOnInterface is settled when the finger is returned.
    /// </summary>
    private Finger Press(float x, float y)
    {
        Finger finger = world.Input.Press(new(x, y), FingerSource.Touch);
        world.Step();
        return finger;
    }

    private void Release(Finger finger)
    {
        world.Input.Release(finger);
        world.Step();
    }

    /// <summary>
    /// Moves halfway and then to the goal, with a step for each. Both points are measured from
    /// finger.Start, not from where the finger is now, so a second call for the same finger first
    /// goes to the middle of the new line.
    /// </summary>
    private void Drag(Finger finger, Vector2 to, bool release = true)
    {
        for (int i = 1; i <= 2; i++)
        {
            world.Input.Move(finger, Vector2.Lerp(finger.Start, to, i / 2f));
            world.Step();
        }
        if (release) Release(finger);
    }

    private sealed class Listener : Component, IPointerTarget
    {
        private readonly List<string> heard = [];
        public string Heard => string.Join(' ', heard);
        public Action? Clicked { get; set; }
        public bool TakesKeys => true;

        public void PointerDown(in PointerEvent e) => heard.Add("down");
        public void PointerExit(in PointerEvent e) => heard.Add("exit");
        public void PointerUp(in PointerEvent e) => heard.Add("up");
        /// <summary>
        /// Notes the click before running Clicked, so the record is complete even if the action
        /// takes input away.
        /// </summary>
        public void PointerClick(in PointerEvent e)
        {
            heard.Add("click");
            Clicked?.Invoke();
        }

        public void BeginDrag(in PointerEvent e) => heard.Add("begin");
        public void Drag(in PointerEvent e) => heard.Add("drag");
        public void EndDrag(in PointerEvent e) => heard.Add("end");
    }
}
