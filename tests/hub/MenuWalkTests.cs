/*
 * Walks through the hub with seeded random touches and Escape strikes, then checks that the games
 * list can be reached again and that no error was logged. The test makes each move through
 * PressSomething and now and then ends a running match itself. Each place it gets to is noted in a
 * set, so that a walk that got stuck early cannot pass. The faults gathered from the engine log
 * are judged only after the way back has been tried.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Xunit.Abstractions;

namespace Doravix.Hub.Tests;

/// <summary>Somebody presses anything, anywhere, at any moment.</summary>
public sealed class MenuWalkTests(ITestOutputHelper output)
{
    private const int Presses = 2000, Escapes = 12;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_list_always_comes_back(int seed)
    {
        var world = new World(seed);
        // The whole walk hangs on this one sequence. An extra draw, or one left out, in the loop
        // or in PressSomething gives another walk for the same seed, and the places expected at
        // the end might then be missed.
        var random = new Random(seed);
        var seen = new HashSet<string>();
        var faults = new List<string>();
        void Hear(LogLine line)
        {
            // Other tests run beside this one.
            if (line.Kind >= LogKind.Error && World.Exists && World.Current == world) faults.Add(line.Message);
        }
        EngineLog.Heard += Hear;
        Controller hub = Hub.Open(world);
        for (int i = 0; i < Presses; i++)
        {
            PressSomething(world, random);
            // About one step in twenty ends a running match with red, blue or nobody as the
            // winner, as the presses alone are not sure to finish one.
            if (hub.phase == MatchPhase.Playing && random.Next(20) == 0) hub.Vittoria(random.Next(3) switch { 0 => null, 1 => Giocatore.ROSSO, _ => Giocatore.BLU });
            seen.Add(hub.phase == MatchPhase.None ? ControllerMenu.Instance!.menuAperto?.Name ?? "list" : $"{hub.giocoSelezionato} {hub.phase}");
        }
        output.WriteLine(string.Join(", ", seen.Order()));

        for (int i = 0; i < Escapes; i++)
        {
            // Held for 1.2 seconds, the long press that brings up the question during a tournament
            // game, where .05 would be a mere tap.
            world.Strike(Key.Escape, 1.2f, .5f);
            // Only a tournament asks before it lets go.
            if (hub.Overlay.Pages.IsOpen) Hub.Tap(world, "Stop");
        }
        Assert.Equal(MatchPhase.None, hub.phase);
        Assert.Null(ControllerMenu.Instance!.menuAperto);
        Assert.False(world.Input.Blocked);
        // The walk may have dragged the list anywhere, and the tap below goes to a point on the
        // screen.
        world.FindAll<GamesListScroll>()[0].ScrollToTop();
        HeadlessHost.Run(world, 4);
        Hub.Tap(world, world.FindAll<BottoneGioco>()[0].Get<UiBox>()!.ToScreen(default));
        Assert.Equal(TipoMenu.GiocoSelezionato, ControllerMenu.Instance!.tipoMenuAperto);
        EngineLog.Heard -= Hear;
        Assert.Empty(faults);
        // All of it was reached.
        Assert.Contains("Options", seen);
        Assert.Contains("Difficulty", seen);
        Assert.Contains("Tutorial", seen);
        Assert.Contains(seen, place => place.EndsWith(nameof(MatchPhase.Ending), StringComparison.Ordinal));
        world.Close();
    }

    /// <summary>
    /// Makes one move by a throw from 0 to 9: 0 and 1 strike Escape, 2 to 7 aim at a random button,
    /// 8 and 9 touch a random point. With no button in the world, or one without a box, a throw of
    /// 2 to 7 touches a random point too.
    /// </summary>
    private static void PressSomething(World world, Random random)
    {
        int dice = random.Next(10);
        if (dice < 2) world.Strike(Key.Escape, random.Next(4) == 0 ? 1.2f : .05f, .5f);
        else
        {
            // Most people aim at a button.
            List<Bottone> buttons = world.FindAll<Bottone>();
            Vector2 place = dice < 8 && buttons.Count > 0 && buttons[random.Next(buttons.Count)].Get<UiBox>() is { } box
                ? box.ToScreen(Vector2.Zero)
                : new Vector2(random.NextSingle(), random.NextSingle()) * world.Screen.Size;
            Finger finger = world.Input.Press(place, FingerSource.Touch);
            HeadlessHost.Run(world, random.NextDouble() * .2);
            if (random.Next(5) == 0) world.Input.Move(finger, place + new Vector2(random.Next(-400, 400), random.Next(-400, 400)));
            // Steps once while the finger is still down, so a drag is not over in the same frame
            // as it began.
            world.Step();
            world.Input.Release(finger);
        }
        HeadlessHost.Run(world, random.NextDouble() * .6);
    }
}
