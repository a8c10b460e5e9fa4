using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;
using Harrowmint.Doravix;

namespace Doravix.Lab.Commands;

/// <summary>Lets a passer-by at the whole program, in windows of all sizes, and sees whether it still listens afterwards.</summary>
internal sealed class WanderCommand : ICommand
{
    private const int SecondsAtOnce = 60, FramesADrawing = 10, Ways = 40, Small = 300, Large = 1500;

    public string Name => "wander";
    public string Usage => "wander [--minutes 60 --seed N --game PART OF AN ID]";
    public string Summary => "presses anything, anywhere, for some minutes of game time; every minute the program must still listen, and lead back to its list";

    public int Run(Arguments arguments)
    {
        int seed = arguments.Number("seed", Environment.TickCount & 0xffff), minutes = arguments.Number("minutes", 60);
        Console.WriteLine($"seed {seed}");
        using var faults = new FaultCount();
        using var studio = new Studio();
        var random = new Random(seed);
        var world = new World(seed);
        (int width, int height) = (540, 960);
        studio.Prepare(world, width, height);
        Controller hub = WholeProgram.Open(world);
        var somebody = new Passerby(world, seed);
        Gioco[] games = [.. GameCollection.All.Where(game => game.includeInRelease && game.id.Contains(arguments.Text("game", ""), StringComparison.OrdinalIgnoreCase))];
        random.Shuffle(games);
        var seen = new HashSet<string>();
        int stuck = 0;
        for (int minute = 1; minute <= minutes; minute++)
        {
            (width, height) = (random.Next(Small, Large), random.Next(Small, Large));
            Begin(hub, games[minute % games.Length], random);
            for (int frame = 0; frame < SecondsAtOnce * 60; frame++)
            {
                somebody.Act();
                world.Step();
                if (frame % FramesADrawing == 0) studio.Draw(world, width, height);
                if (hub is { phase: MatchPhase.Playing, giocoSelezionato: { } game }) seen.Add(game.id);
            }
            somebody.StepBack();
            if (LeadsBack(world, hub)) continue;
            stuck++;
            string path = $"stuck-{seed}-{minute}.png";
            studio.Save(world, path, width, height);
            Console.WriteLine($"minute {minute}: {hub.giocoSelezionato?.id} stays {hub.phase}, "
                + $"input {(world.Input.Blocked ? "blocked" : "free")}, menu '{ControllerMenu.Instance!.menuAperto}', {path}");
        }
        world.Pause(true);
        world.Close();
        Console.WriteLine($"{minutes} minutes, {seen.Count} games, {faults.Errors} errors, {stuck} times stuck; {GC.GetTotalMemory(true) / 1e6:0} MB left");
        return faults.Errors == 0 && stuck == 0 ? 0 : 1;
    }

    /// <summary>By chance alone, nobody would find the games at the end of the list.</summary>
    private static void Begin(Controller hub, Gioco game, Random random)
    {
        hub.SelezionaScena(game);
        if (random.Next(2) == 0) hub.GiocoPlayerVSPlayer();
        else hub.GiocoPlayerVSCPU((Difficolta)random.Next(3));
    }

    /// <summary>The back key, pressed long often enough, ends everything.</summary>
    private static bool LeadsBack(World world, Controller hub)
    {
        for (int i = 0; i < Ways; i++)
        {
            if (hub.phase == MatchPhase.None && ControllerMenu.Instance is { menuAperto: null } && !world.Input.Blocked) return true;
            world.Input.Press(Key.Escape);
            HeadlessHost.Run(world, 1.2);
            world.Input.Release(Key.Escape);
            HeadlessHost.Run(world, .8);
            // Only a tournament asks before it lets go.
            if (ScreenText.Find(world, new StringaTradotta("tournament.leave").GetStringaTradotta()) is not { } place) continue;
            Finger finger = world.Input.Press(place, FingerSource.Mouse);
            HeadlessHost.Run(world, .1);
            world.Input.Release(finger);
            HeadlessHost.Run(world, .8);
        }
        return false;
    }
}
