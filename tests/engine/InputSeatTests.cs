/*
 * Checks how keys drive the fingers of two seats through SeatControl, as buttons, sticks and
 * pointers. A test places its controls with Control, presses keys through world.Input or Strike,
 * lets frames pass with Step, and reads the outcome with Only and Near. The camera puts the
 * world's origin at (540, 960) on the screen, so a choice at (3, 0) is expected at (840, 960). A
 * Choices list stays shared with its control: changing the list changes where the pointer can go.
 * A pointer that is not shown yet may spend its first key on appearing.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class InputSeatTests
{
    /// <summary>
    /// xUnit builds a new instance for each test, so each has a world of its own, created before
    /// the camera is added.
    /// </summary>
    private readonly World world = new();

    public InputSeatTests() => new GameObject("camera") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 9.6f }); // 100 units of the screen each

    [Fact]
    public void TwoPeopleAtOneKeyboardMoveTheirOwnFingersAtTheSameTime()
    {
        Control("red", new(0, -5), new() { Seat = Seat.Red, Kind = ControlKind.Stick, Radius = 1 });
        GameObject fire = Control("fire", new(3, 5), new() { Seat = Seat.Blue });
        world.Input.Press(Key.W);
        world.Input.Press(Key.D);
        world.Input.Press(Key.Enter);
        world.Step();
        fire.Transform.Position2 = new(4, 5);
        world.Step();

        Finger stick = Only(Seat.Red), button = Only(Seat.Blue);
        Near(new(540, 460), stick.Start);
        // Two keys together throw the stick no farther than its radius: 100 / √2 = 70.7 each way.
        Near(new(540 + 70.7f, 460 + 70.7f), stick.Position);
        Near(new(940, 1460), button.Position); // follows its thing
        world.Input.Release(Key.Enter);
        world.Step();
        Assert.Equal(FingerPhase.Ended, button.Phase);
        Assert.True(stick.IsDown);
    }

    [Fact]
    public void ADiagonalThrowStaysDiagonalThoughTheKeysGoUpOneAfterTheOther()
    {
        Control("stick", Vector2.Zero, new() { Seat = Seat.Blue, Kind = ControlKind.Stick, Radius = 1 });
        world.Input.Press(Key.Left);
        world.Input.Press(Key.Up);
        Step(5);
        Finger finger = Only(Seat.Blue);
        world.Input.Release(Key.Up);
        // Up has been gone for two frames and the finger must still stand on the diagonal;
        // following Left alone it would end at (440, 960).
        Step(2);
        world.Input.Release(Key.Left);
        Step(1);
        Assert.Equal(FingerPhase.Ended, finger.Phase);
        Near(new(540 - 70.7f, 960 + 70.7f), finger.Position);
    }

    [Fact]
    public void APointerGlidesWithinItsAreaAndPressesWhereItStands()
    {
        Control("field", new(0, -4), new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Area = new(6, 4) });
        world.Input.Press(Key.A);
        // Enough frames to reach the border, half of the area's 6 units to the left: 540 - 300 =
        // 240. Gliding alone makes no finger; that takes Space.
        Step(90);
        Assert.Equal(0, world.Input.Fingers.Length);
        world.Input.Press(Key.Space);
        Step(2);
        Near(new(240, 560), Only(Seat.Red).Position);
    }

    [Fact]
    public void APointerOfABoardTakesOneStepForEachKeyAndStaysOnTheBoard()
    {
        Control("board", new(0, 0), new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Step = 2, Area = new(4, 4) });
        Strike(Key.D); // only shows it
        // D goes to x = 2, the first W to y = 2, the second W meets the border, and A returns to x
        // = 0. That is (0, 2), or (540, 1160) on the screen.
        Strike(Key.D, Key.W, Key.W, Key.A);
        // It presses where it is going, however short ago that was decided.
        world.Input.Press(Key.Space);
        Step(1);
        Near(new(540, 1160), Only(Seat.Red).Position);
        world.Input.Release(Key.Space);
        world.Input.Press(Key.S);
        // A key that stays down repeats: two steps of 200 lead from 1160 to the lower border at
        // 760.
        Step(60);
        world.Input.Press(Key.Space);
        Step(1);
        Near(new(540, 760), Only(Seat.Red).Position);
    }

    [Fact]
    public void AButtonWithAWayIsPressedByThatDirectionKeyAlone()
    {
        foreach (Vector2 way in (ReadOnlySpan<Vector2>)[-Vector2.UnitX, -Vector2.UnitY, Vector2.UnitX])
            Control("button", way, new() { Seat = Seat.Blue, Way = way });
        foreach ((Key key, Vector2 place) in (ReadOnlySpan<(Key, Vector2)>)[(Key.Left, new(440, 960)), (Key.Down, new(540, 860)), (Key.Right, new(640, 960))])
        {
            world.Input.Press(key);
            Step(1);
            Near(place, Only(Seat.Blue).Position);
            world.Input.Release(key);
            Step(2);
        }
        // Enter presses a blue button elsewhere, but not one that has a Way, and no button here
        // has Up for its way.
        world.Input.Press(Key.Enter);
        world.Input.Press(Key.Up);
        Step(1);
        Assert.Equal(0, world.Input.Fingers.Length);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void WhereNobodyHurriesADoublePressIsNotMeantForTheNextChoiceToo(bool isCalm, int expected)
    {
        List<Vector2> choices = [new(-3, 0), new(3, 0), new(3, 3)];
        Control("board", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = choices, SeenAt = choices[0], IsCalm = isCalm });
        Strike(Key.Space);
        // The place just pressed is gone. Six frames later a calm control swallows the second
        // Space, while any other takes it for the next choice.
        choices.RemoveAt(0);
        Step(6);
        world.Input.Press(Key.Space);
        Step(1);
        Assert.Equal(expected, world.Input.Fingers.Length);

        // Quick hands go on before they have let go.
        world.Input.Press(Key.W);
        Step(2);
        world.Input.Release(Key.Space);
        world.Input.Release(Key.W);
        Step(20);
        world.Input.Press(Key.Space);
        Step(1);
        // This is (3, 3): W led up from (3, 0) although Space was still down, whether or not that
        // press had counted.
        Near(new(840, 1260), Only(Seat.Red).Position);

        // What is held longer is dragged.
        world.Input.Press(Key.S);
        Step(5);
        Near(new(840, 1260), Only(Seat.Red).Position);
        Step(20);
        // Five frames of S leave the finger alone; after 25 it has been dragged down to (3, 0).
        Near(new(840, 960), Only(Seat.Red).Position);
    }

    [Fact]
    public void AQuickDragGoesAsFarAsItsKeys()
    {
        Control("board", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = [new(-3, 0), Vector2.Zero, new(3, 0)], SeenAt = new(-3, 0) });
        world.Input.Press(Key.Space);
        Step(1);
        Strike(Key.D, Key.D);
        Step(3);
        Finger finger = Only(Seat.Red);
        world.Input.Release(Key.Space);
        Step(1);
        // Both strikes count even if the glide is not quite over: the release comes close to 840,
        // not at the middle choice at 540.
        Assert.InRange(finger.Position.X, 800, 840);
    }

    [Fact]
    public void AQuickDirectionLeadsOnFromThePressedChoiceThoughThatIsGone()
    {
        List<Vector2> choices = [Vector2.Zero, new(1, 0), new(3, 0)];
        Control("board", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = choices, SeenAt = choices[0] });
        world.Input.Press(Key.Space);
        Step(1);
        choices.RemoveAt(0);
        Strike(Key.D);
        world.Input.Release(Key.Space);
        Step(3);
        world.Input.Press(Key.Space);
        Step(1);
        // (1, 0) is the next choice to the right of the pressed (0, 0). Had the pointer first
        // slipped to the nearest one left, D would have led on to (3, 0).
        Near(new(640, 960), Only(Seat.Red).Position);
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(6, 0)]
    public void WhoeverLetsGoOfBothKeysAtOnceHasCarriedAThingUnlessTheSecondKeyCameOnlyJust(int frames, int expected)
    {
        Control("pizza", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = [new(-3, 0), new(3, 0)], SeenAt = new(-3, 0), Carries = () => true });
        world.Input.Press(Key.Space);
        Step(4);
        world.Input.Press(Key.D);
        // D stays down to the end. If it is 3 frames old when Space goes up, the finger goes on
        // holding; if it is 6 frames old, the thing is put down.
        Step(frames);
        world.Input.Release(Key.Space);
        Step(2);
        Assert.Equal(expected, world.Input.Fingers.Length);
    }

    [Theory]
    [InlineData(6, false, 1)]
    [InlineData(6, true, 0)]
    [InlineData(30, false, 0)]
    public void ASecondTouchPutsDownWhatTheFirstHasTakenUnlessItIsOnlyItsOtherHalf(int framesBetween, bool isLed, int expected)
    {
        Control("ball", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Area = new(9), Carries = () => true });
        // One Touch leaves the finger down, because Carries is true. Another Touch 6 frames later
        // passes for the second half of a double press, unless D came between them; after 30
        // frames it puts the thing down.
        Touch();
        if (isLed) world.Input.Press(Key.D);
        Step(framesBetween);
        world.Input.Release(Key.D);
        Touch();
        Step(2);
        Assert.Equal(expected, world.Input.Fingers.Length);
        // The other half of that one changes nothing either.
        Touch();
        Step(2);
        Assert.Equal(expected, world.Input.Fingers.Length);

        void Touch()
        {
            world.Input.Press(Key.Space);
            Step(3);
            world.Input.Release(Key.Space);
            Step(1);
        }
    }

    [Fact]
    public void APointerJumpsBetweenTheLiveChoicesAndCarriesWhatItHolds()
    {
        List<Vector2> choices = [new(-3, 0), new(0, .5f), new(3, 0), new(0, 4)];
        GameObject board = Control("board", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = choices });
        Strike(Key.Space); // only shows it
        Assert.Equal(0, world.Input.Fingers.Length);
        // Two strokes of D end at (3, 0) from whichever choice they start; A leads to (0, .5), W
        // to (0, 4), and S back to (0, .5).
        Strike(Key.D, Key.D, Key.A, Key.W, Key.S);
        world.Input.Press(Key.Space);
        Step(1);
        Finger finger = Only(Seat.Red);
        Near(new(540, 1010), finger.Position);

        (choices[0], choices[1]) = (new(-2, -1), new(-2, 3));
        Step(5);
        // The place under the finger is no longer in the list, yet the finger holds still until a
        // key leads it on.
        Near(new(540, 1010), finger.Position);
        Strike(Key.A);
        Step(20);
        // Of the two choices to the left, (-2, -1) lies 1.5 below the finger and (-2, 3) lies 2.5
        // above it; the nearer one is taken.
        Near(new(340, 860), finger.Position);
        world.Input.Release(Key.Space);
        Step(1);
        Assert.Equal(FingerPhase.Ended, finger.Phase);

        // Another turn lies between: it waits where it was, and for a new press.
        board.SetActive(false);
        world.Input.Press(Key.Space);
        Step(1);
        board.SetActive(true);
        Step(2);
        Assert.Equal(0, world.Input.Fingers.Length);
        world.Input.Release(Key.Space);
        Step(1);
        world.Input.Press(Key.Space);
        Step(1);
        Near(new(340, 860), Only(Seat.Red).Position);
        world.Input.Release(Key.Space);
        Step(2);
        choices.Clear();
        world.Input.Press(Key.Space);
        Step(1);
        Assert.Equal(0, world.Input.Fingers.Length);
    }

    [Fact]
    public void APointerThatIsSeenActsAtTheFirstKeyAndIgnoresTheOneThatClosedAPage()
    {
        Control("board", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = [new(-3, 0), new(0, 0), new(3, 0)], Start = new(-3, 0), SeenAt = Vector2.Zero });
        using (world.Input.Lend()) Step(2);
        Step(1);
        // A single D has to get to (3, 0), so the pointer sets out from SeenAt at (0, 0). From
        // Start it would only reach the centre.
        Strike(Key.D);
        using (world.Input.Lend())
        {
            // Goes down while the input is lent out and is still down afterwards; it takes a
            // release and a new press to count.
            world.Input.Press(Key.Space);
            Step(2);
        }
        Step(2);
        Assert.Equal(0, world.Input.Fingers.Length);
        world.Input.Release(Key.Space);
        Step(1);
        world.Input.Press(Key.Space);
        Step(1);
        Near(new(840, 960), Only(Seat.Red).Position);
    }

    [Fact]
    public void APointerThatLeadsAThingTakesItWhereItIsAndLeavesItAfterARest()
    {
        var paddle = new GameObject("paddle");
        paddle.Transform.Position2 = new(2, -4);
        Control("half", new(0, -4), new() { Seat = Seat.Red, Kind = ControlKind.Pointer, AlwaysPresses = true, Leads = paddle.Transform, Area = new(8, 8) });
        world.Input.Press(Key.A);
        Step(2);
        // The finger starts at the paddle, 540 + 200 = 740, less what A may have moved it already.
        // AlwaysPresses makes Space unnecessary.
        Assert.InRange(Only(Seat.Red).Start.X, 720, 740);
        world.Input.Release(Key.A);
        Step(30);
        Assert.True(Only(Seat.Red).IsDown);
        // The finger lifts by itself, between 30 and 70 frames after the last key went up.
        Step(40);
        Assert.DoesNotContain(world.Input.Fingers.ToArray(), f => f.IsDown);
    }

    [Fact]
    public void WhoPlaysAloneMayUseAllKeysAndARemovedControlLetsGo()
    {
        GameObject button = Control("button", Vector2.Zero, new() { Seat = Seat.Red });
        Control("the bot's", new(0, 3), new() { Seat = Seat.Blue, Index = 1 });
        world.Input.Press(Key.RightShift);
        world.Input.Press(Key.Enter);
        Step(1);
        Only(Seat.Blue);
        // Keys that are already down change sides without a new press: Blue's finger lifts and
        // Red's appears.
        world.Input.OnlySeat = Seat.Red;
        Step(2);
        Assert.DoesNotContain(world.Input.Fingers.ToArray(), f => f.Seat == Seat.Blue && f.IsDown);
        Finger finger = Only(Seat.Red);
        button.SetActive(false);
        Step(1);
        Assert.Equal(FingerPhase.Cancelled, finger.Phase);
    }

    private static GameObject Control(string name, Vector2 at, SeatControl control)
    {
        var thing = new GameObject(name);
        thing.Transform.Position2 = at;
        thing.Add(control);
        return thing;
    }

    /// <summary>
    /// Fingers that have ended are still listed for a frame, hence the look at IsDown. It fails on
    /// no finger as well as on two.
    /// </summary>
    private Finger Only(Seat seat) => Assert.Single(world.Input.Fingers.ToArray(), f => f.Seat == seat && f.IsDown);

    [Fact]
    public void KeysReachAPlaceThatAllOthersHide()
    {
        Control("board", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = [new(-2, -2), new(-2, 2), new(2, -2), new(2, 2), Vector2.Zero] });
        Strike(Key.Space, Key.S, Key.A, Key.W, Key.D);
        var seen = new HashSet<Vector2>();
        foreach (Key key in new[] { Key.W, Key.D, Key.S, Key.A, Key.S, Key.D, Key.W, Key.A })
        {
            Strike(key);
            world.Input.Press(Key.Space);
            Step(1);
            seen.Add(Only(Seat.Red).Position);
            world.Input.Release(Key.Space);
            Step(2);
        }
        // Positions are compared exactly, so the pointer must have come to rest at each press.
        // Five different ones mean that the centre, hidden among the four corners, was reached
        // too.
        Assert.Equal(5, seen.Count);
    }

    [Fact]
    public void APointerLeavesWhenItsSideTakesTheMouseAndComesBackWhereItWas()
    {
        SeatControl red = Control("board", Vector2.Zero, new() { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = [new(-3, 0), new(0, 0), new(3, 0)] }).Need<SeatControl>();
        // The first D only shows the pointer and the second leads to (3, 0), where it has to be
        // found again at the end.
        Strike(Key.D, Key.D);
        // With two people at once nobody knows whose mouse it is.
        GameObject blue = Control("other board", Vector2.Zero, new() { Seat = Seat.Blue });
        world.Input.Release(world.Input.Press(new(240, 960), FingerSource.Mouse));
        Assert.NotNull(red.Aim);
        blue.SetActive(false);
        world.Input.Release(world.Input.Press(new(240, 960), FingerSource.Mouse));
        Step(2);
        Assert.Null(red.Aim);
        Strike(Key.A); // only shows it
        Near(new(840, 960), red.Aim!.Value);
    }

    /// <summary>
    /// Holds each key for two frames and then waits for two, so strokes never overlap and no struck
    /// key is left down on return.
    /// </summary>
    private void Strike(params ReadOnlySpan<Key> keys)
    {
        foreach (Key key in keys)
        {
            world.Input.Press(key);
            Step(2);
            world.Input.Release(key);
            Step(2);
        }
    }

    private void Step(int frames)
    {
        for (int i = 0; i < frames; i++) world.Step();
    }

    /// <summary>
    /// Half a screen unit of tolerance covers rounded numbers such as 70.7 for 70.71.
    /// </summary>
    private static void Near(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < .5f, $"{actual} is not {expected}");
}
