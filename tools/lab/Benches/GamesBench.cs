using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Benches;

/// <summary>A frame of every game while two people play it. The slowest one counts.</summary>
internal sealed class GamesBench : IBench
{
    private const int WarmUp = 600, Frames = 900, Width = 135, Height = 240;

    public string Name => "games: milliseconds of work in a frame of the slowest";
    public double Limit => 2;
    public bool OnlyOrders => true;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        using var studio = new Studio();
        double slowest = 0;
        foreach (IPlayable game in Playables.All)
        {
            double one = Measure(studio, game) * 1000;
            if (one <= slowest) continue;
            (slowest, Remark) = (one, game.Id);
        }
        return slowest;
    }

    private static double Measure(Studio studio, IPlayable game)
    {
        var world = new World(1);
        studio.Prepare(world, Width, Height);
        game.StartForTwo(world);
        studio.Measure(world, WarmUp, Width, Height);
        double seconds = studio.Measure(world, Frames, Width, Height);
        world.Close();
        return seconds;
    }
}
