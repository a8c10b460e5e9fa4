/*
 * Times the steps of a world in which 500 objects carry four tweens each, and returns the median
 * step as a percentage of one frame's length. Measure builds the scene, lets it warm up, then
 * times 300 steps one by one while counting the bytes allocated on this thread. Remark divides
 * that count by the frames, so it has a meaning only once Measure has returned.
 */
using System.Diagnostics;
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Benches;

/// <summary>A frame with 2,000 tweens of all kinds on their way.</summary>
internal sealed class TweenBench : IBench
{
    private const int Objects = 500, Warmup = 60, Frames = 300;
    private const float Long = 1000;
    private long bytes;

    public string Name => "tweens: share of a frame for 2,000 at once, in percent";
    public double Limit => 5;
    public string Remark => $"{bytes / Frames} bytes allocated a frame";

    public double Measure()
    {
        var world = new World();
        for (int i = 0; i < Objects; i++)
        {
            var thing = new GameObject("thing");
            SpriteRenderer sprite = thing.Add(new SpriteRenderer());
            // The check after the timed loop relies on none of the four tweens ending within the
            // 360 steps.
            VelmaroTween.Muovi(thing, new Vector3(i, 5, 0), Long).SetCurvaAnimazione(CurvaAnimazione.BackOut());
            VelmaroTween.Scala(thing, 2, Long).SetCurvaAnimazione(CurvaAnimazione.Smooth());
            VelmaroTween.RuotaZ(thing, 90, Long);
            VelmaroTween.Alpha(sprite, 0, Long);
        }
        for (int i = 0; i < Warmup; i++) world.Step();
        var ticks = new long[Frames];
        // Read after the array of ticks exists, so that the array itself is not counted.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            world.Step();
            ticks[i] = Stopwatch.GetTimestamp() - start;
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        if (VelmaroTween.Instance.tweenAttivi != Objects * 4) throw new InvalidOperationException("Some tweens ended too soon.");
        // The median, since now and then another program takes the processor away.
        Array.Sort(ticks);
        // Element 150 of the 300 sorted times. A median step of a twentieth of FrameLength gives
        // 5, which just meets the limit.
        return Stopwatch.GetElapsedTime(0, ticks[Frames / 2]).TotalSeconds / Clock.FrameLength * 100;
    }
}
