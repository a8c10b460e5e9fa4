/*
 * Times the frames of the list page while a Hand component keeps it scrolling at full speed.
 * Measure builds the page, hangs the Hand on its scroll view, makes one unmeasured round and then
 * takes the time and the allocations in separate rounds. It leaves the build time and the bytes in
 * fields, from which Remark is put together afterwards.
 */
using System.Diagnostics;
using System.Numerics;
using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Gallery;

namespace Doravix.Lab.Benches;

/// <summary>A frame of the list of games while all of its cards rush by, from top to bottom and back.</summary>
internal sealed class ListBench : IBench
{
    private const int Frames = 600, Width = 135, Height = 240;
    private const float Speed = 6000;
    private double opening;
    private long bytes;

    public string Name => $"list: milliseconds of work in a frame while {GameCollection.All.Count} cards scroll";
    public double Limit => 2;
    public bool OnlyOrders => true;
    public string Remark => FormattableString.Invariant($"built in {opening:0} ms, {bytes / Frames} bytes allocated a frame");

    public double Measure()
    {
        using var studio = new Studio();
        var world = new World();
        studio.Prepare(world, Width, Height);
        long begin = Stopwatch.GetTimestamp();
        new ListPage().Build(world);
        opening = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        ScrollView list = world.FindAll<ScrollView>()[0];
        list.GameObject.Add(new Hand { List = list });
        // Once to the end and back, so that no art is missing any more.
        studio.Measure(world, Frames, Width, Height);
        double seconds = studio.Measure(world, Frames, Width, Height);
        long before = GC.GetAllocatedBytesForCurrentThread();
        // Only steps are counted here, without drawing, so the bytes in the remark are those of
        // the stepping alone.
        for (int i = 0; i < Frames; i++) world.Step();
        bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        world.Close();
        return seconds * 1000;
    }

    private sealed class Hand : Component
    {
        private float way = Speed;

        public required ScrollView List { get; init; }

        protected override void Frame()
        {
            // Turns round only at an end and keeps its direction in between. The velocity is set
            // anew in every frame, so the scrolling cannot run down.
            if (List.NormalizedPosition.Y is <= 0 or >= 1) way = List.NormalizedPosition.Y <= 0 ? -Speed : Speed;
            List.Velocity = new Vector2(0, way);
        }
    }
}
