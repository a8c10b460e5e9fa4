/*
 * Drives a penalty match with simulated keys and fingers and checks the score, the dive and the
 * change of turns. xUnit builds a new instance for each test case, so the constructor gives each
 * one its own table and a match that already accepts shots. A test then makes its input, lets
 * simulated time pass through the table and reads the result from the controller.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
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
        // The dive comes first and gets .3 seconds, so the keeper has moved before the shot is
        // taken. Without a dive he covers the middle: W alone is saved, W against Left scores.
        if (dive is { } key) Tap(key);
        table.Wait(.3f);
        Tap(shot);
        Assert.True(game.pallaLanciata);
        // Waiting for blue's turn also gives the ball time to return to its starting place, which
        // is checked below.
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
        // The swipe is 3 units long at any angle: side .3 ends about (.86, 2.87) away and scores,
        // side 3 ends about (2.85, .95) away and goes wide. Half of the time passes before the
        // move and half after it, so a finger held for 4 seconds must still score.
        table.World.Input.Move(finger, table.OnScreen(from + Vector2.Normalize(new(side, 1)) * 3));
        table.Wait(seconds / 2);
        table.World.Input.Release(finger);
        table.Wait(1);
        Assert.Equal(isGoal ? 1 : 0, game.GetPunteggioGiocatore(Giocatore.ROSSO));
    }

    [Fact]
    public void A_thumb_that_slips_off_the_keepers_button_does_not_take_its_dive_back()
    {
        Finger thumb = table.Press(new(6.6f, 3.4f));
        table.Wait(.15f);
        table.World.Input.Move(thumb, table.OnScreen(new(5.6f, 3.4f)));
        table.Wait(.15f);
        table.World.Input.Release(thumb);
        table.Wait(.1f);
        Assert.Equal(ControllerRigori.PosizionePortiere.Destra, game.posizionePortiere);
    }

    /// <summary>Blue's thumbs lie at the upper edge, where first the goal is and then the ball.</summary>
    [Fact]
    public void Thumbs_wait_on_the_screen_for_the_shot_and_for_the_next_turn()
    {
        // The constructor's match is left here, so the rest works on the local match and not on
        // the field.
        table.Leave();
        table.World.Service<Facing>().Forced = true;
        ControllerRigori match = table.Open<ControllerRigori>(level => level.CanShoot);
        // Both fingers go down on the same spot before either is needed. One is used up by the
        // dive, the other waits through red's shot.
        Finger keeper = table.Press(new(0, 6)), shooter = table.Press(new(0, 6));
        table.Wait(3);
        Flick(keeper, new(300, 0));
        Assert.Equal(ControllerRigori.PosizionePortiere.Destra, match.posizionePortiere);
        match.Kick(0);
        table.Until(() => match.turno == Giocatore.BLU && match.CanShoot);
        Flick(shooter, new(0, -300));
        Assert.True(match.pallaLanciata);

        void Flick(Finger finger, Vector2 way)
        {
            table.World.Input.Move(finger, finger.Position + way);
            table.World.Input.Release(finger);
            table.Wait(.1f);
        }
    }

    private void Tap(Key key) => table.World.Hold(.05f, key);
}
