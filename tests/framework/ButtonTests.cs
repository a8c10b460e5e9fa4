/*
 * Plays simulated finger presses on buttons, on a canvas or in the scene, and compares the
 * callbacks they fire as one line of words. Listen makes each callback append its word to the told
 * list, Press and Run step the world so that input and callbacks are handled, and reading Story
 * joins the words and empties the list. xUnit builds a new instance for each test case, so the
 * world, canvas and list start fresh. Field initialisers run from top to bottom, so the world
 * exists before the canvas is created.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class ButtonTests
{
    private readonly World world = new();
    private readonly Canvas canvas = Canvas.Create("canvas");
    private readonly List<string> told = [];

    /// <summary>
    /// Reading has a side effect: it clears the list, so each assert sees just the words since the
    /// last read, and a second read in a row gives "".
    /// </summary>
    private string Story
    {
        get
        {
            string story = string.Join(' ', told);
            told.Clear();
            return story;
        }
    }

    /// <summary>
    /// Forty frames still end in a tap when nobody listens for a long press; with a listener,
    /// "long" takes the tap's place. A move of 300 fires exit and loses the tap, while 40 starts a
    /// drag but stays on the button, so the tap survives.
    /// </summary>
    [Theory]
    [InlineData(5, 0, false, "press keep tap release")]
    [InlineData(40, 0, false, "press keep tap release")]
    [InlineData(40, 0, true, "press keep long keep release")]
    [InlineData(5, 300, false, "press keep begindrag drag exit keep release enddrag")]
    [InlineData(5, 40, false, "press keep begindrag drag keep tap release enddrag")]
    public void A_press_ends_in_a_tap_unless_it_left_or_was_long(int frames, float way, bool hearsLong, string story)
    {
        Bottone button = Listen(UiButtons.Crea(canvas, new(), Palette.Green, "GO"));
        if (hearsLong) button.callback.onLongPress.AddRuntimeListener(() => told.Add("long"));
        Press(frames, way);
        Assert.Equal(story, Story);
    }

    [Fact]
    public void A_list_scrolls_by_its_buttons_which_then_do_nothing()
    {
        ScrollView list = Widgets.List(canvas, new() { Size = new(600, 600) });
        // The content is 2000 high in a list of 600, which leaves room to scroll; the check at the
        // end needs an offset above 50.
        list.Content.Size = new(0, 2000);
        Listen(UiButtons.Crea(list.Content, new() { Size = new(500, 1800) }, Palette.Green, "GO"));
        world.Step();
        Press(5, 0);
        Assert.Equal("press keep tap release", Story);
        Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Touch);
        world.Step();
        world.Input.Move(finger, world.Screen.Center + new Vector2(0, 100));
        world.Step();
        world.Input.Release(finger);
        world.Step();
        // Once the list takes over the gesture, the button hears begindrag and exit, but neither
        // drag, tap nor enddrag.
        Assert.Equal("press keep begindrag exit keep release", Story);
        Assert.True(list.Content.Offset.Y > 50);
    }

    [Fact]
    public void A_locked_button_counts_once_a_second()
    {
        Listen(UiButtons.Crea(canvas, new(), Palette.Green, "GO")).lockButtonAfterInteraction = true;
        Press(5, 0);
        // One Press lasts 5 + 1 + 2 = 8 steps, so this second one falls within the lock and yields
        // just "keep release", without press or tap. The 60 steps below outlast the lock.
        Press(5, 0);
        Assert.Equal("press keep tap release keep release", Story);
        Run(60);
        Press(5, 0);
        Assert.Equal("press keep tap release", Story);
    }

    [Fact]
    public void Buttons_sink_while_held_and_look_switched_off_when_their_own_tap_does_it()
    {
        Bottone button = UiButtons.Crea(canvas, new() { Size = new(400, 100) }, Palette.Green, "GO");
        button.callback.onTap.Wire(() => button.Disattiva());
        world.Clock.TimeScale = 0; // menus live while the game stands still
        world.Step();
        Transform face = button.GameObject.Find("face")!.Transform;
        // Taken before the press, as the height against which both sinking and coming back are
        // measured.
        float rest = face.LocalPosition.Y;
        Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Touch);
        Run(6);
        Assert.InRange(rest - face.LocalPosition.Y, 5, 12);
        world.Input.Release(finger);
        Run(30);
        Assert.InRange(rest - face.LocalPosition.Y, 5, 12);
        // The tap itself switched the button off, so the face stays down 30 steps after the
        // release instead of rising.
        Assert.True(button.inactiveButtonState!.IsActive);
        // Listening starts only now, so the earlier press and tap are not in the story, and ""
        // proves that the button is deaf while switched off.
        Listen(button);
        Press(5, 0);
        Assert.Equal("", Story);
        button.Attiva();
        Run(30);
        Assert.Equal(rest, face.LocalPosition.Y, 3);
    }

    [Fact]
    public void A_button_that_is_hidden_while_held_lets_go()
    {
        Bottone button = Listen(UiButtons.Crea(canvas, new(), Palette.Green, "GO"));
        // This finger is never released. Hiding the button therefore has to produce the exit
        // itself, and showing it again beneath the same finger must not start a new press.
        world.Input.Press(world.Screen.Center, FingerSource.Touch);
        Run(2);
        button.GameObject.SetActive(false);
        Run(2);
        button.GameObject.SetActive(true);
        Run(2);
        Assert.Equal("press keep exit", Story);
        button.GameObject.Destroy();
        Run(1);
        Assert.Equal("", Story);
    }

    [Fact]
    public void An_object_of_the_game_can_work_a_button()
    {
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera());
        GameObject thing = new("thing");
        thing.Add(new CircleCollider { Radius = 1 });
        // The inner Add runs first, so the Touchable is already on the object when the Bottone
        // that refers to it joins.
        Listen(thing.Add(new Bottone { touchable = thing.Add(new Touchable()) }));
        world.Step();
        Press(5, 0);
        Press(5, 400);
        // In the scene, exit comes before begindrag when the finger leaves, whereas on the canvas
        // it follows the first drag.
        Assert.Equal("press keep tap release press keep exit begindrag drag keep release enddrag", Story);
    }

    [Fact]
    public void A_button_can_move_from_one_object_to_another_while_held()
    {
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera());
        GameObject thing = new("thing");
        thing.Add(new CircleCollider { Radius = 1 });
        Touchable touchable = thing.Add(new Touchable());
        Bottone button = Listen(thing.Add(new Bottone { touchable = touchable }));
        world.Step();
        Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Touch);
        Run(2);
        // Taking the touchable away ends the hold with exit and release. The finger's own release
        // and the whole press after it then add nothing.
        button.SetTouchable(null);
        world.Input.Release(finger);
        Run(2);
        Press(5, 0);
        Assert.Equal("press keep exit release", Story);
        button.SetTouchable(touchable);
        // Setting the same touchable twice must not subscribe twice: a doubled "press" or "tap"
        // would show, because Listen merges repeats of keep and drag alone.
        button.SetTouchable(touchable);
        Press(5, 0);
        Assert.Equal("press keep tap release", Story);
    }

    [Fact]
    public void A_part_that_joins_later_comes_back_to_its_own_size()
    {
        Bottone button = UiButtons.Crea(canvas, new(), Palette.Green, "GO");
        world.Step();
        Transform part = new GameObject("part").Transform;
        // Set before the part joins, so that the button has to come back to 2 after its press
        // animation, not to a scale of 1.
        part.LocalScale = new(2);
        button.AggiungiElementoRuntime(new(part.GameObject) { scala = new() });
        Press(5, 0);
        Run(60);
        Assert.Equal(2, part.LocalScale.X, 3);
    }

    /// <summary>
    /// Holds at the centre of the screen for the given steps, moves sideways by way in screen
    /// units, and lets go. The move gets a step of its own, and two more after the release let the
    /// closing callbacks arrive.
    /// </summary>
    private void Press(int frames, float way)
    {
        Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Touch);
        Run(frames);
        world.Input.Move(finger, world.Screen.Center + new Vector2(way, 0));
        Run(1);
        world.Input.Release(finger);
        Run(2);
    }

    private void Run(int frames)
    {
        for (int i = 0; i < frames; i++) world.Step();
    }

    private Bottone Listen(Bottone button)
    {
        void Hear(EventoWrapped evento, string word) => evento.Wire(() =>
        {
            // Keep and drag can fire step after step, so a direct repeat is dropped; other words
            // are kept even when doubled, so that a double call fails the test. On an empty list
            // LastOrDefault gives null, and the first word goes in.
            if (word is not ("keep" or "drag") || told.LastOrDefault() != word) told.Add(word);
        });
        Hear(button.callback.onPress, "press");
        Hear(button.callback.onKeep, "keep");
        Hear(button.callback.onTap, "tap");
        Hear(button.callback.onRelease, "release");
        Hear(button.callback.onExit, "exit");
        Hear(button.callback.onBeginDrag, "begindrag");
        Hear(button.callback.onDrag, "drag");
        Hear(button.callback.onEndDrag, "enddrag");
        return button;
    }
}
