/*
 * Checks how painted area becomes points, what the power-ups do, how the rollers obey their sticks
 * and how a match ends on time. The floor texture is the source of the score: ControllaColori has
 * to run after painting before the points can be read, and the tests that paint call it
 * themselves. Take is the common way to a power-up, and it returns only after the effect has had
 * time to show.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Pittura;

namespace Doravix.Games.Duels.Tests;

public sealed class PaintTests
{
    private readonly MatchTable table = new(PaintGame.Gioco);

    [Fact]
    public void Points_are_the_percents_that_are_seen()
    {
        ControllerPittura game = Begin();
        CameraDrawTexture floor = game.scriptCheDisegna;
        Vector2 half = floor.dimensione / 2;
        // Blue covers everything, then red the lower quarter.
        floor.Paint(default, default, 40, game.rulloBlu.colore);
        // The stroke runs along the lower edge and is half.Y wide, so half its width lies on the
        // floor. With a height of 16, half.Y is 8 and the paint reaches 4 up, which is 4 / 16 or
        // 25 percent.
        floor.Paint(new(-20, -half.Y), new(20, -half.Y), half.Y, game.rulloRosso.colore);
        game.ControllaColori();
        Assert.InRange(game.punteggioRosso, 24, 26);
        // Rounding may cost a point, so a full floor may add up to 99.
        Assert.InRange(game.punteggioRosso + game.punteggioBlu, 99, 100);
    }

    [Fact]
    public void A_bomb_paints_what_lies_around()
    {
        ControllerPittura game = Begin();
        Take(game, TipoPowerUp.Bomba);
        game.ControllaColori();
        Assert.InRange(game.punteggioRosso, 8, 25);
        Assert.Equal(game.rulloRosso.colore, game.scriptCheDisegna.ColorAt(game.rulloRosso.Transform.Position2 + new Vector2(1.3f, 0)));
    }

    [Fact]
    public void Size_and_haste_pass_and_leave_everything_as_it_was()
    {
        ControllerPittura game = Begin();
        RulloPittura red = game.rulloRosso;
        (float speed, float drag) = (red.scriptLimitaVelocita.velocitaMassima, red.myRigid.Drag);
        // Both effects are taken before either has passed, so they must run side by side and each
        // restore its own values.
        Take(game, TipoPowerUp.Ingrandimento);
        Take(game, TipoPowerUp.Velocita);
        table.Wait(1);
        Assert.True(red.Transform.LocalScale.X > 1.3f && red.scriptLimitaVelocita.velocitaMassima > speed);
        table.Wait(5);
        // The comparison is exact: scale, top speed and drag must return to their old values
        // without any remainder.
        Assert.Equal((1, speed, drag), (red.Transform.LocalScale.X, red.scriptLimitaVelocita.velocitaMassima, red.myRigid.Drag));
    }

    [Fact]
    public void A_roller_stops_when_its_finger_is_taken_away()
    {
        RulloPittura red = Begin().rulloRosso;
        SeatControl stick = red.controller.GameObject.AllInChildren<SeatControl>().First(control => control.Seat == Seat.Red);
        Finger finger = table.World.Input.Press(stick.ScreenPosition, FingerSource.Touch);
        table.World.Input.Move(finger, stick.ScreenPosition + new Vector2(0, stick.ScreenRadius));
        table.Wait(.5f);
        Assert.True(red.myRigid.Velocity.Length() > 1 && red.sleeve.velocita > 0);
        table.World.Input.Cancel(finger);
        table.Wait(2);
        Assert.True(red.myRigid.Velocity.Length() < .1f, $"{red.myRigid.Velocity}");
        Assert.Equal(0, red.sleeve.velocita);
    }

    [Fact]
    public void When_the_time_is_up_equal_shares_go_to_red()
    {
        ControllerPittura game = Begin();
        // An empty floor gives both sides the same share, which makes the tie.
        game.scriptCheDisegna.Resetta();
        table.Until(() => game.timerMatch <= 35);
        table.Until(() => game.timerMatch <= 10);
        Assert.False(game.vinto);
        table.Until(() => game.vinto);
        Assert.Equal(0, game.timerMatch);
        Assert.Equal(game.punteggioRosso, game.punteggioBlu);
        // The points are equal, so the winner is told by the joy in red's eyes.
        Assert.Equal(Mood.Joy, game.rulloRosso.eyes.Mood);
    }

    [Fact]
    public void A_weaker_bot_rolls_more_slowly()
    {
        float easy = TopSpeedAgainst(Difficolta.Easy), medium = TopSpeedAgainst(Difficolta.Medium), hard = TopSpeedAgainst(Difficolta.Hard);
        Assert.True(easy < medium && medium < hard, $"{easy}, {medium}, {hard}");

        float TopSpeedAgainst(Difficolta difficulty)
        {
            float speed = Begin(difficulty).rulloBlu.scriptLimitaVelocita.velocitaMassima;
            // The game is left before the next difficulty opens on the same table.
            table.Leave();
            return speed;
        }
    }

    private void Take(ControllerPittura game, TipoPowerUp kind)
    {
        // The power-up is moved onto the roller before it is created, so red takes it without
        // having to drive; attivo turning false is the sign.
        game.powerUp.Transform.Position = game.rulloRosso.Transform.Position;
        game.powerUp.Crea(kind);
        table.Until(() => !game.powerUp.attivo);
        table.Wait(.4f);
    }

    private ControllerPittura Begin(Difficolta? against = null)
    {
        ControllerPittura game = table.Open<ControllerPittura>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
