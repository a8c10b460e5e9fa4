/*
 * Plays team football on a full field and checks the stick, the bots, the clock and the extra time
 * after a draw. The constructor waits until the match takes input. Team 0 is red and defends the
 * lower end, team 1 is blue. Tests that need a quiet field switch off bodies or hide the players,
 * and Score forces a goal by placing the ball. Waits for the clock use HeadlessHost with their own
 * limit of 70 seconds.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Calcio;

namespace Doravix.Games.Physics.Tests;

public sealed class TeamFootballTests
{
    private readonly MatchTable table = new(TeamFootballGame.Gioco);
    private readonly ControllerCalcio game;

    public TeamFootballTests()
    {
        game = table.Open<ControllerCalcio>();
        table.Until(() => game.canTap);
    }

    [Fact]
    public void One_stick_sends_the_whole_team_but_defenders_stop_at_the_middle_and_keepers_on_their_line()
    {
        // Nobody is in the way.
        foreach (GiocatoreCalcio blue in game.squadre[1].giocatoriSquadra) blue.myRigid.Simulated = false;
        // The ball is taken out as well, so that no goal interrupts the run.
        game.ball.myRigid.Simulated = false;
        World world = table.World;
        SeatControl stick = game.GameObject.AllInChildren<SeatControl>().First(control => control.Seat == Seat.Red);
        Finger finger = world.Input.Press(stick.ScreenPosition, FingerSource.Touch);
        // Moving by the full radius pushes the stick all the way up. Four seconds are enough for
        // the attackers to pass 10, while the others are held at their limits.
        world.Input.Move(finger, stick.ScreenPosition + new Vector2(0, stick.ScreenRadius));
        table.Wait(4);
        foreach (GiocatoreCalcio member in game.squadre[0].giocatoriSquadra)
        {
            float y = member.myRigid.Position.Y;
            if (member.ruolo == GiocatoreCalcio.Ruolo.Portiere) Assert.InRange(y, -16.15f, -15.95f);
            else if (member.ruolo == GiocatoreCalcio.Ruolo.Difensore) Assert.InRange(y, -1.5f, -.9f);
            else Assert.True(y > 10);
        }
    }

    [Fact]
    public void A_team_stands_still_when_its_finger_is_taken_away()
    {
        game.ball.myRigid.Simulated = false;
        SeatControl stick = game.GameObject.AllInChildren<SeatControl>().First(control => control.Seat == Seat.Red);
        Finger finger = table.World.Input.Press(stick.ScreenPosition, FingerSource.Touch);
        table.World.Input.Move(finger, stick.ScreenPosition + new Vector2(stick.ScreenRadius, 0));
        table.Wait(.5f);
        // Proves that the team was really running, so that the stillness checked later comes from
        // the cancelled finger.
        Assert.Contains(game.squadre[0].giocatoriSquadra, member => member.isRunning && member.myRigid.Velocity.Length() > 1);
        table.World.Input.Cancel(finger);
        table.Wait(3);
        Assert.DoesNotContain(game.squadre[0].giocatoriSquadra, member => member.isRunning || member.myRigid.Velocity.Length() > .1f);
    }

    [Fact]
    public void The_bots_flock_gathers_no_force_under_a_page()
    {
        table.Leave();
        ControllerCalcio match = table.Open<ControllerCalcio>(game => game.canTap, Difficolta.Hard);
        table.Wait(.5f);
        GiocatoreCalcio[] flock = match.squadre[1].giocatoriSquadra;
        // Positions are copied before the page opens. If the bots' forces added up during the 5
        // seconds under it, the players would shoot away in the short time after it closes.
        Vector2[] before = [.. flock.Select(member => member.myRigid.Position)];
        UiBox page = table.Match.Overlay.Pages.Open("question");
        table.Wait(5);
        table.Match.Overlay.Pages.Close(page);
        table.Wait(.05f);
        Assert.All(flock.Zip(before), one => Assert.True(Vector2.Distance(one.First.myRigid.Position, one.Second) < 1));
    }

    [Fact]
    public void The_clock_ends_the_match_for_whoever_leads()
    {
        Score(Giocatore.BLU);
        // Play has to resume after the goal before the rest of the clock is run down. The players
        // are hidden by then, so the score stays at 0 to 1.
        table.Until(() => game.canTap);
        HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 70);
        Assert.Equal((Giocatore.BLU, 0, 1), (table.Match.winner!.Value, game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void After_a_draw_the_next_goal_decides()
    {
        // With the players gone nobody scores, and the clock runs out at 0 to 0.
        Hide();
        HeadlessHost.Run(table.World, () => !game.matchInCorso, 70);
        table.Wait(2);
        // Two seconds after the end of normal time there must still be no result, as the draw is
        // not final.
        Assert.Null(table.Match.outcome);
        Score(Giocatore.ROSSO);
        table.Until(() => table.Match.outcome is not null);
        Assert.Equal(Giocatore.ROSSO, table.Match.winner);
    }

    [Theory]
    [InlineData(-3, Giocatore.BLU)]
    [InlineData(4, Giocatore.ROSSO)]
    public void After_a_draw_the_field_empties_and_the_egg_rolls_into_the_nearer_nest(float place, Giocatore winner)
    {
        game.ball.myRigid.Position = new(9, place);
        // A kinematic body is not moved by hits or forces, so the ball keeps its place while the
        // clock runs; it becomes dynamic again for the extra time.
        game.ball.myRigid.Kind = BodyKind.Kinematic;
        HeadlessHost.Run(table.World, () => !game.matchInCorso, 70);
        game.ball.myRigid.Kind = BodyKind.Dynamic;
        IEnumerable<GiocatoreCalcio> flocks = game.squadre.SelectMany(team => team.giocatoriSquadra);
        // True once the keepers are out of the simulation and the other players are still in it: a
        // keeper must have Simulated false, anyone else true. The sequence is evaluated anew at
        // each poll and so sees the current state.
        table.Until(() => flocks.All(member => !member.myRigid.Simulated == (member.ruolo == GiocatoreCalcio.Ruolo.Portiere)));
        HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 50);
        // The sign of the start decides: -3 is nearer to the lower end, where blue scores, and 4
        // is nearer to the upper one, where red does.
        Assert.Equal(winner, table.Match.winner);
    }

    /// <summary>
    /// Puts the ball into the goal that side attacks, 19 from the centre, and waits until the goal
    /// is noticed. The body is switched on first, because one that is not simulated would never be
    /// seen there. The players are hidden afterwards, so the score stays as it is.
    /// </summary>
    private void Score(Giocatore side)
    {
        game.ball.myRigid.Simulated = true;
        game.ball.myRigid.Position = new(0, side.ToForward() * 19);
        table.Until(() => game.isScoringGoal);
        Hide();
    }

    /// <summary>So that no goal falls by itself.</summary>
    private void Hide()
    {
        foreach (SquadraCalcio team in game.squadre)
            foreach (GiocatoreCalcio member in team.giocatoriSquadra) member.GameObject.SetActive(false);
    }
}
