using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Benches;

/// <summary>Measures every game while two people play it. The worst one counts.</summary>
internal abstract class WorstGameBench : IBench
{
    protected const int Width = 135, Height = 240;

    public abstract string Name { get; }
    public abstract double Limit { get; }
    public bool OnlyOrders => true;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        using var studio = new Studio();
        double worst = 0;
        foreach (IPlayable game in Playables.All)
        {
            var world = new World(1);
            studio.Prepare(world, Width, Height);
            game.StartForTwo(world);
            double one = Measure(studio, world);
            world.Close();
            if (one > worst) (worst, Remark) = (one, game.Id);
        }
        return worst;
    }

    /// <summary>Of a match that is just beginning.</summary>
    protected abstract double Measure(Studio studio, World world);
}
