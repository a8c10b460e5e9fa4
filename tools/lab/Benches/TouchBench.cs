/*
 * Lays out a grid of 200 touchable circles, presses ten fingers and moves them all before every
 * step. Measure times the steps alone and returns the median as a percentage of a frame's length;
 * the bytes allocated in the same frames go into the remark.
 */
using System.Diagnostics;
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Benches;

/// <summary>A frame in which 200 touchable objects follow ten fingers each, all of them moving.</summary>
internal sealed class TouchBench : IBench
{
    private const int Columns = 10, Rows = 20, FingerCount = 10, Warmup = 1000, Frames = 300;
    private long bytes;

    public string Name => "touches: share of a frame for 200 objects and ten fingers, in percent";
    public double Limit => 5;
    public string Remark => $"{bytes / Frames} bytes allocated a frame";

    public double Measure()
    {
        var world = new World();
        new GameObject("eye") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = 9.6f });
        int drags = 0;
        for (int i = 0; i < Columns * Rows; i++)
        {
            var piece = new GameObject("piece");
            piece.Transform.Position = new(i % Columns - 4.5f, i / Columns * .9f - 8.6f, 0);
            piece.Add(new CircleCollider { Radius = .45f });
            // Both limits are raised to ten, so that no piece turns a finger away.
            piece.Add(new Touchable { tocchiMassimiConsentiti = FingerCount, tocchiMassimiConsentitiSuQuestoTouchable = FingerCount }).eventiTocco.onDrag.Wire(_ => drags++);
        }
        world.Step();
        var fingers = new Finger[FingerCount];
        for (int i = 0; i < FingerCount; i++) fingers[i] = world.Input.Press(Place(i, 0), FingerSource.Touch);
        // Frames count from 1, so place 0 stays unused and the measured ones are 1001 to 1300.
        var ticks = new long[Warmup + Frames + 1];
        for (int frame = 1; frame <= Warmup + Frames; frame++)
        {
            for (int i = 0; i < FingerCount; i++) world.Input.Move(fingers[i], Place(i, frame));
            long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            world.Step();
            ticks[frame] = Stopwatch.GetTimestamp() - start;
            // Reset in the last frame of the warm-up, so that exactly 300 frames are summed.
            if (frame == Warmup) bytes = 0;
            else bytes += GC.GetAllocatedBytesForCurrentThread() - before;
        }
        if (drags == 0) throw new InvalidOperationException("Nothing was dragged, so nothing was measured.");
        // The median, since now and then another program takes the processor away.
        Array.Sort(ticks, Warmup + 1, Frames);
        // Only the measured part was sorted, so its middle is at 1000 + 150. With a frame of 1/60
        // second, a step of 0.5 milliseconds gives 3.
        return Stopwatch.GetElapsedTime(0, ticks[Warmup + Frames / 2]).TotalSeconds / Clock.FrameLength * 100;
    }

    /// <summary>
    /// Each finger keeps its column, from x = 100 to 955, and swings between y = 160 and 1760, each
    /// at a different phase.
    /// </summary>
    private static Vector2 Place(int finger, int frame) => new(100 + finger * 95, 960 + MathF.Sin(frame * .05f + finger) * 800);
}
