/*
 * Steps a world frame by frame to check how a transition component brings objects in with Appari
 * and takes them out with Scompari. The tests add the component, step the world once, ask for a
 * transition and let Run pass the frames, then read the scale, angle, opacity or position and the
 * callbacks gathered in a list. xUnit builds a new instance for each test, so the world, the thing
 * and the list start fresh.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class TransitionTests
{
    /// <summary>
    /// Must stay above the thing: field initializers run from top to bottom, and the constructor of
    /// GameObject is handed no world.
    /// </summary>
    private readonly World world = new();
    private readonly GameObject thing = new("thing");
    private readonly List<string> told = [];

    [Fact]
    public void Only_the_last_way_calls_back_and_repeated_calls_are_ignored()
    {
        thing.Add(Transitions.Snap());
        world.Step();
        thing.Appari(() => told.Add("in"));
        thing.Appari(() => told.Add("in again"));
        Run(5);
        thing.Scompari(() => told.Add("out"));
        thing.Scompari(() => told.Add("out again"));
        Run(5);
        // Five frames into the exit the thing is still active. The exit has replaced the
        // unfinished entry, whose callback is therefore lost.
        Assert.True(thing.IsActive);
        Run(10);
        Assert.Equal(["out"], told);
        Assert.False(thing.IsActive);
        thing.Scompari(() => told.Add("out of nowhere"));
        thing.Appari(() => told.Add("in"));
        Run(30);
        Assert.Equal(["out", "in"], told);
        Assert.Equal(Vector3.One, thing.Transform.LocalScale);
    }

    [Fact]
    public void While_the_game_stands_still_the_parts_move_but_the_end_waits()
    {
        thing.Add(Transitions.Snap());
        world.Step();
        world.Clock.TimeScale = 0;
        thing.Appari(() => told.Add("in"));
        Run(2);
        Assert.InRange(thing.Transform.LocalScale.X, .01f, .9f);
        Run(30);
        Assert.Equal(Vector3.One, thing.Transform.LocalScale);
        // The scale has reached 1 although the clock stands at zero, so the parts do not run on
        // game time. The callback does, and comes only after TimeScale is 1 again.
        Assert.Empty(told);
        world.Clock.TimeScale = 1;
        Run(30);
        Assert.Equal(["in"], told);
    }

    [Fact]
    public void Everything_comes_back_to_rest_under_a_turned_parent_too()
    {
        GameObject far = new("far") { Transform = { LocalAngle = 180 } };
        thing.Transform.SetParent(far.Transform, keepWorldPose: false);
        thing.Transform.LocalPosition = new(1, 2, 0);
        thing.Transform.LocalAngle = 30;
        thing.Add(new Transizione
        {
            animazioneEntrata = new() { movimento = new(new(0, 5, 0)) },
            animazioneUscita = new() { rotazione = new(new(0, 0, 90)), opacita = new(0) },
        });
        world.Step();
        thing.Scompari();
        Run(30);
        // The exit angle is a target and not an addition: 90, not 30 + 90 = 120.
        Assert.Equal(90, thing.Transform.LocalAngle, 3);
        Assert.Equal(0, thing.Get<CanvasGroup>()!.Alpha);
        thing.Appari();
        // The parent's half turn puts the local (1, 2) at (-1, -2) in the world. The entry offset
        // of 5 counts along the world's axes, so the start is at -2 + 5 = 3, and it is taken at
        // once, before any step.
        Assert.Equal(new(-1, 3, 0), thing.Transform.Position, (a, b) => Vector3.Distance(a, b) < 1e-3f);
        Run(30);
        Assert.Equal(30, thing.Transform.LocalAngle, 3);
        Assert.Equal(1, thing.Get<CanvasGroup>()!.Alpha);
        Assert.Equal(new(1, 2, 0), thing.Transform.LocalPosition, (a, b) => Vector3.Distance(a, b) < 1e-3f);
    }

    [Fact]
    public void An_object_called_back_at_the_end_of_its_exit_stays()
    {
        thing.Add(Transitions.Fade());
        world.Step();
        // The callback asks for the entry while the exit is ending, so the thing must not be
        // switched off after it has run.
        thing.Scompari(() => thing.Appari());
        Run(60);
        Assert.True(thing.IsActive);
        Assert.Equal(1, thing.Get<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void An_exit_whose_listener_fails_ends_and_the_dead_neither_come_nor_go()
    {
        thing.Add(Transitions.Snap());
        world.Step();
        thing.Scompari(() => throw new InvalidOperationException("on purpose"));
        Run(60);
        Assert.False(thing.IsActive);
        Transizione fading = new GameObject("fading").Add(Transitions.Fade());
        fading.GameObject.Destroy();
        fading.Scompari();
        fading.Appari();
        Assert.False(fading.isAppearing || fading.isDisappearing);
    }

    [Fact]
    public void A_menu_that_slid_in_stays_at_its_edge_when_the_window_changes()
    {
        UiBox menu = Canvas.Create("canvas").Child("menu", new() { Anchor = new(.5f, 1), Offset = new(0, -100) });
        menu.GameObject.Add(Transitions.Slide(new(0, 400, 0)));
        world.Step();
        world.Screen.Resize(2200, 1);
        world.Step();
        menu.GameObject.Appari();
        // The slide starts at -100 + 400 = 300, measured from the anchor, so the resize after the
        // first step does not shift it.
        Assert.Equal(300, menu.Offset.Y, 1);
        Run(40);
        Assert.Equal(-100, menu.Offset.Y, 1);
    }

    private void Run(int frames)
    {
        for (int i = 0; i < frames; i++) world.Step();
    }
}
