/*
 * Runs volleyball rallies between two crabs, red on the negative Y side and blue on the positive
 * one, with fingers, direct calls or a bot. Play must come first in each test, as it opens the
 * game, waits until it can be played and, if asked, hands the ball to a chosen server. The tests
 * then watch the ball, the scores and the landing spot. The ball's vergine flag stays true until
 * somebody hits it.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.CrabVolley;

namespace Doravix.Games.Physics.Tests;

public sealed class CrabVolleyTests
{
    private readonly MatchTable table = new(CrabVolleyGame.Gioco);
    private ControllerCrabVolley game = null!;

    private PallaVolley Ball => game.scriptPalla;

    [Fact]
    public void A_finger_leads_the_crab_to_the_ball_which_flies_over_and_counts_where_it_drops()
    {
        Play(serves: Giocatore.ROSSO);
        // Moves the blue crab aside first, so that it does not return the ball and the point can
        // go to red.
        for (int i = 0; i < 60; i++) game.granchioBlu.Muovi(new(-.7f, .7f));
        Finger finger = table.Press(new(0, -6));
        table.Until(() => !Ball.vergine);
        table.World.Input.Release(finger);
        Assert.Equal(Giocatore.ROSSO, Ball.ultimoGiocatoreCheHaColpito);
        // Over the net it is out of reach.
        table.Until(() => Ball.Transform.Position.Y > 0);
        // Height is negative Z, so this demands more than twice the crab's height.
        Assert.True(Ball.Transform.Position.Z < -game.altezzaGranchio * 2);
        table.Until(() => game.punteggioRosso == 1);
        table.Until(() => game.canTap);
        Assert.True(Ball.vergine && Ball.Transform.Position.Y > 0);
    }

    [Fact]
    public void A_second_finger_makes_no_crab_faster_but_leads_it_until_it_is_lifted()
    {
        Play(serves: Giocatore.BLU);
        // Gives the signed distance in X over .2 seconds. The crab is reset between runs so that
        // each starts from the same place and the results can be compared.
        float Run()
        {
            float from = game.granchioRosso.Transform.Position.X;
            table.Wait(.2f);
            return game.granchioRosso.Transform.Position.X - from;
        }
        table.Press(new(6.5f, -8.4f));
        float alone = Run();
        game.granchioRosso.Resetta();
        Finger second = table.Press(new(-6.5f, -8.4f));
        Assert.Equal(-alone, Run(), .2f);
        game.granchioRosso.Resetta();
        table.World.Input.Release(second);
        Assert.Equal(alone, Run(), .2f);
    }

    [Fact]
    public void Only_whoever_hit_steers_and_never_out_of_the_court()
    {
        Play(serves: Giocatore.ROSSO);
        Serve();
        Vector2 aim = game.posizioneArrivo.Position2;
        // Right after the hit even the hitter's steering changes nothing; it takes effect only
        // after the wait below, and then only for red.
        game.EffettoPalla(new(1, 0), Giocatore.ROSSO);
        Assert.Equal(aim, game.posizioneArrivo.Position2);
        table.Wait(.2f);
        game.EffettoPalla(new(1, 0), Giocatore.BLU);
        Assert.Equal(aim, game.posizioneArrivo.Position2);
        game.EffettoPalla(new(1, 0), Giocatore.ROSSO);
        Assert.True(game.posizioneArrivo.Position2.X > aim.X);
        // Far more steering than the court is wide, so the landing spot must stop exactly at the
        // far corner of the north half.
        for (int i = 0; i < 500; i++) game.EffettoPalla(new(1, 1), Giocatore.ROSSO);
        Assert.Equal(new Vector2(game.campoNord.xMassima, game.campoNord.yMassima), game.posizioneArrivo.Position2);
    }

    [Fact]
    public void Long_rallies_get_faster_down_to_a_limit()
    {
        Play(serves: Giocatore.ROSSO);
        var flights = new List<float>();
        for (int i = 0; i < 60; i++)
        {
            game.Rimbalza(new(0, i % 2 == 0 ? -5 : 5, 0), i % 2 == 0 ? Giocatore.ROSSO : Giocatore.BLU);
            flights.Add(game.flightTime);
        }
        // The list equals its own descending order, so no flight lasts longer than the one before
        // it; equal times are allowed, as happens once the limit of .7 is reached.
        Assert.Equal(flights.OrderDescending(), flights);
        Assert.True(flights[10] < flights[0] * .85f);
        Assert.Equal(.7f, flights[^1]);
    }

    [Fact]
    public void Whoever_never_serves_loses_the_ball_and_then_the_point()
    {
        Play(Difficolta.Medium);
        table.Until(() => game.punteggioBlu == 1);
    }

    [Fact]
    public void Even_the_weakest_bot_serves()
    {
        Play(Difficolta.Easy);
        Assert.True(Ball.Transform.Position.Y < 0);
        game.ResettaPosizioni(Giocatore.ROSSO);
        table.Until(() => !Ball.vergine);
        Assert.Equal(Giocatore.BLU, Ball.ultimoGiocatoreCheHaColpito);
    }

    [Fact]
    public void The_bots_crab_covers_no_ground_under_a_page()
    {
        Play(Difficolta.Hard);
        game.ResettaPosizioni(Giocatore.ROSSO);
        table.Until(() => game.canTap);
        table.Wait(.05f);
        Vector2 before = game.granchioBlu.Transform.Position2;
        UiBox page = table.Match.Overlay.Pages.Open("question");
        table.Wait(5);
        table.Match.Overlay.Pages.Close(page);
        table.Wait(.05f);
        // The lower bound shows that the crab does move while play runs; the upper one would be
        // broken if it had kept running for the 5 seconds under the page.
        Assert.InRange(Vector2.Distance(game.granchioBlu.Transform.Position2, before), .1f, 2);
    }

    private void Serve()
    {
        Ball.vergine = false;
        game.Rimbalza(Ball.Transform.Position, Giocatore.ROSSO);
    }

    private void Play(Difficolta? against = null, Giocatore? serves = null)
    {
        game = table.Open<ControllerCrabVolley>(against);
        table.Until(() => game.canTap);
        if (serves is not { } server) return;
        // ResettaPosizioni gives the ball to the opponent of the player passed in, hence the
        // inversion.
        game.ResettaPosizioni(server.Inverso());
        table.Wait(.6f);
    }
}
