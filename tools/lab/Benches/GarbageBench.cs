using Doravix.Engine;

namespace Doravix.Lab.Benches;

/// <summary>What a match leaves to the garbage collector.</summary>
internal sealed class GarbageBench : WorstGameBench
{
    /// <summary>The middle one of many half seconds: goals, new guests and taps may take memory, but not all the time.</summary>
    private const int WarmUp = 900, Stretch = 30, Stretches = 41;

    public override string Name => "games: bytes allocated in a frame of the worst";

    /// <summary>The physics library copies the corners of all that a fast body may hit. The game with most of that needs 1850 bytes.</summary>
    public override double Limit => 2000;

    protected override double Measure(Studio studio, World world)
    {
        Run(WarmUp);
        var bytes = new long[Stretches];
        for (int i = 0; i < Stretches; i++) bytes[i] = Run(Stretch);
        Array.Sort(bytes);
        return (double)bytes[Stretches / 2] / Stretch;

        long Run(int frames)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            studio.Run(world, frames, Width, Height);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }
}
