/*
 * Plays pool shots on a real table and checks turns, points, fouls and the end of a match. The
 * constructor waits until a shot is allowed. Rule tests then call Clear to move the balls to the
 * lower end and Sink to play one of them into the upper right pocket. Either side may begin, so
 * tests remember whose turn it is at the start and compare with that.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Pool;

namespace Doravix.Games.Physics.Tests;

public sealed class PoolTests
{
    private readonly MatchTable table = new(PoolGame.Gioco);
    private readonly ControllerPool game;

    public PoolTests()
    {
        game = table.Open<ControllerPool>();
        table.Until(() => game.CanShoot);
        table.Wait(.1f);
    }

    [Fact]
    public void Keys_pull_the_white_ball_back_and_shoot_it()
    {
        (Key take, Key back) = game.turno == Giocatore.ROSSO ? (Key.Space, Key.S) : (Key.Enter, Key.Up);
        // Both keys are let go together after 1.2 seconds, which releases the shot. It must run
        // straight along the table, up or down depending on the side, so the length is checked and
        // x must be nearly 0.
        table.World.Hold(1.2f, take, back);
        table.Wait(.1f);
        Vector2 speed = game.WhiteBall.Velocity;
        Assert.True(speed.Length() > 15 && MathF.Abs(speed.X) < .01f, $"{speed}");
    }

    [Fact]
    public void Losing_the_focus_while_aiming_is_no_shot()
    {
        Vector2 white = game.WhiteBall.Position;
        Finger finger = table.Press(white, FingerSource.Mouse);
        table.Wait(.1f);
        table.World.Input.Move(finger, table.OnScreen(white + new Vector2(0, 3)));
        table.Wait(.3f);
        Assert.True(game.slingshot.IsAiming);
        // Aiming has to be under way before the input is dropped, otherwise the test would pass
        // without having tried anything.
        table.World.Input.LetGo();
        table.Wait(.2f);
        Assert.False(game.slingshot.IsAiming);
        Assert.True(game.isAzioneFinita);
    }

    [Fact]
    public void A_tap_beside_the_white_ball_is_no_shot()
    {
        table.Tap(game.WhiteBall.Position + new Vector2(2, 0));
        table.Wait(.2f);
        Assert.True(game.isAzioneFinita);
    }

    [Fact]
    public void An_own_ball_in_a_pocket_gives_a_point_and_another_shot()
    {
        Giocatore side = game.turno;
        Clear();
        Sink(side.ToBall());
        // The side keeps the turn, has one point, and has one shot to play.
        Assert.Equal((side, 1, 1), (game.turno, game.GetPunteggioGiocatore(side), game.numeroTiri));
    }

    [Fact]
    public void Hitting_the_other_colour_first_passes_the_turn_but_not_on_the_break()
    {
        Giocatore side = game.turno;
        Clear();
        // This shot uses up the break, after which touching the other colour first is a foul. The
        // own ball it sinks also keeps the turn with the same side.
        Sink(side.ToBall());
        Body2D other = Ball(side.Inverso().ToBall());
        game.WhiteBall.Position = new(0, -5);
        other.Position = Vector2.Zero;
        game.LanciaPalla(new(0, 2));
        table.Until(() => game.isFallo);
        // An own ball that falls after that does not help.
        (Ball(side.ToBall()).Position, Ball(side.ToBall()).Velocity) = (new(7, 15), new(12, 12));
        table.Until(() => game.isAzioneFinita);
        Assert.Equal(2, game.GetPunteggioGiocatore(side));
        Assert.Equal(side.Inverso(), game.turno);
    }

    [Fact]
    public void The_black_ball_loses_the_match_before_the_own_seven_are_down()
    {
        Giocatore side = game.turno;
        Clear();
        Sink(TipoPallaBiliardo.NERA);
        table.Until(() => table.Match.winner is not null);
        Assert.Equal(side.Inverso(), table.Match.winner);
    }

    [Fact]
    public void A_sunken_white_ball_comes_back_and_costs_the_turn()
    {
        Giocatore side = game.turno;
        Clear();
        game.WhiteBall.Position = new(7, 15);
        // The white ball starts where Sink puts its target and is sent along the same diagonal, so
        // it drops without touching another ball.
        game.LanciaPalla(new(3, 3));
        table.Until(() => game.isAzioneFinita);
        Assert.Equal(side.Inverso(), game.turno);
        Assert.InRange(Vector2.Distance(game.WhiteBall.Position, game.posizioneBiancaIniziale.Position2), 0, 2);
    }

    /// <summary>Moves the rack out of the way, to the lower end.</summary>
    private void Clear()
    {
        int i = 0;
        // Lays the balls out in rows of seven, 2.2 apart. The index goes up only after both
        // coordinates have used it: i = 8 gives column 1 and row 1, so (-4.8, -12.8).
        foreach (TagPallaBiliardo ball in game.listaPalle) ball.myRigidbody.Position = new(-7 + i % 7 * 2.2f, -15 + i++ / 7 * 2.2f);
        table.Wait(.1f);
    }

    /// <summary>Shoots a ball of a kind straight into the upper right pocket.</summary>
    private void Sink(TipoPallaBiliardo kind)
    {
        (game.WhiteBall.Position, Ball(kind).Position) = (new(4, 12), new(7, 15));
        // The white ball at (4, 12), the target at (7, 15) and the shot all lie on one diagonal,
        // so the hit is central. A shot that decides the match ends the wait through vinto.
        game.LanciaPalla(new(2.5f, 2.5f));
        table.Until(() => game.isAzioneFinita || game.vinto);
    }

    /// <summary>
    /// Takes the first ball of the kind whose body is still dynamic, so one that has been taken out
    /// of the simulation is passed over. There must be such a ball, or the result is a null
    /// dereference.
    /// </summary>
    private Body2D Ball(TipoPallaBiliardo kind) => Array.Find(game.listaPalle, b => b.tipoPalla == kind && b.myRigidbody.Kind == BodyKind.Dynamic)!.myRigidbody;
}
