using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Rigori;

namespace Doravix.Games.Physics.Tests;

public sealed class PenaltiesTests
{
    private readonly MatchTable table = new(PenaltiesGame.Gioco);
    private readonly ControllerRigori game;

    public PenaltiesTests()
    {
        game = table.Open<ControllerRigori>();
        table.Until(() => game.CanShoot);
    }

    /// <summary>Red shoots by keys, blue dives by keys.</summary>
    [Theory]
    [InlineData(Key.A, null, true)]
    [InlineData(Key.W, null, false)]
    [InlineData(Key.W, Key.Left, true)]
    [InlineData(Key.D, Key.Right, false)]
    [InlineData(Key.D, Key.Left, true)]
    public void A_goal_is_where_the_keeper_is_not(Key shot, Key? dive, bool isGoal)
    {
        if (dive is { } key) Tap(key);
        table.Wait(.3f);
        Tap(shot);
        Assert.True(game.pallaLanciata);
        table.Until(() => game.turno == Giocatore.BLU && game.CanShoot);
        Assert.Equal(isGoal ? 1 : 0, game.GetPunteggioGiocatore(Giocatore.ROSSO));
        Assert.InRange(Vector3.Distance(game.posizionePallaIniziale.Position, game.palla.Transform.Position), 0, .01f);
    }

    [Theory]
    [InlineData(.3f, true, .1f)]
    [InlineData(.3f, true, .6f)]
    [InlineData(.3f, true, 4)]
    [InlineData(3, false, .1f)]
    public void A_swipe_too_far_aside_goes_wide(float side, bool isGoal, float seconds)
    {
        Vector2 from = game.posizionePallaIniziale.Position2;
        // Fingers that only rest there keep nobody from shooting.
        table.Press(from + new Vector2(6, 0));
        table.Press(from + new Vector2(-6, 0));
        table.Wait(.1f);
        Finger finger = table.Press(from);
        table.Wait(seconds / 2);
        table.World.Input.Move(finger, table.OnScreen(from + Vector2.Normalize(new(side, 1)) * 3));
        table.Wait(seconds / 2);
        table.World.Input.Release(finger);
        table.Wait(1);
        Assert.Equal(isGoal ? 1 : 0, game.GetPunteggioGiocatore(Giocatore.ROSSO));
    }

    [Fact]
    public void A_keepers_thumb_waits_for_the_shot_but_moves_nobody_in_the_next_turn()
    {
        Finger thumb = table.Press(new(0, 6)), other = table.Press(new(0, 6));
        table.Wait(3);
        Flick(thumb);
        Assert.Equal(ControllerRigori.PosizionePortiere.Destra, game.posizionePortiere);
        game.Kick(0);
        table.Until(() => game.turno == Giocatore.BLU && game.CanShoot);
        Flick(other);
        Assert.Equal(ControllerRigori.PosizionePortiere.Centro, game.posizionePortiere);

        void Flick(Finger finger)
        {
            table.World.Input.Move(finger, table.OnScreen(new(4, 6)));
            table.World.Input.Release(finger);
            table.Wait(.1f);
        }
    }

    private void Tap(Key key)
    {
        table.World.Input.Press(key);
        table.Wait(.05f);
        table.World.Input.Release(key);
    }
}
