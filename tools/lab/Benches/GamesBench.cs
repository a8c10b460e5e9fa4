/*
 * Steps and draws a game that the base class hands over, first unmeasured for 600 frames, then for
 * 900 whose time in seconds becomes milliseconds.
 */
using Doravix.Engine;

namespace Doravix.Lab.Benches;

/// <summary>A frame of every game.</summary>
internal sealed class GamesBench : WorstGameBench
{
    private const int WarmUp = 600, Frames = 900;

    public override string Name => "games: milliseconds of work in a frame of the slowest";
    public override double Limit => 2;

    protected override double Measure(Studio studio, World world)
    {
        studio.Measure(world, WarmUp, Width, Height);
        return studio.Measure(world, Frames, Width, Height) * 1000;
    }
}
