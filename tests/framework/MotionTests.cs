/*
 * Drives the looping animation components frame by frame and compares the transform with the value
 * due at a chosen point of the cycle. Each test adds a component to an object, steps the world a
 * counted number of frames and reads position, scale or angle. The frame counts follow from the
 * speed, so changing a speed means counting the frames anew.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class MotionTests
{
    /// <summary>
    /// A speed in cycles per second: at 1/60 s a frame, 6 cycles a second make one cycle last 10
    /// frames.
    /// </summary>
    private const float TenFrames = 6;
    /// <summary>
    /// Stays above the object, since field initialisers run in textual order and a new GameObject
    /// joins the current world.
    /// </summary>
    private readonly World world = new();
    private readonly GameObject thing = new("thing");

    [Fact]
    public void Events_happen_once_a_cycle_even_at_its_ends_and_only_for_wired_listeners()
    {
        var log = new List<float>();
        EventoAnimazione Event(float at)
        {
            var made = new EventoAnimazione(at);
            made.evento.Wire(() => log.Add(at));
            return made;
        }
        EventoAnimazione unwired = new(.5f);
        // A listener added at run time does not make the event count as wired, so -1 must be
        // missing from the log.
        unwired.evento.AddRuntimeListener(() => log.Add(-1));
        thing.Add(new Muovi { velocita = 7, eventiAnimazione = [Event(0), Event(.5f), unwired, Event(1)] });
        // Nine frames are a little more than a cycle.
        Frames(18);
        Assert.Equal([0, .5f, 1, 0, .5f, 1], log);
    }

    [Fact]
    public void A_single_play_makes_one_cycle_and_rests_where_it_began()
    {
        thing.Transform.Position = new(1, 2, 0);
        Muovi move = thing.Add(new Muovi { isPlaying = false, velocita = TenFrames, vettoreMovimento = new(4, 0, 0) });
        Frames(3);
        Assert.Equal(1, thing.Transform.Position.X);
        move.PlayOneShot();
        Frames(5);
        // Half of the ten frames brings the full way out, 1 + 4 = 5; the other half leads back to
        // 1.
        Assert.Equal(5, thing.Transform.Position.X, 3);
        Frames(20);
        Assert.Equal((new Vector3(1, 2, 0), false), (thing.Transform.Position, move.isPlaying));
    }

    [Fact]
    public void A_pause_comes_before_each_cycle_and_an_offset_shifts_the_phase()
    {
        Scala pulse = thing.Add(new Scala { velocita = TenFrames, pausaTraAnimazioni = .5f, scalaFinale = new(2), timeIndipendent = false });
        Scala late = new GameObject("late").Add(new Scala { velocita = TenFrames, offsetAnimazione = .5f, scalaFinale = new(2) });
        world.Clock.TimeScale = 0;
        Frames(40);
        Assert.Equal(0, pulse.percentualeProgresso);
        world.Clock.TimeScale = 1;
        // The pause of .5 s takes 30 frames and counts only now, because this component follows
        // the time scale. Five frames more reach the middle of the cycle, where the scale is at
        // its peak of 2.
        Frames(30);
        Assert.Equal(1, thing.Transform.LocalScale.X);
        Frames(5);
        Assert.Equal(2, thing.Transform.LocalScale.X, 3);
        late.percentualeProgresso = 0;
        // A whole cycle ends at the phase where it began, which the offset of .5 puts at the peak.
        Frames(10);
        Assert.Equal(2, late.Transform.LocalScale.X, 3);
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(-1, 1 / 3f)]
    [InlineData(-5, 1 / 3f)]
    public void A_squashed_thing_keeps_its_volume_and_its_base(float stretch, float length)
    {
        thing.Transform.LocalScale = new(2);
        SquashStretch squash = thing.Add(new SquashStretch { isPlaying = false, mantieniPivotAllaBase = true });
        Frames(1);
        squash.stretch = stretch;
        Frames(1);
        Vector3 size = thing.Transform.LocalScale;
        // At stretch 1 the height goes from 2 to 6, so X times Z must shrink to 8 / 6. The centre
        // rises to 2 to keep the base at -1. A stretch of -5 gives the same third as -1, as the
        // value is limited.
        Assert.Equal(2 * length, size.Y, 4);
        Assert.Equal(8, size.X * size.Y * size.Z, 3);
        Assert.Equal(-1, thing.Transform.Position.Y - size.Y / 2, 4);
    }

    [Fact]
    public void A_pendulum_keeps_the_other_angles_and_a_wheel_turns_by_hundreds_of_degrees()
    {
        thing.Transform.LocalEulerAngles = new(10, 20, 30);
        thing.Add(new Pendolo { angolo = 40, velocita = TenFrames / 2 });
        GameObject wheel = new("wheel");
        wheel.Add(new Rotazione { rotazione = new(0, 0, .9f) });
        Frames(5);
        // Five frames are a quarter of the 20-frame swing, its furthest point: 30 + 40 = 70 about
        // Z, with X and Y untouched.
        Assert.True(Vector3.Distance(new(10, 20, 70), thing.Transform.LocalEulerAngles) < .01f);
        Frames(55);
        // After 60 frames, one second, .9 has become 90 degrees.
        Assert.Equal(90, wheel.Transform.Angle, 2);
    }

    [Fact]
    public void A_punch_that_interrupts_another_returns_to_the_size_at_rest()
    {
        thing.Transform.LocalScale = new(.5f);
        Punch punch = thing.Add(new Punch { onEnable = true, scalaDaRaggiungere = 1 });
        Frames(6);
        Assert.InRange(thing.Transform.LocalScale.X, .8f, 1);
        punch.Play();
        Frames(20);
        // Had the second punch taken the swollen size of .8 or more as its rest, the object would
        // not come back to .5.
        Assert.Equal(.5f, thing.Transform.LocalScale.X, 4);
    }

    private void Frames(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
