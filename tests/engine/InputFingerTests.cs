/*
 * Checks what frames and physics steps get to see of fingers and keys. The tests feed world.Input
 * by hand between calls of Step, while the Watcher component notes the fingers it finds in Frame
 * and in PhysicsStep in two separate lists. Those lists show whether a press or a release was lost
 * or repeated, although physics steps do not run in time with the frames.
 */
using System.Numerics;

namespace Doravix.Engine.Tests;

public class InputFingerTests
{
    private readonly World world = new();
    private readonly Watcher watcher;

    public InputFingerTests() => watcher = new GameObject("watcher").Add<Watcher>();

    [Theory]
    [InlineData(.06f)]  // most frames hold no step
    [InlineData(.02f)]
    [InlineData(.008f)] // each frame holds two steps or three
    public void FramesAndPhysicsStepsSeeEachEdgeOnce(float physicsStep)
    {
        world.Clock.PhysicsStep = physicsStep;
        Finger held = world.Input.Press(new(100, 100), FingerSource.Touch);
        world.Input.Move(held, new(150, 100));
        Step(2);
        Finger tap = world.Input.Press(new(500, 500), FingerSource.Mouse);
        // Pressed and released between two frames: both phases must still be seen, one after the
        // other.
        world.Input.Release(tap);
        Step(1);
        world.Input.Move(held, new(200, 130));
        world.Input.Release(held);
        world.Input.Move(held, new(900, 900)); // too late
        // Long enough for even the slowest physics step to catch up with the releases.
        Step(20);

        foreach (List<Sighting> seen in new[] { watcher.InFrame, watcher.InStep })
        {
            Assert.Equal([FingerPhase.Began, FingerPhase.Ended], seen.Where(s => s.Finger == tap).Select(s => s.Phase));
            List<Sighting> all = seen.FindAll(s => s.Finger == held);
            Assert.Equal(FingerPhase.Began, all[0].Phase);
            Assert.Equal(FingerPhase.Ended, all[^1].Phase);
            Assert.Equal(2, all.Count(s => s.Phase is FingerPhase.Began or FingerPhase.Ended));
            // (50, 0) and (50, 30) add up to the way from (100, 100) to (200, 130); the move to
            // (900, 900) adds nothing.
            Assert.Equal(new(100, 30), all.Aggregate(Vector2.Zero, (sum, s) => sum + s.Delta));
        }
    }

    [Fact]
    public void TapsDuringAPauseAreNotPlayedToPhysicsAfterwards()
    {
        Finger held = world.Input.Press(Vector2.One, FingerSource.Touch);
        Step(3);
        world.Clock.TimeScale = 0;
        world.Input.Release(world.Input.Press(Vector2.One, FingerSource.Touch));
        world.Input.Release(held);
        Step(5);
        world.Clock.TimeScale = 1;
        Step(5);
        // The tap began and ended while time stood still, so no physics step may meet it. The held
        // finger was known to physics before the pause and still needs its end.
        Assert.All(watcher.InStep, s => Assert.Same(held, s.Finger));
        Assert.Equal(FingerPhase.Ended, watcher.InStep[^1].Phase);
    }

    [Fact]
    public void LosingTheFocusCancelsWhatPeopleHold()
    {
        Finger touch = world.Input.Press(Vector2.One, FingerSource.Touch), bot = world.Input.Press(Vector2.One, FingerSource.Bot);
        world.Input.Press(Key.W);
        Step(2);
        world.Input.LetGo();
        world.Input.Release(touch); // the host's own notice of the end comes late
        Step(1);
        // The late Release must not turn Cancelled into Ended.
        Assert.Equal(FingerPhase.Cancelled, touch.Phase);
        Assert.True(bot.IsDown);
        Assert.False(world.Input.IsHeld(Key.W));
    }

    [Fact]
    public void BlocksAddUp()
    {
        IDisposable first = world.Input.Block(), second = world.Input.Block();
        first.Dispose();
        // Disposing twice counts once; otherwise the second block would be lifted here already.
        first.Dispose();
        world.Input.Press(Vector2.One, FingerSource.Touch);
        // This key is still down when the last block ends, so another Press without a Release is a
        // repeat and not a new stroke.
        world.Input.Press(Key.Escape);
        Step(1);
        Assert.Equal(0, world.Input.Fingers.Length);
        Assert.False(world.Input.BackPressed);
        second.Dispose();
        world.Input.Press(Key.Escape);
        Step(1);
        Assert.False(world.Input.BackPressed, "A key that was held all the time only repeats.");
        world.Input.Release(Key.Escape);
        world.Input.Press(Key.Escape);
        Step(1);
        Assert.True(world.Input.BackPressed);
        Step(1);
        Assert.False(world.Input.BackPressed);
    }

    private void Step(int frames)
    {
        for (int i = 0; i < frames; i++) world.Step();
    }

    /// <summary>
    /// Keeps phase and delta as they were at that moment, since the Finger itself goes on changing.
    /// </summary>
    private sealed record Sighting(Finger Finger, FingerPhase Phase, Vector2 Delta);

    private sealed class Watcher : Component
    {
        public readonly List<Sighting> InFrame = [], InStep = [];

        protected override void Frame() => Look(InFrame);
        protected override void PhysicsStep() => Look(InStep);

        private void Look(List<Sighting> into)
        {
            foreach (Finger finger in World.Input.Fingers) into.Add(new(finger, finger.Phase, finger.Delta));
        }
    }
}
