/*
 * Shoots golf balls over the game's tracks and checks that each can be holed, that turns end and
 * that the match lasts long enough. The constructor waits until the first shot is allowed. Tests
 * shoot with Lancia and then wait for the turn number, the side or CanShoot to change before they
 * shoot again.
 */
using System.Numerics;
using Harrowmint.Doravix.Minigolf;

namespace Doravix.Games.Physics.Tests;

public sealed class MinigolfTests
{
    private readonly MatchTable table = new(MinigolfGame.Gioco);
    private readonly ControllerMinigolf game;

    public MinigolfTests()
    {
        game = table.Open<ControllerMinigolf>();
        table.Until(() => game.CanShoot);
    }

    /// <summary>The bot's shot, without its error and at its own moment, on every track and from both ends.</summary>
    [Fact]
    public void Every_track_has_a_shot_that_holes_from_both_ends()
    {
        var seen = new HashSet<int>();
        var missed = new List<string>();
        // An odd turn number means that only one side has shot on the current track, so the loop
        // goes on until the last track has been played from both ends.
        while (seen.Count < game.listaPiste.Length || game.numeroTurno % 2 == 1)
        {
            int track = game.pistaCorrente, turn = game.numeroTurno;
            Giocatore side = game.turno;
            seen.Add(track);
            // The mill begins anew with each turn, and the bot waits for it.
            table.Wait(track == 5 ? 1.2f : 1);
            // The stored position serves one end; the factor of 1 or -1 mirrors it through the
            // origin for the other.
            game.Lancia(game.listaPiste[track].posizioneLancioCpuPerfetto.Position2 * -side.ToForward());
            int points = game.GetPunteggioGiocatore(side);
            table.Until(() => game.numeroTurno > turn && game.CanShoot);
            // Misses are collected, so that one run names all failing tracks and sides.
            if (game.GetPunteggioGiocatore(side) == points) missed.Add($"{side} on {track}");
        }
        Assert.Empty(missed);
    }

    [Fact]
    public void A_ball_that_never_bounces_often_enough_still_ends_its_turn()
    {
        Giocatore side = game.turno;
        game.Lancia(game.pallina.myRigidbody.Position + new Vector2(.01f, 0));
        table.World.Step();
        // Stopping the ball by hand right after a tiny shot leaves it without bounces; the turn
        // must still pass to the other side.
        game.pallina.myRigidbody.Velocity = Vector2.Zero;
        table.Until(() => game.turno != side);
    }

    [Fact]
    public void A_holed_ball_cannot_be_shot_again()
    {
        table.Wait(1);
        Giocatore side = game.turno;
        game.Lancia(game.listaPiste[0].posizioneLancioCpuPerfetto.Position2 * -side.ToForward());
        table.Until(() => !game.isInGioco);
        Vector2 ball = game.pallina.myRigidbody.Position;
        // Tries to shoot while the ball lies in the hole. A second shot could change the score of
        // exactly 1 to 0 checked below.
        table.Drag(ball, ball + new Vector2(1.5f, 0));
        table.Until(() => game.CanShoot);
        Assert.Equal((1, 0), (game.GetPunteggioGiocatore(side), game.GetPunteggioGiocatore(side.Inverso())));
    }

    [Fact]
    public void Nobody_wins_before_both_have_had_four_shots()
    {
        for (int turn = 0; turn < 8; turn++)
        {
            Assert.False(game.vinto);
            table.Until(() => game.CanShoot && game.numeroTurno == turn);
            // Gives red a lead from the first turn without setting off the automatic win, so the
            // check at the top of the loop would catch a match that ends early. Eight turns are
            // four for each side.
            if (turn == 0) game.AumentaPunteggioGiocatore(Giocatore.ROSSO, chiamaCallbackVittoriaAutomatica: false);
            // Away from the hole, into the corner.
            game.Lancia(game.pallina.myRigidbody.Position + new Vector2(1, -game.turno.ToForward()) * -.8f);
        }
        table.Until(() => game.vinto);
    }
}
