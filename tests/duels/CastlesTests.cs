/*
 * Plays the duel of two castles whose cannons shoot at advancing soldiers. A cannon is charged by
 * Premi or a finger and fired by Rilascia, soldiers and balls are taken from pools and count only
 * while active, and a side's points are the teeth its castle has left. The tests step the game
 * until soldiers arrive or the match is decided, and interfere by moving soldiers, removing them
 * or setting the points.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Bombarda;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Duels.Tests;

public sealed class CastlesTests
{
    private readonly MatchTable table = new(CastlesGame.Gioco);

    [Fact]
    public void A_ball_bursts_among_both_sides_and_hits_only_enemies()
    {
        ControllerBombarda game = Begin();
        Bombarda red = game.giocatoreRosso;
        // First throws if a side has no active soldier, so both must have one before they are
        // picked.
        table.Until(() => Standing(game.giocatoreBlu) > 0 && Standing(red) > 0);
        SoldatoMedievale friend = First(red), enemy = First(game.giocatoreBlu);
        red.Premi();
        table.Wait(1);
        // Read while the cannon is still held, since the landing point depends on how long it has
        // been charged.
        Vector2 target = red.CalcolaPuntoDiArrivo();
        red.Rilascia();
        table.Wait(.4f);
        // The soldiers are put on the landing point only when the ball is already on its way, so
        // that they haven't walked off when it bursts.
        foreach (SoldatoMedievale each in new[] { friend, enemy }) each.Inizializza(target, target);
        table.Wait(.2f);
        Assert.Equal((true, false), (friend.GameObject.ActiveSelf, enemy.GameObject.ActiveSelf));
    }

    [Fact]
    public void The_longer_the_cannon_is_held_the_further_the_ball_flies()
    {
        Bombarda red = Begin().giocatoreRosso;
        Finger finger = table.Press(new(0, -5));
        var heights = new List<float>();
        for (int i = 0; i < 4; i++)
        {
            // Another finger does not begin anew.
            table.Tap(new(2, -5));
            table.Wait(.5f);
            heights.Add(red.CalcolaPuntoDiArrivo().Y);
        }
        // Sorting must change nothing, so no reading may be lower than the one before. The last,
        // after more than two seconds, has to be within .5 of blue's line.
        Assert.Equal(heights.Order(), heights);
        Assert.Equal(red.controller.Linea(Giocatore.BLU), heights[^1], .5f);
        table.World.Input.Cancel(finger);
        table.Wait(.1f);
        // A cancelled finger ends the charging without a shot, so no ball of the pool is active.
        Assert.Equal((false, 0), (red.premuto, red.poolPalle.oggettiPool.Count(ball => ball.ActiveSelf)));
    }

    [Fact]
    public void Undisturbed_soldiers_bring_a_castle_down()
    {
        ControllerBombarda game = Begin();
        game.punteggioBlu = 2;
        table.Until(() =>
        {
            // Blue's soldiers are removed at each step, so only red's reach a castle. Blue's two
            // points go down to 0 while red keeps all it began with.
            foreach (GameObject soldier in game.giocatoreBlu.poolSoldati.oggettiPool) soldier.SetActive(false);
            return game.vinto;
        });
        Assert.Equal((game.vitaIniziale, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    /// <summary>Soldiers come in pairs, so both castles are often hit in the same step.</summary>
    [Fact]
    public void When_the_last_tooth_of_both_falls_at_once_both_stand()
    {
        ControllerBombarda game = Begin();
        (game.punteggioRosso, game.punteggioBlu) = (1, 1);
        bool isBoth = false;
        // Waits for the step in which both castles lose their last tooth. It must not count:
        // nobody has won and both still have one point.
        table.Until(() => isBoth |= table.Match.cooldown.isTie);
        Assert.Equal((false, 1, 1), (game.vinto, game.punteggioRosso, game.punteggioBlu));
        // A single hit on red alone now decides the match for blue.
        game.giocatoreRosso.PrendiDanno();
        table.Until(() => table.Match.winner == Giocatore.BLU);
    }

    [Fact]
    public void Castles_that_nobody_defends_end_in_a_draw()
    {
        ControllerBombarda game = Begin();
        // The cannon is pressed and never released, so red does not shoot either, and its charging
        // sound would go on unless the end of the match stops it.
        game.giocatoreRosso.Premi();
        table.Until(() => game.vinto);
        Assert.False(game.giocatoreRosso.suonoCaricamento.IsPlaying);
        table.Until(() => table.Match.outcome is not null);
        Assert.Equal((GameFinishedState.TIE, 1, 1), (table.Match.outcome, game.punteggioRosso, game.punteggioBlu));
    }

    /// <summary>
    /// Soldiers stay in the pool when they are gone, so only the active ones are counted.
    /// </summary>
    private static int Standing(Bombarda side) => side.poolSoldati.oggettiPool.Count(soldier => soldier.ActiveSelf);
    private static SoldatoMedievale First(Bombarda side) => side.poolSoldati.oggettiPool.First(soldier => soldier.ActiveSelf).Need<SoldatoMedievale>();

    private ControllerBombarda Begin()
    {
        ControllerBombarda game = table.Open<ControllerBombarda>();
        table.Until(() => game.canTap);
        return game;
    }
}
