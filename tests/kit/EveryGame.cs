using System.Collections.Concurrent;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Osmerith;

namespace Doravix;

/// <summary>What holds for every game of a family, without knowing any of them.</summary>
public static class EveryGame
{
    private const int Visits = 50, WarmUps = 8;

    /// <summary>
    /// Leaves each game at any moment, again and again, and looks for what it left behind. Several are tried at once; with a part of an id in
    /// the variable GAME only those.
    /// </summary>
    public static void LeavesNothingBehind(IReadOnlyList<Gioco> games)
    {
        string part = Environment.GetEnvironmentVariable("GAME") ?? "";
        var faults = new ConcurrentQueue<Exception>();
        var worlds = new ConcurrentDictionary<World, string>();
        void Hear(LogLine line)
        {
            // Other tests run beside this one, and some fail on purpose.
            if (line.Kind == LogKind.Exception && World.Exists && worlds.ContainsKey(World.Current)) faults.Enqueue(line.Fault ?? new InvalidOperationException(line.Message));
        }
        EngineLog.Heard += Hear;
        Parallel.ForEach(games.Where(game => game.id.Contains(part, StringComparison.OrdinalIgnoreCase)), game =>
        {
            var table = new MatchTable(game);
            worlds[table.World] = game.id;
            try { LeaveOften(game, table); }
            catch (Exception fault) { faults.Enqueue(new InvalidOperationException($"{game.id}: {fault.Message}", fault)); }
            worlds.TryRemove(table.World, out _);
        });
        EngineLog.Heard -= Hear;
        if (!faults.IsEmpty) throw new AggregateException(faults);
    }

    private static void LeaveOften(Gioco game, MatchTable table)
    {
        var random = new Random(7);
        // In slow games nothing bursts during the first visits.
        Assert.NotNull(VFXManager.Instance);
        // What the match shows is built when it is first seen.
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
        double leaves = world.Clock.UnscaledTime + random.NextDouble() * random.Next(1, 30);
        table.Until(() => world.Clock.UnscaledTime >= leaves);
        if (random.Next(3) == 0) match.Vittoria(random.Next(3) switch { 0 => null, 1 => Giocatore.ROSSO, _ => Giocatore.BLU });
        match.ChiudiScena();
        table.Until(() => match.phase == MatchPhase.None);
        // The last fanfare may fade away.
        table.Wait(4);
        return game;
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
