using System.Collections.Concurrent;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Osmerith;

namespace Doravix;

/// <summary>What holds for every game of a family, without knowing any of them.</summary>
public static class EveryGame
{
    private const int Visits = 16, WarmUps = 8;

    /// <summary>Game time that the longest match may take, though its people are interrupted all the time.</summary>
    private const double LongestMatch = 900;

    /// <summary>
    /// Leaves each game at any moment, again and again, and looks for what it left behind. On the way people lose their fingers in the middle of what
    /// they do, and must still be able to finish a match. Several games are tried at once; with a part of an id in
    /// the variable GAME only those.
    /// </summary>
    public static void LeavesNothingBehind(IReadOnlyList<Gioco> games)
    {
        string part = Environment.GetEnvironmentVariable("GAME") ?? "";
        var waiting = new ConcurrentQueue<Gioco>(games.Where(game => game.id.Contains(part, StringComparison.OrdinalIgnoreCase)));
        Assert.False(waiting.IsEmpty, $"GAME={part} is part of no id here. There are {string.Join(", ", games.Select(game => game.id))}.");
        var faults = new ConcurrentQueue<Exception>();
        var worlds = new ConcurrentDictionary<World, string>();
        void Hear(LogLine line)
        {
            // Other tests run beside this one, and some fail on purpose.
            // A routine of something that is already gone shows that a game goes on after its end.
            bool isFault = line.Kind == LogKind.Exception || (line.Kind == LogKind.Warning && line.Message.EndsWith("cannot run a routine.", StringComparison.Ordinal));
            if (isFault && World.Exists && worlds.ContainsKey(World.Current)) faults.Enqueue(line.Fault ?? new InvalidOperationException(line.Message));
        }
        EngineLog.Heard += Hear;
        void TryGames()
        {
            while (waiting.TryDequeue(out Gioco? game))
            {
                var table = new MatchTable(game);
                worlds[table.World] = game.id;
                try { LeaveOften(game, table); }
                catch (Exception fault) { faults.Enqueue(new InvalidOperationException($"{game.id}: {fault.Message}", fault)); }
                worlds.TryRemove(table.World, out _);
            }
        }
        // Threads of their own: on the pool's they would keep the bots' thoughts waiting, and with them the games that were left.
        Thread[] hands = [.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => new Thread(TryGames))];
        foreach (Thread hand in hands) hand.Start();
        foreach (Thread hand in hands) hand.Join();
        EngineLog.Heard -= Hear;
        if (!faults.IsEmpty) throw new AggregateException(faults);
    }

    private static void LeaveOften(Gioco game, MatchTable table)
    {
        var random = new Random(7);
        // In slow games nothing bursts during the first visits.
        Assert.NotNull(VFXManager.Instance);
        // What the match shows is built when it is first seen.
        table.Match.cooldown.ShowTie();
        table.Match.cooldown.StopCooldown();
        if (game.supportsOnlineMode) SeeRivalsTurn(table);
        for (int i = 0; i < WarmUps; i++) Visit(table, random);
        string before = Traces(table.World);
        var visits = new List<WeakReference>();
        for (int i = 0; i < Visits; i++)
        {
            visits.Add(Visit(table, random));
            Assert.Equal(before, Traces(table.World));
        }
        // Only the last one may still be on somebody's mind. Work in the background lets go of a closed game when it ends, a leak never does.
        for (int i = 0; i < 50 && visits.SkipLast(1).Any(visit => visit.IsAlive); i++)
        {
            GC.Collect();
            Thread.Sleep(20);
        }
        Assert.DoesNotContain(visits.SkipLast(1), visit => visit.IsAlive);
        PlayToTheEnd(table, random);
        // The program may end in the middle of a match, too.
        Enter(table, random);
        table.Wait(5);
        table.World.Close();
    }

    private static void SeeRivalsTurn(MatchTable table)
    {
        table.Match.GiocoPlayerVSOnline();
        table.Until(() => table.Match.phase == MatchPhase.Playing);
        table.Match.Turno(Giocatore.BLU);
        table.Wait(1);
        table.Match.LeaveCurrentGame();
        table.Until(() => table.Match.phase == MatchPhase.None);
    }

    /// <summary>Plays for a while, sometimes to the end, and goes.</summary>
    private static WeakReference Visit(MatchTable table, Random random)
    {
        (World world, MatchController match) = (table.World, table.Match);
        Enter(table, random);
        var game = new WeakReference(match.scenaAttiva);
        PlayOn(table, random, random.NextDouble() * random.Next(1, 30));
        if (random.Next(3) == 0) match.Vittoria(random.Next(3) switch { 0 => null, 1 => Giocatore.ROSSO, _ => Giocatore.BLU });
        match.ChiudiScena();
        table.Until(() => match.phase == MatchPhase.None);
        // The last fanfare may fade away.
        table.Wait(4);
        return game;
    }

    /// <summary>Whoever loses a finger again and again must still be able to finish a match.</summary>
    private static void PlayToTheEnd(MatchTable table, Random random)
    {
        Enter(table, random);
        PlayOn(table, random, LongestMatch);
        Assert.True(table.Match.phase != MatchPhase.Playing,
            $"After {LongestMatch} seconds with interruptions it stands {table.Match.ShownPoints(Giocatore.ROSSO)} : {table.Match.ShownPoints(Giocatore.BLU)}.");
        if (table.Match.giocoSelezionato is { isSingle: false, pointsAreResult: true }) CheckWinner(table.Match);
        table.Until(() => table.Match.phase == MatchPhase.None);
        table.Wait(4);
    }

    /// <summary>The result must not belie the points beside it. Some games have none.</summary>
    private static void CheckWinner(MatchController match)
    {
        (long red, long blue) = (match.ShownPoints(Giocatore.ROSSO), match.ShownPoints(Giocatore.BLU));
        Assert.True(red == blue || match.winner == (red > blue ? Giocatore.ROSSO : Giocatore.BLU), $"At {red} : {blue} the winner is {match.winner}.");
    }

    /// <summary>Lets people play for so long at most; every few seconds something takes all fingers away in the middle of what they do.</summary>
    private static void PlayOn(MatchTable table, Random random, double seconds)
    {
        (World world, MatchController match) = (table.World, table.Match);
        double ends = world.Clock.UnscaledTime + seconds;
        while (match.phase == MatchPhase.Playing && world.Clock.UnscaledTime < ends)
        {
            double next = Math.Min(ends, world.Clock.UnscaledTime + random.NextDouble() * 8);
            HeadlessHost.Run(world, () => match.phase != MatchPhase.Playing || world.Clock.UnscaledTime >= next, seconds);
            if (match.phase == MatchPhase.Playing) Interrupt(table);
        }
    }

    /// <summary>A page opens over the match for a moment, in which nothing moves that can be hit.</summary>
    private static void Interrupt(MatchTable table)
    {
        UiBox page = table.Match.Overlay.Pages.Open("interruption");
        TakeFingers(table.World.Input);
        table.Wait(.03f);
        List<(Collider2D Thing, Vector2 Place, Vector2 Up, Vector2 Velocity)> before = table.World.FindAll<Collider2D>().ConvertAll(Motion);
        table.Wait(.1f);
        foreach (var motion in before)
        {
            if (!motion.Thing.Exists()) continue;
            var now = Motion(motion.Thing);
            float change = Vector2.Distance(now.Place, motion.Place) + Vector2.Distance(now.Up, motion.Up) + Vector2.Distance(now.Velocity, motion.Velocity);
            Assert.True(change < .01f, $"{motion.Thing} went on under a page, from {motion} to {now}.");
        }
        // Some lead a finger all the time, and have put it on the page.
        TakeFingers(table.World.Input);
        table.Match.Overlay.Pages.Close(page);
    }

    private static (Collider2D Thing, Vector2 Place, Vector2 Up, Vector2 Velocity) Motion(Collider2D thing) =>
        (thing, thing.Transform.Position2, thing.Transform.Up.AsVector2(), thing.Body?.Velocity ?? default);

    /// <summary>Scripted people's fingers count as a bot's, which no page takes away by itself.</summary>
    private static void TakeFingers(InputStream input)
    {
        foreach (Finger finger in input.Fingers) input.Cancel(finger);
    }

    /// <summary>Begins a match of any kind, with somebody at each seat.</summary>
    private static void Enter(MatchTable table, Random random)
    {
        MatchController match = table.Match;
        if (random.Next(2) == 0) match.GiocoPlayerVSPlayer();
        else if (match.giocoSelezionato!.supportsOnlineMode && random.Next(2) == 0) match.GiocoPlayerVSOnline();
        else match.GiocoPlayerVSCPU((Difficolta)random.Next(3));
        table.Until(() => match.phase == MatchPhase.Playing);
        foreach (Seat seat in new[] { Seat.Red, Seat.Blue })
            if (seat == Seat.Red || !match.CPU) match.giocoSelezionato!.persona?.Invoke().SitDown(match.scenaAttiva!, seat, random.Next());
    }

    /// <summary>Everything that a game could have changed for the next one.</summary>
    private static string Traces(World world)
    {
        List<Component> parts = world.FindAll<Component>(includeInactive: true);
        return FormattableString.Invariant($"""
            objects {string.Join(' ', world.Roots.Select(r => r.Name))}
            components {parts.Count}
            routines {world.Routines.Count}
            tweens {VelmaroTween.Instance.tweenAttivi}
            time {world.Clock.TimeScale} {world.Clock.PhysicsStep}
            gravity {world.Physics2D.Gravity} {world.Physics3D.Gravity}
            input {world.Input.Blocked} {world.Input.OnlySeat} {world.Input.ShowsKeys} {world.Input.Fingers.Length}
            sounds {parts.Count(p => p is AudioSource { IsPlaying: true })}
            scene '{world.Scene}'
            """);
    }
}
