using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Benches;

/// <summary>What a match of every game leaves to the garbage collector while two people play it. The worst one counts.</summary>
internal sealed class GarbageBench : IBench
{
    /// <summary>The middle one of many half seconds: goals, new guests and taps may take memory, but not all the time.</summary>
    private const int WarmUp = 900, Stretch = 30, Stretches = 41, Width = 135, Height = 240;

    public string Name => "games: bytes allocated in a frame of the worst";

    /// <summary>The physics library copies the corners of all that a fast body may hit. The game with most of that needs 1850 bytes.</summary>
    public double Limit => 2000;
    public bool OnlyOrders => true;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        using var studio = new Studio();
        double most = 0;
        foreach (IPlayable game in Playables.All)
        {
            double one = Measure(studio, game);
            if (one <= most) continue;
            (most, Remark) = (one, game.Id);
        }
        return most;
    }

    private static double Measure(Studio studio, IPlayable game)
    {
        var world = new World(1);
        studio.Prepare(world, Width, Height);
        game.StartForTwo(world);
        Run(WarmUp);
        var bytes = new long[Stretches];
        for (int i = 0; i < Stretches; i++) bytes[i] = Run(Stretch);
        world.Close();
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
