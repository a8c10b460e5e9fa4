/*
 * Presses at random through the whole program to find errors and places with no way out. Run goes
 * through the shuffled games, one for each minute: SpendMinute starts a game and lets the
 * passer-by act, then LeadsBack tries to return to the list. If that fails, Describe saves a
 * picture and the minute counts as stuck. One Visit holds the world, the hub and the window size
 * for the entire run, so each minute starts from what the last one left. The exit code is 0 only
 * without errors and stuck minutes.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;
using Harrowmint.Doravix;

namespace Doravix.Lab.Commands;

/// <summary>Lets a passer-by at the whole program, in windows of all sizes, and sees whether it still listens afterwards.</summary>
internal sealed class WanderCommand : ICommand
{
    public string Name => "wander";
    public string Usage => "wander [--minutes 60 --seed N --game PART OF AN ID]";
    public string Summary => "presses anything, anywhere, for some minutes of game time; every minute the program must still listen, and lead back to its list";

    public int Run(Arguments arguments)
    {
        // Without an option the seed comes from the clock, between 0 and 65535; it is printed
        // below so that a run can be repeated.
        int seed = arguments.Number("seed", Environment.TickCount & 0xffff), minutes = arguments.Number("minutes", 60);
        string part = arguments.Text("game", "");
        Gioco[] games = [.. GameCollection.All.Where(game => game.includeInRelease && game.id.Contains(part, StringComparison.OrdinalIgnoreCase))];
        if (games.Length == 0) throw new ArgumentException($"There is no game '{part}'.");
        Console.WriteLine($"seed {seed}");

        using var faults = new FaultCount();
        using var visit = new Visit(seed);
        visit.Random.Shuffle(games);
        int stuck = 0;
        for (int minute = 1; minute <= minutes; minute++)
        {
            // The remainder goes round the list: with 3 games, minutes 1 to 4 take the indices 1,
            // 2, 0 and 1.
            visit.SpendMinute(games[minute % games.Length]);
            if (visit.LeadsBack()) continue;
            stuck++;
            Console.WriteLine($"minute {minute}: {visit.Describe($"stuck-{seed}-{minute}.png")}");
        }
        visit.Leave();
        // Forces a collection first, so the figure shows what is still held after the world was
        // closed.
        Console.WriteLine($"{minutes} minutes, {visit.Played.Count} games, {faults.Errors} errors, {stuck} times stuck; {GC.GetTotalMemory(true) / 1e6:0} MB left");
        return faults.Errors == 0 && stuck == 0 ? 0 : 1;
    }

    /// <summary>Somebody at the running program.</summary>
    private sealed class Visit : IDisposable
    {
        /// <summary>
        /// Drawing every tenth frame makes 360 drawings in a minute's 3600 steps. Small and Large
        /// bound both sides of the window in pixels; Large itself is never drawn, as Next leaves
        /// out its upper end.
        /// </summary>
        private const int FramesADrawing = 10, MostWaysBack = 40, Small = 300, Large = 1500;
        private readonly Studio studio = new();
        private readonly World world;
        private readonly Controller hub;
        private readonly Passerby somebody;
        private int width = 540, height = 960;

        /// <summary>
        /// The same seed feeds the choice of sizes and modes, the world and the passer-by, so one
        /// number fixes all three.
        /// </summary>
        public Visit(int seed)
        {
            Random = new(seed);
            world = new(seed);
            studio.Prepare(world, width, height);
            hub = WholeProgram.Open(world);
            somebody = new(world, seed);
        }

        public Random Random { get; }

        /// <summary>Ids of the games that got past their countdown.</summary>
        public HashSet<string> Played { get; } = [];

        /// <summary>Begins with a game, in a window of another size, and goes wherever the presses lead.</summary>
        public void SpendMinute(Gioco game)
        {
            (width, height) = (Random.Next(Small, Large), Random.Next(Small, Large));
            // The scene must be chosen first, as the two calls below name only the mode and the
            // difficulty.
            hub.SelezionaScena(game);
            if (Random.Next(2) == 0) hub.GiocoPlayerVSPlayer();
            else hub.GiocoPlayerVSCPU((Difficolta)Random.Next(3));

            for (int frame = 0; frame < 60 * 60; frame++)
            {
                somebody.Act();
                world.Step();
                if (frame % FramesADrawing == 0) studio.Draw(world, width, height);
                // Looks at every step, as a press may have led to a game other than the one this
                // minute began with.
                if (hub is { phase: MatchPhase.Playing, giocoSelezionato: { } played }) Played.Add(played.id);
            }
            somebody.StepBack();
        }

        /// <summary>The back key, pressed long often enough, ends everything.</summary>
        public bool LeadsBack()
        {
            for (int i = 0; i < MostWaysBack; i++)
            {
                // Back at the list means that no match is on, no menu is open and input is not
                // blocked. It is asked before each press, so a program already there gets no key.
                if (hub.phase == MatchPhase.None && ControllerMenu.Instance is { menuAperto: null } && !world.Input.Blocked) return true;
                // The key stays down for 1.2 seconds of game time, and .8 more pass before the
                // next look, so that what it set off can finish. 40 tries take 80 seconds, taps
                // not included.
                world.Input.Press(Key.Escape);
                HeadlessHost.Run(world, 1.2);
                world.Input.Release(Key.Escape);
                HeadlessHost.Run(world, .8);
                // Only a tournament asks before it lets go.
                if (ScreenText.Find(world, new StringaTradotta("tournament.leave").GetStringaTradotta()) is { } place) Tap(place);
            }
            return false;
        }

        /// <summary>Where the program stands, with a picture of it.</summary>
        public string Describe(string path)
        {
            studio.Save(world, path, width, height);
            return $"{hub.giocoSelezionato?.id} stays {hub.phase}, input {(world.Input.Blocked ? "blocked" : "free")}, "
                + $"menu '{ControllerMenu.Instance!.menuAperto}', {path}";
        }

        /// <summary>
        /// Run calls this before it measures memory; Dispose frees only the studio and leaves the
        /// world alone.
        /// </summary>
        public void Leave()
        {
            world.Pause(true);
            world.Close();
        }

        public void Dispose() => studio.Dispose();

        private void Tap(Vector2 place)
        {
            // The world runs between press and release, so that some frames see the finger down,
            // and again afterwards, so that the answer takes effect before LeadsBack looks once
            // more.
            Finger finger = world.Input.Press(place, FingerSource.Mouse);
            HeadlessHost.Run(world, .1);
            world.Input.Release(finger);
            HeadlessHost.Run(world, .8);
        }
    }
}
