/*
 * Checks which events a seat pad raises, and in which order, when fingers press, rest, let go or
 * are taken away. The handlers write into a list, and the world is stepped after a change of input
 * so that the pad notices it.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Match.Tests;

public sealed class SeatPadTests
{
    [Fact]
    public void APressEndsOnceWhetherItIsReleasedOrTakenAway()
    {
        var world = new World();
        HalfField half = HalfField.Add(new("game"), Giocatore.ROSSO, new(10, 20));
        SeatPad pad = half.AddButton(new(0, 3));
        var told = new List<string>();
        pad.onRelease.Wire(() => told.Add("release"));
        pad.onCancel.Wire(() => told.Add("cancel"));
        pad.onPressEnd.Wire(() => told.Add("end"));
        world.Step();
        Hold(world.Input.Release);
        Hold(world.Input.Cancel);
        // Has to come last, because the pad is not switched on again. Hiding it under a finger
        // counts as a cancel, followed by the common end.
        Hold(_ => pad.GameObject.SetActive(false));
        Assert.Equal(["release", "end", "cancel", "end", "cancel", "end"], told);

        void Hold(Action<Finger> end)
        {
            Finger finger = world.Input.Press(new(200, 200), FingerSource.Touch);
            world.Step();
            end(finger);
            world.Step();
        }
    }

    [Fact]
    public void A_finger_that_only_rests_gives_way_to_the_next_one()
    {
        var world = new World();
        SeatPad pad = HalfField.Add(new("game"), Giocatore.ROSSO, new(10, 20)).AddButton(new(0, 3));
        var told = new List<string>();
        pad.onPress.Wire(() => told.Add("press"));
        pad.onRelease.Wire(() => told.Add("release"));
        pad.onCancel.Wire(() => told.Add("cancel"));
        world.Step();
        Finger thumb = world.Input.Press(new(100, 200), FingerSource.Touch);
        HeadlessHost.Run(world, 4);
        // The resting thumb is cancelled before the new press is told. Its own release later adds
        // nothing, so the list ends with the finger's release.
        Finger finger = world.Input.Press(new(600, 200), FingerSource.Touch);
        world.Step();
        world.Input.Release(finger);
        world.Step();
        world.Input.Release(thumb);
        world.Step();
        Assert.Equal(["press", "cancel", "press", "release"], told);
    }
}
