/*
 * Checks when work handed over from another thread, or put off by a delay, runs in relation to
 * World.Step, and that VelmaroTween keeps to one living instance. The tests of ThreadUtil
 * initialise it and step the world once before they hand it anything. Actions from other threads
 * then wait until their own world steps.
 */
using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Doravix.Framework.Tests;

public sealed class LogTests
{
    [Fact]
    public void Actions_of_other_threads_wait_for_the_pump_in_order_fifteen_a_frame()
    {
        var world = new World();
        ThreadUtil.Initialize();
        world.Step();
        var ran = new List<int>();
        var worker = new Thread(() =>
        {
            for (int i = 0; i < 20; i++)
            {
                int n = i;
                ThreadUtil.RunOnMainThread(() => ran.Add(n));
            }
        });
        worker.Start();
        // Join makes sure that all 20 actions are queued before the first look; the next two steps
        // then run 15 and 5 of them.
        worker.Join();
        Assert.Empty(ran);
        world.Step();
        Assert.Equal(Enumerable.Range(0, 15), ran);
        world.Step();
        Assert.Equal(Enumerable.Range(0, 20), ran);
    }

    [Fact]
    public void Work_beside_a_match_reports_to_that_match_on_a_thread_that_ran_another()
    {
        var world = new World();
        ThreadUtil.Initialize();
        world.Step();
        // The younger one shares the thread, as two matches in one test do.
        new World().Step();
        world.Step();
        var ran = new List<string>();
        ExecutionContext started = ExecutionContext.Capture()!;
        var pooled = new Thread(() =>
        {
            new World();
            ThreadUtil.Initialize();
            World.Current.Step();
            // The captured context carries the test's world onto this thread, so the answer must
            // wait for that world and must not run in the Step of the thread's own one below.
            ExecutionContext.Run(started, _ => ThreadUtil.RunOnMainThread(() => ran.Add("answer")), null);
            World.Current.Step();
        });
        pooled.Start();
        pooled.Join();
        Assert.Empty(ran);
        world.Step();
        Assert.Equal(["answer"], ran);
    }

    [Fact]
    public void Delayed_calls_ignore_the_time_scale_and_a_failing_one_stops_nobody()
    {
        var world = new World();
        ThreadUtil.Initialize();
        world.Step();
        world.Clock.TimeScale = 0;
        int called = 0;
        ThreadUtil.CallLater(0, () => called++);
        // A delay of 0 runs within the call itself, without a step.
        Assert.Equal(1, called);
        ThreadUtil.CallLater(.1f, () => throw new InvalidOperationException("on purpose"));
        ThreadUtil.CallLater(.1f, () => called++);
        // Ten steps of 1/60 s outlast the .1 s delay although the scaled clock stands still.
        for (int i = 0; i < 10; i++) world.Step();
        Assert.Equal(2, called);
    }

    [Fact]
    public void A_second_singleton_ends_with_its_object_and_a_dead_one_is_replaced()
    {
        var world = new World();
        VelmaroTween first = VelmaroTween.Instance;
        GameObject second = new("second");
        second.Add<VelmaroTween>();
        // The surplus component takes its whole object with it while it is being added, before any
        // step.
        Assert.False(second.IsAlive);
        Assert.Same(first, VelmaroTween.Instance);
        first.GameObject.Destroy();
        Assert.False(VelmaroTween.IsCreato);
        Assert.NotSame(first, VelmaroTween.Instance);
        world.Step();
    }
}
