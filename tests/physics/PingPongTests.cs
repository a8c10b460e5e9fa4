/*
 * Checks the rules of a table tennis match mostly by calling the ball directly: Servizio puts it
 * up for a side and Collisione reports a hit, so no real swing is needed. Tests move a paddle
 * aside when its player must miss, then wait for the score. Red plays at negative z and blue at
 * positive z. Play must come first, because it opens the match and the Ball property reaches the
 * ball through blue's paddle.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.PingPong;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class PingPongTests
{
    private readonly MatchTable table = new(PingPongGame.Gioco);
    private ControllerPingPong game = null!;

    private Pallina Ball => game.racchettaBlu.pallina;

    [Fact]
    public void A_shot_bounces_on_the_other_half_and_counts_if_nobody_returns_it()
    {
        Play();
        // Blue's paddle is put far to the side so that it cannot return the shot.
        game.racchettaBlu.Transform.Position = new(9, 1, 18);
        Ball.Servizio(Player.RED);
        Ball.Collisione(TipoCollisore.RacchettaSud);
        table.Until(() => Ball.ultimoCollisoreToccato == TipoCollisore.Tavolo);
        // Positive z is blue's half, so the first bounce has to be there and not on red's side.
        Assert.InRange(Ball.Transform.Position.Z, 3, 10);
        table.Until(() => game.GetPlayerScore(Player.RED) == 1);
    }

    [Theory]
    [InlineData(0, Player.RED)]
    [InlineData(1, Player.BLUE)]
    public void A_swipe_that_goes_on_bends_the_ball_off_the_table(float spin, Player scorer)
    {
        Play();
        game.racchettaBlu.Transform.Position = new(-9, 1, 18);
        Ball.Servizio(Player.RED);
        // The swing has to be set before Collisione, which plays the shot with it. Direction and
        // power are the same in both rows, so spin alone decides: 0 lands and scores for red, 1
        // misses the table and gives blue the point.
        Racchetta.Parametri swing = game.racchettaRossa.parametri;
        (swing.spin, swing.direzione, swing.potenza) = (spin, .9f, .5f);
        Ball.Collisione(TipoCollisore.RacchettaSud);
        table.Until(() => game.GetPlayerScore(scorer) == 1);
    }

    [Fact]
    public void A_paddle_hits_only_what_has_bounced()
    {
        Play();
        Ball.Servizio(Player.RED);
        Ball.Collisione(TipoCollisore.RacchettaSud);
        Ball.Collisione(TipoCollisore.RacchettaNord);
        // Blue's hit came before any bounce and must be ignored, so red's paddle remains the last
        // thing touched.
        Assert.Equal(TipoCollisore.RacchettaSud, Ball.ultimoCollisoreToccato);
    }

    [Fact]
    public void The_serve_changes_after_every_second_point()
    {
        Play();
        Player first = Ball.giocatoreCheServe;
        var servers = new List<bool>();
        foreach (Player scorer in new[] { Player.RED, Player.BLUE, Player.RED, Player.BLUE, Player.RED })
        {
            Ball.Punto(scorer);
            // The pause lets the next serve be set up before the server is read. Points 2 and 4
            // each change the server, which gives same, other, other, same, same.
            table.Wait(1.2f);
            servers.Add(Ball.giocatoreCheServe == first);
        }
        Assert.Equal([true, false, false, true, true], servers);
    }

    [Fact]
    public void A_finger_leads_the_paddle_and_its_swipe_serves()
    {
        Play();
        Ball.Servizio(Player.RED);
        // A thumb that rests there does not draw it away.
        Finger thumb = table.World.Input.Press(OnScreen(-9, -18), FingerSource.Touch);
        table.Wait(.1f);
        Finger finger = table.World.Input.Press(OnScreen(0, -15), FingerSource.Touch);
        table.Wait(.1f);
        table.World.Input.Move(thumb, thumb.Position + new Vector2(3)); // it trembles by a pixel of a small window
        table.Wait(.3f);
        Assert.Equal(0, game.racchettaRossa.Transform.Position.X, .1f);
        // Nor does one that comes to rest later, once the finger moves.
        table.World.Input.Press(OnScreen(9, -18), FingerSource.Touch);
        table.Wait(.1f);
        for (int i = 0; i < 40 && Ball.isServing; i++)
        {
            // Each step moves .1 sideways and .5 forward, a ratio of .2, which is the middle of
            // the direction range expected below. The loop stops as soon as the serve is struck,
            // or after 40 steps.
            table.World.Input.Move(finger, OnScreen(i * .1f, -15 + i * .5f));
            table.Wait(1 / 60f);
        }
        Assert.False(Ball.isServing);
        Assert.InRange(game.racchettaRossa.parametri.potenza, .3f, .7f);
        Assert.InRange(game.racchettaRossa.parametri.direzione, .1f, .3f);
    }

    [Fact]
    public void Even_the_weakest_bot_serves()
    {
        Play(Difficolta.Easy);
        Assert.Equal(Player.RED, Ball.giocatoreCheServe);
        game.SetDifficulty(0);
        // Red serves first in this match, so the serve is handed to the bot by hand.
        Ball.Servizio(Player.BLUE);
        table.Until(() => !Ball.isServing);
    }

    [Fact]
    public void A_ball_that_nobody_serves_falls_and_can_still_be_hit()
    {
        Play();
        Ball.Servizio(Player.RED);
        // With the paddle out of reach the serve drops and blue gets the point. The second serve
        // drops too, but there the paddle stands in its way and must hit it.
        game.racchettaRossa.Transform.Position = new(8, 1, -18);
        table.Until(() => game.GetPlayerScore(Player.BLUE) == 1);
        Ball.Servizio(Player.RED);
        game.racchettaRossa.Transform.Position = new(0, 1, -14);
        table.Until(() => Ball.ultimoCollisoreToccato == TipoCollisore.RacchettaSud);
    }

    [Fact]
    public void An_exchange_of_two_who_stand_still_gets_quicker_until_it_ends()
    {
        Play();
        Ball.Servizio(Player.RED);
        Ball.Collisione(TipoCollisore.RacchettaSud);
        float slow = Ball.tempoAnimazione;
        table.Until(() => game.GetPlayerScore(Player.RED) + game.GetPlayerScore(Player.BLUE) == 1);
        // A shorter animation time means a faster ball.
        Assert.True(Ball.tempoAnimazione < slow);
        // The next ball falls by itself, and is as slow as the first one.
        table.Until(() => Ball.isServing);
        // The falling ball touches the table before a paddle does. Leaving out that moment makes
        // the test wait for the paddle's stroke, whose time is then compared with the first.
        table.Until(() => !Ball.isServing && Ball.ultimoCollisoreToccato != TipoCollisore.Tavolo);
        Assert.Equal(slow, Ball.tempoAnimazione);
    }

    /// <summary>
    /// Projects a point at height 1, the height at which these tests also place the paddles, so a
    /// finger lands where the paddle can follow it.
    /// </summary>
    private Vector2 OnScreen(float x, float z) => Camera.Main(table.World)!.ToScreen(new Vector3(x, 1, z));

    private void Play(Difficolta? against = null)
    {
        game = table.Open<ControllerPingPong>(against);
        table.Until(() => game.canTap);
    }
}
