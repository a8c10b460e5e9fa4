/*
 * Drives joysticks with simulated fingers and keys and checks their direction, the place of the
 * knob and the events they tell. JoystickMobile sits on a canvas and is worked through
 * world.Input, while Joystick sits on an object in the world and hears a Touchable through
 * handlers that the test wires. Input is followed by Run, which steps the shared world, before its
 * effect on the direction is read. xUnit builds a new instance for each test case, so fingers left
 * down do not reach the next one.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class StickTests
{
    /// <summary>
    /// Has to stay above the canvas: field initializers run in textual order, and Canvas.Create is
    /// handed no world.
    /// </summary>
    private readonly World world = new();
    private readonly Canvas canvas = Canvas.Create("canvas");

    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void A_stick_points_where_it_is_pulled_on_the_screen_whoever_sits_there(float turned)
    {
        UiBox side = canvas.Child("side", new() { Size = new(600) });
        // At 180 degrees the box stands on its head, yet the same pull up the screen must still
        // give +Y.
        side.Transform.LocalAngle = turned;
        JoystickMobile stick = Sticks.Crea(side, new() { Size = new(600) }, Seat.Blue);
        var told = new List<string>();
        stick.eventoOnBeginDrag.Wire(_ => told.Add("begin"));
        stick.eventoOnRelease.Wire(() => told.Add("release"));
        stick.eventoOnPressEnd.Wire(() => told.Add("end"));
        world.Step();
        Finger finger = world.Input.Press(world.Screen.Center, FingerSource.Touch);
        world.Input.Press(world.Screen.Center - new Vector2(0, 90), FingerSource.Touch); // a second thumb changes nothing
        Run(3);
        world.Input.Move(finger, world.Screen.Center + new Vector2(0, 4)); // inside the dead zone
        Run(20);
        Assert.Equal((Vector2.Zero, true), (stick.direzione, stick.isInDeadzone));
        // Far more than the knob can travel: the direction stops at length 1 and the knob at about
        // 100.
        world.Input.Move(finger, world.Screen.Center + new Vector2(0, 900));
        Run(20);
        Assert.Equal(Vector2.UnitY, stick.direzione, Near);
        Assert.Equal(100, stick.manopola.Transform.Position2.Y, 1f);
        world.Input.Release(finger);
        Run(1);
        Assert.Equal(Vector2.Zero, stick.direzione);
        // The direction drops to zero within one frame, but the knob glides home: still above 50
        // after that frame, within .1 of the centre 60 frames later.
        Assert.True(stick.manopola.Transform.Position2.Y > 50);
        Run(60);
        Assert.Equal(0, stick.manopola.Transform.Position2.Y, .1f);
        Finger lost = world.Input.Press(world.Screen.Center, FingerSource.Touch);
        Run(1);
        world.Input.Cancel(lost);
        Run(1);
        Assert.False(stick.isPremuto);
        // The first touch gives begin, release and end. The cancelled one never moved, so it adds
        // no begin, and it adds an end without a release.
        Assert.Equal(["begin", "release", "end", "end"], told);
        world.Input.Press(world.Screen.Center, FingerSource.Touch);
        Run(1);
        stick.GameObject.SetActive(false);
        // Switching the object off ends the press at once; no frame runs in between.
        Assert.Equal(5, told.Count);
        Assert.Equal("end", told[^1]);
    }

    [Fact]
    public void A_dynamic_stick_appears_under_the_finger_and_keys_work_it()
    {
        JoystickMobile stick = Sticks.Crea(canvas, new() { Size = new(800) }, Seat.Red, TipoJoystick.Dinamico);
        Run(2);
        Assert.False(stick.graficaJoystick.GameObject.IsActive);
        Finger finger = world.Input.Press(world.Screen.Center + new Vector2(200, 100), FingerSource.Touch);
        Run(1);
        // The graphic is centred on the finger, 200 right and 100 up from the middle, so a press
        // alone gives no direction.
        Assert.Equal(new(200, 100), stick.graficaJoystick.Transform.Position2, Near);
        Assert.Equal(Vector2.Zero, stick.direzione);
        world.Input.Release(finger);
        Run(30);
        Assert.False(stick.graficaJoystick.GameObject.IsActive);
        world.Input.Press(Key.D);
        Run(20);
        Assert.Equal(Vector2.UnitX, stick.direzione, Near);
        // D is still held here, so switching interaction off must silence a key that is down.
        stick.DisattivaInterazione();
        Run(2);
        Assert.Equal((Vector2.Zero, false), (stick.direzione, stick.isPremuto));
    }

    [Fact]
    public void Whoever_rests_a_thumb_or_changes_thumbs_goes_on_steering()
    {
        JoystickMobile stick = Sticks.Crea(canvas, new() { Size = new(800) }, Seat.Red, TipoJoystick.Dinamico);
        world.Step();
        Vector2 side = world.Screen.Center - new Vector2(0, 200);
        Finger resting = world.Input.Press(side, FingerSource.Touch);
        Finger first = Push(100);
        // The resting finger came first and now moves by 40, but the later one, pulled by 100,
        // keeps the steering.
        world.Input.Move(resting, side + new Vector2(0, 40)); // it slips a little
        Run(20);
        Assert.Equal(Vector2.UnitX, stick.direzione, Near);
        // This finger takes over while the first still pulls right; once it lifts, the steering
        // falls back to the first.
        world.Input.Release(Push(-100));
        Run(20);
        Assert.Equal(Vector2.UnitX, stick.direzione, Near);
        Finger second = Push(-100);
        Assert.Equal(-Vector2.UnitX, stick.direzione, Near);
        world.Input.Release(first);
        Run(20);
        Assert.Equal(-Vector2.UnitX, stick.direzione, Near);
        world.Input.Release(second);
        Run(20);
        // The resting finger is still down, yet the stick no longer counts as pressed.
        Assert.False(stick.isPremuto);

        // Presses at the centre and runs two frames there before moving, so the pull is measured
        // from the centre. The finger is returned still down, and the caller lifts it.
        Finger Push(float way)
        {
            Finger thumb = world.Input.Press(world.Screen.Center, FingerSource.Touch);
            Run(2);
            world.Input.Move(thumb, world.Screen.Center + new Vector2(way, 0));
            Run(20);
            return thumb;
        }
    }

    [Fact]
    public void A_stick_in_the_world_survives_a_touch_that_was_dropped()
    {
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera());
        GameObject thing = new("stick");
        thing.Add(new CircleCollider { Radius = 3 });
        Touchable touchable = thing.Add(new Touchable());
        Joystick stick = thing.Add(new Joystick { manopola = thing.Child("knob").Transform, orientatoSuAsseY = false });
        touchable.eventiTocco.onPress.Wire(stick.OnPress);
        touchable.eventiTocco.onKeep.Wire(stick.OnKeep);
        touchable.eventiTocco.onRelease.Wire(stick.OnRelease);
        int ends = 0;
        stick.eventoOnPressEnd.Wire(() => ends++);
        world.Step();
        touchable.CreaToccoVirtuale(new(0, .5f, 0), usaPosizioneWorld: true);
        Run(3);
        Assert.Equal(.5f, stick.direzione.Y, 3);
        touchable.CancellaTuttiTocchi();
        Run(3);
        Assert.Equal(Vector2.Zero, stick.direzione);
        // A pull of .5 came through unchanged, but this one of 2, still inside the collider's
        // radius of 3, is cut to 1.
        touchable.CreaToccoVirtuale(new(2, 0, 0), usaPosizioneWorld: true);
        Run(3);
        Assert.Equal(1, stick.direzione.X, 3);
        Assert.Equal(1, ends);
        touchable.DistruggiTuttiTocchi();
        Run(2);
        Assert.Equal(2, ends);
    }

    [Fact]
    public void A_stick_in_the_world_minds_keys_until_a_finger_takes_it()
    {
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera());
        GameObject thing = new("stick");
        thing.Add(new CircleCollider { Radius = 3 });
        Touchable touchable = thing.Add(new Touchable());
        Joystick stick = thing.Add(new Joystick { manopola = thing.Child("knob").Transform, giocatore = Seat.Red, orientatoSuAsseY = false, WASD = true });
        touchable.eventiTocco.onPress.Wire(stick.OnPress);
        touchable.eventiTocco.onKeep.Wire(stick.OnKeep);
        world.Input.Press(Key.A);
        Run(2);
        Assert.Equal(-Vector2.UnitX, stick.direzione);
        touchable.CreaToccoVirtuale(new(0, .5f, 0), usaPosizioneWorld: true);
        Run(3);
        Assert.Equal(new(0, .5f), stick.direzione, Near);
        // OnRelease is not wired in this test, so the stick must find its way back to zero without
        // being told of the end.
        touchable.DistruggiTuttiTocchi();
        world.Input.Release(Key.A);
        Run(3);
        Assert.Equal(Vector2.Zero, stick.direzione);
    }

    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < .01f;

    private void Run(int frames)
    {
        for (int i = 0; i < frames; i++) world.Step();
    }
}
