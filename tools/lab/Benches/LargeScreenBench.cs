/*
 * Weighs the pictures that a world holds on a large screen, first with the list open and then six
 * frames into a match of one game. Look takes each reading, and the larger of the two is the
 * result, while both go into the remark.
 */
using System.Diagnostics;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Benches;

/// <summary>The art of the whole program on a screen of 3840 x 2160: of its list, then of a match with much to see.</summary>
internal sealed class LargeScreenBench : IBench
{
    private const int Width = 3840, Height = 2160, Frames = 60;

    public string Name => "large screen: megabytes of art at 3840 x 2160";
    public double Limit => 600;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        using var studio = new Studio();
        var world = new World(1);
        studio.Prepare(world, Width, Height);
        Controller hub = WholeProgram.Open(world);
        double list = Look();
        hub.SelezionaScena(Playables.Find("FROGS").Descriptor);
        hub.GiocoPlayerVSPlayer();
        HeadlessHost.Run(world, 6);
        double match = Look();
        using var self = Process.GetCurrentProcess();
        Remark = FormattableString.Invariant($"{list:0} in the list, {match:0} in a match; without a graphics card the program takes {self.WorkingSet64 / 1e6:0}");
        world.Close();
        return Math.Max(list, match);

        // Runs 60 frames before it reads the bytes, so that art first needed while drawing is
        // counted too.
        double Look()
        {
            studio.Take(world, Width, Height);
            studio.Run(world, Frames, Width, Height);
            return world.Pictures.Bytes / 1e6;
        }
    }
}
