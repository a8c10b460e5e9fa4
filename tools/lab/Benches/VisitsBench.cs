/*
 * Measures how much managed memory stays behind when every game has been opened a second time in
 * the same running program. Measure opens the program once, then calls VisitAll twice with a
 * reading of Kept after each round. The first round may fill caches and load what is kept on
 * purpose, so only the growth from the first to the second is returned.
 */
using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Playing;
using Harrowmint.Doravix;

namespace Doravix.Lab.Benches;

/// <summary>
/// Opens every game of the whole program, plays for some seconds and leaves again, twice. What the second round adds to what is kept would be
/// added by every evening.
/// </summary>
internal sealed class VisitsBench : IBench
{
    private const int Width = 270, Height = 480, Frames = 240;

    public string Name => "visits: megabytes that stay when every game was opened once more";
    public double Limit => 2;
    public bool OnlyOrders => true;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        using var studio = new Studio();
        var world = new World(1);
        studio.Prepare(world, Width, Height);
        Controller hub = WholeProgram.Open(world);
        Run(Frames);
        double fresh = Kept();
        VisitAll();
        double first = Kept();
        VisitAll();
        double second = Kept();
        Remark = FormattableString.Invariant($"{fresh:0} MB in the list, {first:0} MB after every game, then {second:0} MB");
        world.Close();
        // Memory that shrank counts as no growth. Readings of 180 and 181.5 MB give 1.5.
        return Math.Max(0, second - first);

        void VisitAll()
        {
            foreach (Gioco game in GameCollection.All)
            {
                hub.SelezionaScena(game);
                hub.GiocoPlayerVSCPU(Difficolta.Hard);
                Run(Frames);
                hub.LeaveCurrentGame();
                // Leaving takes some frames, so the next game is chosen only when the hub is back
                // at no phase, or after 10 seconds at most.
                HeadlessHost.Run(world, () => hub.phase == MatchPhase.None, 10);
                Run(Frames);
            }
        }

        void Run(int frames) => studio.Run(world, frames, Width, Height);
    }

    private static double Kept()
    {
        // Objects with finalizers are freed only by a collection after those have run, hence the
        // wait and then the second, forced collection inside GetTotalMemory.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return GC.GetTotalMemory(true) / 1e6;
    }
}
