/*
 * Checks VelmaroTween, which changes objects over time while a world is stepped: when a tween
 * reads its start, when it reports its end, and how it is dropped, cancelled or held back. Each
 * test starts tweens through static calls, sets their options on the returned handle, lets Frames
 * pass and compares the object with the expected values. Options are chained after the tween has
 * been made, so they have to take effect even though the tween is already registered. The
 * expectations depend on the number of frames, so a different frame length would upset them.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class TweenTests
{
    private readonly World world = new();
    private readonly GameObject thing = new("thing");

    [Fact]
    public void A_move_reads_its_start_at_the_first_step_and_completes_one_step_after_arriving()
    {
        var log = new List<string>();
        VelmaroTween.Muovi(thing, new Vector3(10, 0, 0), .1f).SetDelay(.05f)
            .SetOnStart(() => log.Add("start")).SetOnComplete(() => log.Add($"complete at {thing.Transform.Position.X}"));
        Frames(1);
        // By now the first frame has read the start as 0, although the delay may still be running.
        // A tween that started from here would begin at 5 and break the upper bound of 4 below.
        thing.Transform.Position = new(5, 0, 0);
        Frames(4);
        Assert.Equal(["start"], log);
        Assert.InRange(thing.Transform.Position.X, .1f, 4);
        Frames(10);
        // The text is built when the callback runs, so the 10 proves that the target was reached
        // before completion was told.
        Assert.Equal(["start", "complete at 10"], log);
        Assert.False(VelmaroTween.IsTweening(thing));
    }

    [Fact]
    public void A_tween_that_fails_is_dropped_and_told_and_the_others_go_on()
    {
        var told = new List<string>();
        // Other tests log at the same time.
        void Hear(LogLine line)
        {
            if (line.Message.Contains("no other colour")) told.Add(line.Message);
        }
        // The event is reached through the type and not through the world, so the handler has to
        // be taken off again or it would go on hearing later tests.
        EngineLog.Heard += Hear;
        GameObject faulty = new("faulty");
        faulty.Add(new Stubborn());
        VelmaroTween.Colore(faulty, Color.White, 1);
        VelmaroTween.Scala(thing, 2, .1f);
        Frames(10);
        EngineLog.Heard -= Hear;
        Assert.Equal(2, thing.Transform.LocalScale.X);
        // The colour tween lasts a whole second, far longer than ten frames, so a count of zero
        // means it was dropped and not finished. The single message shows that it did not fail
        // again in each frame.
        Assert.Equal(0, VelmaroTween.Instance.tweenAttivi);
        Assert.Single(told);
    }

    private sealed class Stubborn : Component, ITinted
    {
        public Color Color { get => Color.White; set => throw new InvalidOperationException("no other colour"); }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tween_gives_way_to_one_that_already_runs(bool mayNotBeCancelled)
    {
        VelmaroTween.Muovi(thing, new Vector3(10, 0, 0), .1f);
        Frames(1);
        // The tween gives way because a Muovi already runs on the same object. Being protected
        // from cancelling makes no difference to that, hence both values of the parameter.
        VelmaroTween.Scala(thing, 2, .1f).SetNonCancellabile(mayNotBeCancelled).SetIgnoraSeIsTweening(TipoTween.Muovi, true).SetOnComplete(() => Assert.Fail("It never began."));
        Frames(20);
        Assert.Equal((10f, 1f), (thing.Transform.Position.X, thing.Transform.LocalScale.X));
    }

    [Fact]
    public void Game_time_stops_tweens_unless_they_ignore_it()
    {
        world.Clock.TimeScale = 0;
        GameObject free = new("free");
        VelmaroTween.Scala(thing, 2, .1f);
        VelmaroTween.Scala(free, 2, .1f).SetIgnoreTimeScale(true);
        Frames(10);
        Assert.Equal((1f, 2f), (thing.Transform.LocalScale.X, free.Transform.LocalScale.X));
    }

    [Fact]
    public void Cancelling_by_handle_respects_and_reports_while_cancelling_by_object_is_silent()
    {
        int cancelled = 0;
        Tween Make(bool keep) => VelmaroTween.Scala(thing, 2, 1).SetNonCancellabile(keep).SetOnCancel(() => cancelled++);
        Tween firm = Make(true);
        Make(false);
        VelmaroTween.CancellaTutti();
        // CancellaTutti spares the firm tween and tells the other one, so the count is 1.
        // Cancelling by object then removes the firm one too, and the count stays 1 because no
        // callback is made.
        Assert.Equal((1, true), (cancelled, VelmaroTween.IsTweening(firm)));
        VelmaroTween.Cancella(thing);
        Assert.Equal((1, false), (cancelled, VelmaroTween.IsTweening(firm)));
    }

    [Fact]
    public void Changes_of_the_list_during_a_pass_skip_nobody()
    {
        GameObject[] crowd = [.. Enumerable.Range(0, 20).Select(i => new GameObject($"{i}"))];
        int done = 0;
        foreach (GameObject one in crowd)
            VelmaroTween.Scala(one, 2, .1f).SetOnComplete(() =>
            {
                // The first callback picks crowd[1] and the twentieth crowd[20 % 20], which is
                // crowd[0]. The crowd has only Scala tweens, so a call for Muovi must take none of
                // them away.
                VelmaroTween.Cancella(crowd[(done++ + 1) % crowd.Length], TipoTween.Muovi);
                VelmaroTween.Scala(one, 3, .1f);
            });
        Frames(8);
        Assert.Equal(20, done);
        // All second tweens run from 2 to 3 and are equally far along. One that was skipped in a
        // pass would lag behind or not have begun.
        Assert.All(crowd, one => Assert.InRange(one.Transform.LocalScale.X, 2.1f, 2.5f));
    }

    [Fact]
    public void A_destroyed_object_takes_its_tweens_along_even_firm_ones()
    {
        int called = 0;
        Tween call = VelmaroTween.DelayedCall(thing, () => called++, .05f).SetNonCancellabile(true);
        thing.Destroy();
        Frames(10);
        Assert.Equal((0, false), (called, VelmaroTween.IsTweening(call)));
    }

    [Fact]
    public void A_punch_multiplies_the_present_size_and_returns_to_it()
    {
        thing.Transform.LocalScale = new(2);
        VelmaroTween.Punch(thing, new Vector3(1.2f), .2f);
        float peak = 0;
        for (int i = 0; i < 15; i++)
        {
            Frames(1);
            peak = MathF.Max(peak, thing.Transform.LocalScale.X);
        }
        // The factor applies to the present size: 2 * 1.2 = 2.4. The peak is read only once per
        // frame and can miss the true top, which the tolerance allows for.
        Assert.Equal(2.4f, peak, .02f);
        Assert.Equal(2, thing.Transform.LocalScale.X, 3);
    }

    [Fact]
    public void A_shake_ends_where_it_began()
    {
        thing.Transform.Position = new(3, 4, 0);
        VelmaroTween.Shake(thing);
        Frames(10);
        Assert.NotEqual(new(3, 4, 0), thing.Transform.Position);
        Frames(40);
        // Compared without tolerance: the end restores the exact start instead of adding up small
        // moves.
        Assert.Equal(new(3, 4, 0), thing.Transform.Position);
    }

    private void Frames(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
