/*
 * Checks the shared helpers for state, coroutines, waits, scene objects, lists, enums and files by
 * calling them directly and reading back what they leave behind. Where time matters, a routine is
 * started on the shared `host` and moved on by hand with `world.Step()`, so a test decides how
 * many frames pass. xUnit builds a new instance of the class per test case, which gives each case
 * its own `world`, while `host` comes from a static instance. The local iterators are the routines
 * under test, and they report through captured variables.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.Extensions;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.NativeAppStore;
using Harrowmint.Shared.Utils;

namespace Doravix.Shared.Tests;

public sealed class UtilityTests
{
    private readonly World world = new();
    private readonly VelmaroTween host = VelmaroTween.Instance;

    private enum Step { Blank, Ready, Broken }

    [Fact]
    public void Of_many_threads_that_change_a_state_one_succeeds()
    {
        var machine = new StateMachine<Step>(Step.Blank);
        int successes = 0;
        // A hundred attempts race for the same change. The first one leaves `Blank`, so the other
        // 99 no longer find the state they name and get false. The counter is raised with
        // `Interlocked` because the lambda runs on several threads.
        Parallel.For(0, 100, _ => { if (machine.Transition(Step.Blank, Step.Ready)) Interlocked.Increment(ref successes); });
        Assert.Equal((1, Step.Ready), (successes, machine.state));
        // Several states may be asked for at once and one match is enough; an empty list matches
        // nothing.
        Assert.True(machine.IsIn(Step.Broken, Step.Ready));
        Assert.False(machine.IsIn());
    }

    [Fact]
    public void A_failing_part_ends_alone_and_whoever_waits_for_it_goes_on()
    {
        var log = new List<string>();
        // Both routines throw. The fault of `Inner` ends only `Inner`, so `Outer` goes on behind
        // its yield and logs "after"; its own fault then ends there too, and neither comes out of
        // `world.Step()`.
        host.Run(CoroutineUtil.Try(Outer()));
        for (int i = 0; i < 5; i++) world.Step();
        Assert.Equal(["inner", "after"], log);

        IEnumerator Outer()
        {
            yield return Inner();
            log.Add("after");
            throw new InvalidOperationException("outer");
        }

        IEnumerator Inner()
        {
            yield return null;
            log.Add("inner");
            throw new InvalidOperationException("inner");
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_asks_hears_how_a_routine_ended(bool fails)
    {
        // Starts with an exception that the routine never throws. A null at the end therefore
        // proves that the callback ran and reported success, not that it was never called.
        Exception? told = new TimeoutException();
        CoroutineUtil.StartThrowingCoroutine(host, Routine(), fault => told = fault);
        world.Step();
        world.Step();
        Assert.Equal(fails ? typeof(InvalidOperationException) : null, told?.GetType());

        IEnumerator Routine()
        {
            yield return null;
            if (fails) throw new InvalidOperationException("as wanted");
        }
    }

    [Fact]
    public void The_makers_programs_are_known_by_their_names()
    {
        // The order counts as well: the next assertion takes Doravix by index 3 and expects the
        // very same object from the search by id.
        Assert.Equal(["Pelloran", "Mirvenza", "Lostrava", "Doravix"], HarrowmintApp.FindAll().Select(app => app.id));
        Assert.Same(HarrowmintApp.FindAll()[3], HarrowmintApp.Find("Doravix"));
        Assert.Null(HarrowmintApp.FindByAppStoreId(""));
        Assert.Equal("market://details?id=a.b", new HarrowmintApp("A", playStoreBundleId: "a.b").GetPlayStoreURL());
        Assert.Throws<PlatformNotSupportedException>(() => NativeAppStore.OpenAppInStore("1"));
    }

    [Fact]
    public void A_tree_is_walked_from_the_top_down_and_a_camera_knows_what_it_shows()
    {
        // `one` is inactive, yet its camera and the object itself must still be found. The
        // expected order puts a parent before what hangs below it.
        GameObject root = new("root"), one = root.Child("one", active: false), two = root.Child("two");
        Camera[] cameras = [root.Add(new Camera { HalfHeight = 5 }), one.Add(new Camera()), two.Child("three").Add(new Camera())];
        Assert.Equal(cameras, SceneObjectUtil.GetComponentsInChildren<Camera>(root));
        Assert.Equal([one, two], SceneObjectUtil.GetChildren(root));
        // The full height is twice the half height: 2 * 5 = 10.
        Assert.Equal(10, cameras[0].OrthographicWorldSpaceSize().Y);
        DirectoryInfo empty = Directory.CreateTempSubdirectory();
        Assert.Equal(DateTime.MinValue, FileUtil.GetLastWriteTimeUtcOfAnyFile(empty.FullName));
        // `Delete` without arguments removes only an empty folder, so it would throw if the call
        // before had left something in it.
        empty.Delete();
        SpriteRenderer sprite = root.Add(new SpriteRenderer { Color = new(1, 0, 0) });
        SceneObjectUtil.CrossFadeAlpha(sprite, 1, .5f, .1f);
        // Runs longer than the fade of .1 seconds, so the end value is compared: alpha .5, with
        // the red untouched.
        HeadlessHost.Run(world, .3);
        Assert.Equal(new(1, 0, 0, .5f), sprite.Color);
    }

    [Fact]
    public void A_guarded_routine_that_is_stopped_tidies_up()
    {
        bool isTidy = false;
        // Stopped before any `world.Step()`. A `finally` block of an iterator runs on disposal
        // only if its `try` was entered, so `Run` must have gone as far as the yield in `Inner` at
        // once, and `Stop` must reach the nested routine too.
        host.Run(CoroutineUtil.Try(Outer())).Stop();
        Assert.True(isTidy);

        IEnumerator Outer() { yield return Inner(); }

        IEnumerator Inner()
        {
            try { yield return null; }
            finally { isTidy = true; }
        }
    }

    [Theory]
    [InlineData(.05f, false)]
    [InlineData(5, true)]
    public void A_wait_ends_with_its_condition_or_its_time_even_while_the_game_stands_still(float holdsAt, bool timesOut)
    {
        // With the scaled clock frozen, only unscaled time can end the wait.
        world.Clock.TimeScale = 0;
        var wait = new WaitUntilWithTimeout(.2f, () => world.Clock.UnscaledTime >= holdsAt);
        Routine routine = host.Run(Waiting());
        // Fifteen steps of a sixtieth are .25 seconds, just past the limit of .2. A condition that
        // holds at .05 ends the wait first; one that holds at 5 leaves it to the timeout.
        for (int i = 0; i < 15; i++) world.Step();
        Assert.Equal((true, timesOut), (routine.IsDone, wait.timedOut));

        IEnumerator Waiting() { yield return wait; }
    }

    [Fact]
    public void A_failing_subscriber_stops_nobody_else()
    {
        int heard = 0;
        Action<int> all = n => heard += n;
        all += _ => throw new InvalidOperationException("deaf");
        all += n => heard += n;
        // The second of three subscribers throws; the first and third add 2 each, which makes 4.
        // The null delegate on the next line is accepted and adds nothing.
        DelegateUtil.Invoke(all, call => call(2));
        DelegateUtil.Invoke<Action<int>>(null, call => call(2));
        Assert.Equal(4, heard);
    }

    [Fact]
    public void Lists_enumerations_and_files()
    {
        Assert.Equal(("[ 4 2 ]", "[ ]"), (ListUtil.ToString([4, 2]), ListUtil.ToString<int>([])));
        Assert.True(ListUtil.EqualItems([1, 2], [1, 2]));
        Assert.False(ListUtil.EqualItems([1, 2], [1, 2, 3]));
        // The framework's own `Enum.Parse` would read "1" as `Ready`; this helper takes names and
        // refuses numbers.
        Assert.Throws<ArgumentException>(() => EnumUtil.Parse<Step>("1"));
        Assert.Equal("No extension: Levels", Assert.Throws<ArgumentException>(() => FileUtil.LoadTextFile("Levels")).Message);
        Assert.StartsWith("{", FileUtil.LoadTextFile("101_MAHJONG/Config/Boosters.json"));
    }
}
