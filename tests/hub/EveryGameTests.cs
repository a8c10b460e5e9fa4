/*
 * Takes each game through many visits in one world and compares what the world holds after each
 * visit with what it held before. Visit starts a match, lets Sit fill the free seats, leaves after
 * a random while and hands back a weak reference to the scene. Traces puts the state into text, so
 * a failure shows the line that differs.
 */
using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix.Hub.Tests;

/// <summary>What holds for every game of the collection, without knowing any of them.</summary>
public sealed class EveryGameTests
{
    private const int Visits = 50, WarmUps = 8;

    public static TheoryData<string> Games => [.. GameCollection.All.Select(game => game.id)];

    [Theory]
    [MemberData(nameof(Games))]
    public void Leaving_at_any_moment_leaves_nothing_behind(string id)
    {
        var world = new World(1);
        ThreadUtil.Initialize();
        Controller hub = HubTemplate.Create();
        hub.giocoSelezionato = GameCollection.All.First(game => game.id == id);
        // The fixed seed repeats the same modes, lengths and results in each run, so a failure can
        // be met again.
        var random = new Random(7);
        // What the hub shows is built when it is first seen.
        for (int i = 0; i < WarmUps; i++) Visit(world, hub, random);
        string before = Traces(world);
        var games = new List<WeakReference>();
        for (int i = 0; i < Visits; i++)
        {
            games.Add(Visit(world, hub, random));
            Assert.Equal(before, Traces(world));
        }
        GC.Collect();
        // Only the last one may still be on somebody's mind.
        Assert.DoesNotContain(games.SkipLast(1), game => game.IsAlive);
        world.Close();
    }

    /// <summary>Plays for a while, sometimes to the end, and goes.</summary>
    private static WeakReference Visit(World world, Controller hub, Random random)
    {
        if (random.Next(2) == 0) hub.GiocoPlayerVSPlayer();
        else hub.GiocoPlayerVSCPU((Difficolta)random.Next(3));
        Until(world, () => hub.fase == MatchPhase.Playing);
        // With CPU set the blue seat is taken already, so only red needs a player.
        foreach (Seat seat in new[] { Seat.Red, Seat.Blue })
            if (seat == Seat.Red || !hub.CPU) Sit(hub, seat, random);
        // Held weakly, since a plain reference in the list would itself keep the scene alive.
        var game = new WeakReference(hub.scenaAttiva);
        // Anything from 0 to just under 29 seconds, on the unscaled clock, so a game that slows or
        // halts its time cannot hold up the visit.
        double leaves = world.Clock.UnscaledTime + random.NextDouble() * random.Next(1, 30);
        Until(world, () => world.Clock.UnscaledTime >= leaves);
        // In about one visit of three the match is decided first, so leaving is also tried while
        // its end is being shown.
        if (random.Next(3) == 0) hub.Vittoria(random.Next(3) switch { 0 => null, 1 => Giocatore.ROSSO, _ => Giocatore.BLU });
        hub.ChiudiScena();
        hub.victoryScreen.Choose(again: false);
        Until(world, () => hub.fase == MatchPhase.None);
        // The last fanfare may fade away.
        HeadlessHost.Run(world, 4);
        return game;
    }

    private static void Sit(Controller hub, Seat seat, Random random)
    {
        if (hub.giocoSelezionato!.persona?.Invoke() is not { } person) return;
        (person.Seat, person.Random) = (seat, new(random.Next()));
        hub.scenaAttiva!.Add(person);
    }

    /// <summary>
    /// A condition not met within the limit fails the test here, instead of letting the visit go on
    /// with a match that never opened.
    /// </summary>
    private static void Until(World world, Func<bool> condition) => Assert.True(HeadlessHost.Run(world, condition, 60));

    /// <summary>Everything that a game could have changed for the next one.</summary>
    private static string Traces(World world)
    {
        // Inactive components count too, as a game could leave those behind unseen.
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
