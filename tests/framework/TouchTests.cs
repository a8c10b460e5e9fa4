/*
 * Plays scripted fingers against a Touchable and compares the events it raises, joined into a
 * story of words, with the expected one. Stage builds a world with a camera and one touchable
 * object; its Play turns each script word into a press, move, lift, cancel or a number of frames,
 * handlers record words through Tell, and reading Story returns and clears them. Play takes the
 * finger actions as delegates, so one script can drive both input fingers and virtual touches.
 * Tests that look at gestures or positions wire handlers of their own.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

/// <summary>
/// Scripts for fingers and what an object tells about them. The object spans 40 to 60 % of the screen's width. Words: a, b, c put down
/// a finger at a place, in percent of the width; "a&gt;80" moves it there; "a!" lifts it, "a-" takes it away; "5" lets frames pass.
/// </summary>
public sealed class TouchTests
{
    /// <summary>
    /// Each row is a name, a script and the expected story. The frame counts decide the outcome: a
    /// lift after 5 frames is a tap, after 40 a long press. A second tap 10 frames later at the
    /// same place is a double tap, but not 40 frames later, nor when it lands at 55 after a first
    /// one at 45.
    /// </summary>
    public static TheoryData<string, string, string> Scripts => new()
    {
        { "tap", "a50 5 a!", "enter press keep release tap" },
        { "long press", "a50 40 a!", "enter press keep longpress keep release" },
        { "drag, then hold", "a50 1 a>54 1 40 a!", "enter press keep begindrag drag keep release" },
        { "drag off and back", "a50 20 a>70 1 a>55 1 a!", "enter press keep exit keep begindrag drag enter keep drag release" },
        { "flick", "a50 2 a>53 1 a>58 1 a!", "enter press keep begindrag drag keep drag swipe release" },
        { "flick lifted on its way", "a50 2 a>58 a!", "enter press keep begindrag drag swipe release" },
        { "slides on, lifts", "a20 3 a>50 1 5 a!", "keep enter keep" },
        { "slides past", "a20 3 a>50 1 a>80 1 a!", "keep enter keep exit keep" },
        { "second tap soon", "a50 5 a! 10 b50 5 b!", "enter press keep release tap enter press keep release doubletap" },
        { "second tap late", "a50 5 a! 40 b50 5 b!", "enter press keep release tap enter press keep release tap" },
        { "second tap beside", "a45 5 a! 10 b55 5 b!", "enter press keep release tap enter press keep release tap" },
        { "third finger", "a20 1 b30 1 c50 5 c! 5 a! b!", "keep" },
        { "taken away", "a50 5 a-", "enter press keep cancel" },
    };

    [Theory]
    [MemberData(nameof(Scripts))]
    public void Every_kind_of_finger_tells_the_same_story(string what, string script, string story)
    {
        foreach (FingerSource source in Enum.GetValues<FingerSource>())
            foreach (bool physics in new[] { false, true })
            {
                // A fresh stage for each pair of source and step, so no finger or tap carries over
                // into the next story.
                var stage = new Stage(new Touchable { runOnPhysicsStep = physics });
                stage.Play(script, at => stage.World.Input.Press(at, source), (f, at) => stage.World.Input.Move(f, at), stage.World.Input.Release, stage.World.Input.Cancel);
                // The name stands on both sides so that a failure shows which script it was.
                Assert.Equal($"{what}: {story}", $"{what}: {stage.Story}");
            }
        // Only input fingers play the script that takes a finger away.
        if (script.Contains('-')) return;
        // The same scripts again with virtual touches: lifting maps to DistruggiTocco and taking
        // away to CancellaTocco. The touch may be null, hence the conditional call for moves.
        var bots = new Stage(new Touchable { permettiSoloTocchiVirtuali = true });
        bots.Play(script, at => bots.Touchable.CreaToccoVirtuale(new(at, 0)), (t, at) => t?.SetPosizioneVirtuale(new(at, 0)), bots.Touchable.DistruggiTocco,
            bots.Touchable.CancellaTocco);
        Assert.Equal($"{what}: {story}", $"{what}: {bots.Story}");
    }

    /// <summary>
    /// In the first row the finger slides over the edge at 40 % and then drags and releases as if
    /// pressed, though neither press nor tap is told. In the second, a press no longer tells enter
    /// first.
    /// </summary>
    [Theory]
    [InlineData("a39 3 a>41 1 2 a!", "keep enter keep begindrag drag keep release", true, false)]
    [InlineData("a50 5 a!", "press keep release tap", false, true)]
    public void Options_change_what_counts_as_a_press(string script, string story, bool enterPresses, bool pressIsSilent)
    {
        var stage = new Stage(new Touchable { onEnterContaComePremuto = enterPresses, onPressNonChiamaOnEnter = pressIsSilent });
        stage.Play(script);
        Assert.Equal(story, stage.Story);
    }

    [Fact]
    public void Run_time_listeners_alone_hear_presses_but_no_releases()
    {
        var stage = new Stage(new Touchable(), wires: false);
        var heard = new List<string>();
        stage.Touchable.eventiTocco.onPress.AddRuntimeListener(_ => heard.Add("press"));
        stage.Touchable.eventiTocco.onRelease.AddRuntimeListener(_ => heard.Add("release"));
        stage.Play("a50 5 a!");
        Assert.Equal(["press"], heard);
        // The run-time listener on onRelease stayed silent while it was alone. With a wired one
        // beside it both are called, the wired one first.
        stage.Touchable.eventiTocco.onRelease.Wire(_ => heard.Add("wired release"));
        stage.Play("a50 5 a!");
        Assert.Equal(["press", "press", "wired release", "release"], heard);
    }

    [Fact]
    public void Dropped_touches_fall_silent_even_when_one_of_their_own_events_drops_them()
    {
        var stage = new Stage(new Touchable());
        // Stage wired its own handler before this one, so begindrag is recorded ahead of the two
        // cancels.
        stage.Touchable.eventiTocco.onBeginDrag.Wire(_ => stage.Touchable.CancellaTuttiTocchi());
        // The drag of a drops b as well. No drag follows, and lifting both fingers afterwards
        // tells nothing.
        stage.Play("a50 2 b45 2 a>58 1 5 a! b!");
        Assert.Equal("enter press keep enter press keep begindrag cancel cancel", stage.Story);
        Assert.Equal(0, stage.Touchable.numeroTocchi);
    }

    [Theory]
    [InlineData("a50 5 a!", 1)]
    [InlineData("a50 5 a-", 1)]
    [InlineData("a50 2 a>80 2 a!", 1)]
    [InlineData("a20 2 a>50 2 a-", 0)] // never pressed it
    public void Every_press_ends_exactly_once_however_it_ends(string script, int ends)
    {
        foreach (bool drops in new[] { false, true })
        {
            var stage = new Stage(new Touchable());
            int told = 0;
            stage.Touchable.eventiTocco.onPressEnd.Wire(_ => told++);
            // Cancels the touch from inside its own release, which ends the press a second way;
            // the count must not rise for it.
            if (drops) stage.Touchable.eventiTocco.onRelease.Wire(stage.Touchable.CancellaTocco);
            stage.Play(script + " 2");
            Assert.Equal(ends, told);
        }
    }

    [Fact]
    public void A_touchable_that_is_switched_off_cancels_the_last_finger_first_and_then_the_gesture()
    {
        var stage = new Stage(new Touchable());
        stage.Touchable.eventiGestures.onGestureBegin.Wire(_ => stage.Tell("gesture"));
        stage.Touchable.eventiGestures.onGestureEnd.Wire(_ => stage.Tell("gestureend"));
        stage.Touchable.eventiGestures.onGestureCancel.Wire(_ => stage.Tell("gesturecancel"));
        // Both fingers lie left of the object, which starts at 40 %, so they tell only keep, yet
        // two of them make a gesture.
        stage.Play("a20 b30 2");
        stage.Touchable.GameObject.SetActive(false);
        // No frame runs after the switch. The first cancel leaves one finger and ends the gesture;
        // the second is followed by the gesture's own cancel.
        Assert.Equal("gesture keep cancel gestureend cancel gesturecancel", stage.Story);
    }

    [Fact]
    public void What_is_seen_in_front_is_touched_and_the_interface_keeps_its_presses()
    {
        var stage = new Stage(new Touchable());
        GameObject card = new("card");
        card.Add(new CircleCollider { Radius = 1 });
        int touched = 0;
        card.Add(new Touchable()).eventiTocco.onPress.Wire(_ => touched++);
        stage.Play("a50 2 a!");
        // The card takes the press, and the object behind it hears only keep.
        Assert.Equal((1, "keep"), (touched, stage.Story));
        card.Destroy();
        // The card is gone, so it is this blocking panel that swallows the touch; not even keep
        // gets through.
        Canvas.Create("menu").Child("panel", new() { Blocks = true });
        stage.Play("a50 2 a!");
        Assert.Equal("", stage.Story);
    }

    [Fact]
    public void A_dragged_object_follows_without_a_jump_and_a_swipe_knows_its_direction()
    {
        var stage = new Stage(new Touchable());
        Vector3 place = default, swipe = default;
        // The offset keeps the grip: the finger goes from 45 to 52 %, so the object at 0 moves by
        // .07 of the 10.8 units across the screen, about .756, and does not jump to the finger at
        // .216.
        stage.Touchable.eventiTocco.onDrag.Wire(t => place = t.posizioneWorld + t.offsetToccoInizialeWorld);
        stage.Touchable.eventiTocco.onSwipe.Wire(t => swipe = t.direzioneSwipeScreen);
        stage.Play("a45 1 a>52 1 a!");
        Assert.Equal(.07f * 10.8f, place.X, 3);
        // The swipe is measured in parts of the screen: from 45 to 52 % is .07.
        Assert.Equal(new Vector3(.07f, 0, 0), swipe, (a, b) => Vector3.Distance(a, b) < 1e-4f);
    }

    /// <summary>
    /// Pinch follows the distance between the fingers, pan their middle. Row one goes from 10 to 14
    /// to 20 apart around 50; row two stays 10 apart while the middle goes from 50 to 53 to 55. The
    /// other rows change both, and with only one gesture allowed the pinch wins.
    /// </summary>
    [Theory]
    [InlineData("a45 b55 2 a>43 b>57 1 a>40 b>60 1", false, "begin pinch pinchchanged")]
    [InlineData("a45 b55 2 a>48 b>58 1 a>50 b>60 1", false, "begin pan panchanged")]
    [InlineData("a45 b55 2 a>35 b>59 1 a>30 b>59 1", false, "begin pinch pan pinchchanged panchanged")]
    [InlineData("a45 b55 2 a>35 b>59 1 a>30 b>59 1", true, "begin pinch pinchchanged")]
    public void Two_fingers_pinch_and_pan(string script, bool onlyOne, string story)
    {
        var stage = new Stage(new Touchable { permettiSoloUnGestureAllaVolta = onlyOne }, wires: false);
        EventiGesture e = stage.Touchable.eventiGestures;
        e.onGestureBegin.Wire(_ => stage.Tell("begin"));
        e.onPinchBegin.Wire(_ => stage.Tell("pinch"));
        e.onPinchChanged.Wire(_ => stage.Tell("pinchchanged"));
        e.onPanBegin.Wire(_ => stage.Tell("pan"));
        e.onPanChanged.Wire(_ => stage.Tell("panchanged"));
        // The fingers stay on one level, so no story holds this word and a stray rotation would
        // fail the test.
        e.onRotateBegin.Wire(_ => stage.Tell("rotate"));
        stage.Play(script);
        Assert.Equal(story, stage.Story);
    }

    /// <summary>
    /// The finger at 110 % is 6.48 units from the centre. A box 12 wide reaches only 6, and one of
    /// 10.8 just spans the screen, yet both count; the box 1 wide lies right under the finger and
    /// does not.
    /// </summary>
    [Theory]
    [InlineData(12, true)]
    [InlineData(10.8f, true)]
    [InlineData(1, false)]
    public void A_press_beside_the_screen_counts_for_what_fills_the_screen(float width, bool counts)
    {
        var stage = new Stage(new Touchable(), wires: false);
        // Small things may lie there, where nobody sees them.
        stage.Touchable.Get<BoxCollider>()!.Size = new(width, 2);
        stage.Touchable.Transform.Position = new(width < 2 ? 6.48f : 0, 0, 0);
        stage.Touchable.eventiTocco.onTap.Wire(_ => stage.Tell("tap"));
        stage.Play("a110 5 a!");
        Assert.Equal(counts ? "tap" : "", stage.Story);
    }

    [Fact]
    public void A_pull_has_a_place_in_the_world_wherever_it_goes()
    {
        var stage = new Stage(new Touchable(), wires: false);
        Vector3 onObject = default, pulled = default;
        // Off the object the two places part: posizioneWorld stays at 0, where the press was,
        // while planeWorldPosition follows the finger 40 % of the width to the right, to 4.32.
        stage.Touchable.eventiTocco.onRelease.Wire(tocco => (onObject, pulled) = (tocco.posizioneWorld, tocco.planeWorldPosition));
        stage.Play("a50 2 a>90 2 a!");
        Assert.Equal(0, onObject.X, .001f);
        Assert.Equal(.4f * Screen.Width / 100, pulled.X, .001f);
    }

    [Fact]
    public void Two_fingers_turn_an_object_past_four_degrees()
    {
        var stage = new Stage(new Touchable { permettiSoloUnGestureAllaVolta = true }, wires: false);
        float turned = 0;
        // Measured from the initial angle, so the beginning reports the full 4.2 degrees and not
        // just the part beyond the threshold.
        stage.Touchable.eventiGestures.onRotateBegin.Wire(g => turned = g.rotazione - g.rotazioneIniziale);
        World world = stage.World;
        Finger a = world.Input.Press(new(480, 960), FingerSource.Touch), b = world.Input.Press(new(600, 960), FingerSource.Touch);
        world.Step();
        foreach (float degrees in new[] { 3.9f, 4.2f })
        {
            // Stands ahead of each turn, so on the second pass it proves that 3.9 degrees began
            // nothing.
            Assert.Equal(0, turned);
            (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
            // Both fingers stay 60 from the centre on opposite sides. Distance and middle do not
            // change, so neither pinch nor pan can take the single gesture allowed.
            world.Input.Move(a, world.Screen.Center - new Vector2(cos, sin) * 60);
            world.Input.Move(b, world.Screen.Center + new Vector2(cos, sin) * 60);
            world.Step();
        }
        Assert.Equal(4.2f, turned, .01f);
    }

    [Fact]
    public void Solid_objects_are_touched_where_nothing_hides_them()
    {
        var world = new World();
        new GameObject("eye") { Tag = Camera.MainTag, Transform = { Position = new(0, 0, -10) } }.Add(new Camera { Orthographic = false });
        GameObject ball = new("ball"), wall = new("wall", active: false);
        ball.Add(new SphereCollider3D { Radius = 1 });
        Vector3 at = default;
        Touchable touchable = ball.Add(new Touchable());
        touchable.eventiTocco.onPress.Wire(t => at = t.posizioneWorld);
        wall.Transform.Position = new(0, 0, -3);
        wall.Add(new BoxCollider3D { Size = new(4) });
        world.Step();
        touchable.DistruggiTocco(touchable.CreaToccoVirtuale(Vector3.Zero, usaPosizioneWorld: true));
        // The camera looks from z -10 at a ball of radius 1 around the origin, so the touch lands
        // on its near side at -1, though the place asked for was the ball's centre.
        Assert.Equal(-1, at.Z, .01f);
        // Cleared so that a press getting through the wall at -3 would show.
        at = default;
        wall.SetActive(true);
        world.Step();
        touchable.CreaToccoVirtuale(Vector3.Zero, usaPosizioneWorld: true);
        Assert.Equal(default, at);
    }

    [Fact]
    public void A_bots_finger_taps_whatever_lies_under_it()
    {
        var stage = new Stage(new Touchable());
        ToccoVirtuale finger = new GameObject("finger").Add(new ToccoVirtuale());
        finger.Tap();
        // The first tap is still under way, so this call adds nothing: the story holds a single
        // tap.
        finger.Tap();
        for (int i = 0; i < 20; i++) stage.World.Step();
        // The object reaches 1.08 from the centre, so a tap at 4 misses it and gives only keep.
        finger.SetPosizione(new(4, 0, 0));
        finger.Tap();
        for (int i = 0; i < 20; i++) stage.World.Step();
        Assert.Equal("enter press keep release tap keep", stage.Story);
        Assert.False(finger.isTapping);
    }

    /// <summary>
    /// One world with a single touchable object at its centre and a record of what was told. A test
    /// normally calls Play and then reads Story once, since reading empties the record.
    /// </summary>
    private sealed class Stage
    {
        private readonly List<string> told = [];

        public Stage(Touchable touchable, bool wires = true)
        {
            // A half height of 9.6 makes the view 10.8 wide on a screen of 1080 by 1920; the box
            // of 2.16 is a fifth of that, hence 40 to 60 %.
            new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 9.6f });
            GameObject thing = new("thing");
            thing.Add(new BoxCollider { Size = new(2.16f, 2) });
            Touchable = thing.Add(touchable);
            World.Step();
            // Wired only after the first frame, so nothing told while the scene starts gets into a
            // story.
            if (wires) Wire(touchable.eventiTocco);
        }

        public World World { get; } = new();
        public Touchable Touchable { get; }

        /// <summary>Everything told since the last look, repetitions aside.</summary>
        public string Story
        {
            get
            {
                string story = string.Join(' ', told);
                told.Clear();
                return story;
            }
        }

        public void Tell(string word)
        {
            // Folds keep and drag only when they repeat directly, as the number of frames would
            // otherwise decide the story. Other words are kept twice, so an event raised double
            // still fails a test.
            if (told.LastOrDefault() != word || word is not ("keep" or "drag")) told.Add(word);
        }

        public void Play(string script) =>
            Play(script, at => World.Input.Press(at, FingerSource.Touch), (f, at) => World.Input.Move(f, at), World.Input.Release, World.Input.Cancel);

        /// <summary>
        /// T is whatever stands for a finger, such as a Finger or a virtual touch. Letters are
        /// valid within one call only: a later script cannot lift a finger that this one left down,
        /// and naming a letter that was not put down throws.
        /// </summary>
        public void Play<T>(string script, Func<Vector2, T> press, Action<T, Vector2> move, Action<T> lift, Action<T> cancel)
        {
            var fingers = new Dictionary<char, T>();
            // Frames pass only at a number, so "a>58 a!" moves and lifts before the next frame,
            // while "a>58 1 a!" lets one see the move first.
            foreach (string word in script.Split(' '))
                if (char.IsAsciiDigit(word[0])) Pass(int.Parse(word, CultureInfo.InvariantCulture));
                else if (word[1] == '!') lift(fingers[word[0]]);
                else if (word[1] == '-') cancel(fingers[word[0]]);
                else if (word[1] == '>') move(fingers[word[0]], Place(word[2..]));
                else fingers[word[0]] = press(Place(word[1..]));
            // Lets events that follow the last word arrive before the story is read.
            Pass(2);
        }

        private void Pass(int frames)
        {
            for (int i = 0; i < frames; i++) World.Step();
        }

        /// <summary>
        /// Turns a percentage of the width into a screen point at half height: 50 gives x 540 on a
        /// width of 1080, and 110 gives 1188, beyond the right edge.
        /// </summary>
        private Vector2 Place(string percent) => new(float.Parse(percent, CultureInfo.InvariantCulture) / 100 * Screen.Width, World.Screen.Height / 2);

        /// <summary>
        /// onPressEnd and the gesture events are left out, so stories stay free of them unless a
        /// test wires its own.
        /// </summary>
        private void Wire(EventiTocco e)
        {
            e.onPress.Wire(_ => Tell("press"));
            e.onEnter.Wire(_ => Tell("enter"));
            e.onKeep.Wire(_ => Tell("keep"));
            e.onExit.Wire(_ => Tell("exit"));
            e.onRelease.Wire(_ => Tell("release"));
            e.onBeginDrag.Wire(_ => Tell("begindrag"));
            e.onDrag.Wire(_ => Tell("drag"));
            e.onTap.Wire(_ => Tell("tap"));
            e.onLongPress.Wire(_ => Tell("longpress"));
            e.onSwipe.Wire(_ => Tell("swipe"));
            e.onDoubleTap.Wire(_ => Tell("doubletap"));
            e.onCancel.Wire(_ => Tell("cancel"));
        }
    }
}
