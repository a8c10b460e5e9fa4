/*
 * Checks that the object tree and its routines survive callbacks that move, disable, create or
 * destroy objects while they are being worked on. New objects are handed no world yet turn up in
 * the world field, which is therefore made first. Watcher is the probe: it runs a given action
 * when enabled and counts how often it is destroyed.
 */
using System.Collections;

namespace Doravix.Engine.Tests.Objects;

/// <summary>Objects whose callbacks change the very tree that calls them.</summary>
public sealed class LifeTests
{
    private readonly World world = new();

    [Fact]
    public void EveryChildWakesUpWhateverItsSiblingsDoMeanwhile()
    {
        GameObject elsewhere = new("elsewhere"), family = new("family", active: false);
        var woken = new List<string>();
        Child("front", self => self.Transform.SetAsLastSibling());
        Child("leaving", self => self.Transform.SetParent(elsewhere.Transform));
        Child("sleepy", self => self.SetActive(false));
        Child("parent", self => self.Parent!.Child("born"));
        Child("last");
        // The family was inactive while it was filled, so this one call wakes the children in
        // turn, and their actions reorder, shrink and extend the list being walked. "born" has no
        // Watcher and therefore never shows up in woken.
        family.SetActive(true);
        Assert.Equal(["front", "leaving", "sleepy", "parent", "last"], woken);
        for (int i = 0; i < family.Transform.ChildCount; i++)
            Assert.Equal(family.Transform.Child(i).GameObject.Name != "sleepy", family.Transform.Child(i).GameObject.IsActive);

        void Child(string name, Action<GameObject>? does = null) => family.Child(name).Add(new Watcher
        {
            Enabling = self =>
            {
                woken.Add(name);
                does?.Invoke(self);
            },
        });
    }

    [Fact]
    public void NothingSurvivesADestroyedParentByMovingInOrOut()
    {
        GameObject gone = new("gone"), elsewhere = new("elsewhere"), guest = new("guest");
        GameObject child = gone.Child("child");
        Watcher inside = child.Add(new Watcher()), late = guest.Add(new Watcher());
        // Only marks the end, which the next step carries out. The moves below fall in between:
        // neither leaving nor entering the doomed parent may save an object or end it twice.
        gone.Destroy();
        child.Transform.SetParent(elsewhere.Transform);
        guest.Transform.SetParent(gone.Transform);
        GameObject born = gone.Child("born");
        world.Step();
        Assert.Equal((1, 1), (inside.Ends, late.Ends));
        Assert.False(guest.IsAlive || born.IsAlive);
        Assert.Equal([elsewhere], world.Roots);
        Assert.Equal(0, elsewhere.Transform.ChildCount);
    }

    [Fact]
    public void ARoutineThatFailsAtItsEndStopsNobody()
    {
        GameObject busy = new("busy");
        Watcher host = new GameObject("host").Add(new Watcher()), owner = busy.Add(new Watcher());
        int ended = 0;
        // Run has to advance the routine to its first yield at once. An iterator that was never
        // started skips its finally block when disposed, and ended would stay 0.
        owner.Run(Wait());
        owner.Run(Wait());
        busy.SetActive(false);
        Assert.Equal(2, ended);
        // What they left running elsewhere goes on.
        Assert.Equal(2, world.Routines.Count - 2);

        IEnumerator Wait()
        {
            try { yield return null; }
            finally
            {
                ended++;
                host.Run(Forever());
                throw new InvalidOperationException("on purpose");
            }
        }

        static IEnumerator Forever()
        {
            while (true) yield return null;
        }
    }

    [Fact]
    public void ARoutineThatSwitchesItsObjectOffAtItsFirstStepEndsThere()
    {
        GameObject thing = new("thing");
        bool wentOn = false;
        // The routine switches its object off inside this call, before Run has returned. Switching
        // it on again must not revive the routine.
        Routine routine = thing.Add(new Watcher()).Run(Sleep());
        thing.SetActive(true);
        world.Step();
        world.Step();
        Assert.True(routine.IsDone);
        Assert.False(wentOn);

        IEnumerator Sleep()
        {
            thing.SetActive(false);
            yield return null;
            wentOn = true;
        }
    }

    [Theory]
    [InlineData(float.NaN)]
    [InlineData(float.PositiveInfinity)]
    [InlineData(-1)]
    public void NoTimeScaleCanHangTheWorld(float scale)
    {
        new GameObject("ball").Add(new Body2D());
        world.Clock.TimeScale = scale;
        world.Step();
        world.Clock.TimeScale = 1;
        // Read after the odd step, so only the normal one is measured. A clock that had turned
        // into NaN would still fail, as the difference would be NaN too.
        double before = world.Clock.Time;
        world.Step();
        Assert.Equal(Clock.FrameLength, world.Clock.Time - before, 6);
    }

    private sealed class Watcher : Component
    {
        public Action<GameObject>? Enabling { get; init; }
        public int Ends { get; private set; }
        protected override void OnEnabled() => Enabling?.Invoke(GameObject);
        protected override void Destroyed() => Ends++;
    }
}
