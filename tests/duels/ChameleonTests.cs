/*
 * Plays the duel in which one side's chameleon aims its tongue at a dragonfly that the other side
 * steers. A miss costs the chameleon's owner a life; a catch or running out of lives swaps the
 * roles. Swapping takes time, so the tests wait for turnoCamaleonte and canLick before they act.
 * Begin, Miss and Steer do the touching and waiting, and Miss and Steer also make sure that the
 * touch had its effect before they return.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Camaleonti;

namespace Doravix.Games.Duels.Tests;

public sealed class ChameleonTests
{
    /// <summary>
    /// Far from the middle, where Miss puts the dragonfly. Its mirror image, -nowhere, lies in the
    /// other half of the screen.
    /// </summary>
    private static readonly Vector2 nowhere = new(4, 6);
    private readonly MatchTable table = new(ChameleonGame.Gioco);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_swap_the_other_one_points_and_the_stick_still_steers_as_the_screen_shows_it(bool isFaceToFace)
    {
        // Has to be set before Begin opens the game, so that the screen is laid out for it.
        table.World.Service<Facing>().Forced = isFaceToFace;
        ControllerCamaleonti game = Begin();
        // Red owns the chameleon first, so the stick is blue's; after the swap it is red's.
        Steer(game, Seat.Blue);
        int lives = game.punteggioRosso;
        // Red uses up all its tries, which swaps the roles by itself while blue's lives stay
        // untouched.
        for (int i = 0; i < game.tentativiMassimi; i++) Miss(game);
        Assert.Equal((lives - game.tentativiMassimi, lives), (game.punteggioRosso, game.punteggioBlu));

        table.Until(() => game.turnoCamaleonte == Giocatore.BLU && game.camaleonte.canLick);
        Steer(game, Seat.Red);
        Miss(game);
        Assert.Equal(lives - 1, game.punteggioBlu);
        // Turned or not, the chameleon sits before its owner.
        Assert.Equal(isFaceToFace, table.OnScreen(game.camaleonte.Transform.Position2).Y > table.World.Screen.Height / 2);
    }

    [Fact]
    public void After_a_swap_the_keys_do_what_the_others_did()
    {
        ControllerCamaleonti game = Begin();
        // Red's tongue is on Space and blue's wings are on Up. After the swap blue has the tongue,
        // on Enter, and red the wings, on W.
        Play(Key.Space, Key.Up);
        game.CambiaTurno();
        table.Until(() => game.turnoCamaleonte == Giocatore.BLU && game.camaleonte.canLick);
        Play(Key.Enter, Key.W);

        void Play(Key tongue, Key wings)
        {
            float height = game.libellulaCamaleonte.Transform.Position.Y;
            table.World.Hold(.2f, wings);
            Assert.True(game.libellulaCamaleonte.Transform.Position.Y > height + .3f);
            table.World.Input.Press(tongue);
            table.Until(() => game.camaleonte.isLinguaFuori);
            table.World.Input.Release(tongue);
            // Waits until the tongue is back in, so that the roles aren't swapped in the middle of
            // a lick.
            table.Until(() => !game.camaleonte.isLinguaFuori);
        }
    }

    [Fact]
    public void A_thumb_that_comes_down_while_the_roles_still_swap_steers_all_the_same()
    {
        ControllerCamaleonti game = Begin();
        game.CambiaTurno();
        // Shorter than the swap, so the thumb comes down before the chameleon can lick again.
        table.Wait(.3f);
        // The stick may still be switched off at this moment, so inactive objects are searched
        // too.
        Vector2 edge = game.joystickRosso.GameObject.GetInChildren<SeatControl>(includeInactive: true)!.ScreenPosition;
        Finger thumb = table.World.Input.Press(edge, FingerSource.Touch);
        table.Wait(.1f);
        table.World.Input.Move(thumb, edge + new Vector2(200, 0));
        table.Until(() => game.camaleonte.canLick);
        // Shows that a thumb pressed too early isn't forgotten: its push to the right moves the
        // dragonfly without a new touch.
        Assert.NotEqual(0, game.libellulaCamaleonte.Transform.Position.X);
    }

    /// <summary>Whoever taps a dragonfly there would press the way out, and by a held key leave.</summary>
    [Fact]
    public void No_dragonfly_hides_under_the_way_out()
    {
        Box air = Begin().libellulaCamaleonte.areaMovimento;
        // Goes up the right edge of the dragonfly's area in steps of half a unit.
        for (float height = air.yMinima; height < air.yMassima; height += .5f)
            Assert.False(table.World.Ui.IsOver(table.OnScreen(new(air.xMassima, height))));
    }

    [Fact]
    public void Fingers_that_rest_on_the_screen_keep_the_tongue_from_nobody()
    {
        // Opens the game without Begin, because the fingers must already rest on the screen when
        // the chameleon becomes ready.
        ControllerCamaleonti game = table.Open<ControllerCamaleonti>();
        table.Press(nowhere);
        table.Press(-nowhere);
        table.Until(() => game.camaleonte.canLick);
        // The first two fingers are never lifted; a third one must still bring the tongue out.
        table.Press(nowhere);
        table.Wait(.1f);
        Assert.True(game.camaleonte.isLinguaFuori);
    }

    [Fact]
    public void A_catch_costs_nothing_and_swaps_the_roles()
    {
        ControllerCamaleonti game = Begin();
        (int red, int blue) = (game.punteggioRosso, game.punteggioBlu);
        // Aims at the very place of the dragonfly, so the tongue is sure to catch it.
        game.camaleonte.Colpisci(game.libellulaCamaleonte.Transform.Position);
        table.Until(() => game.turnoCamaleonte == Giocatore.BLU);
        Assert.Equal((red, blue, false), (game.punteggioRosso, game.punteggioBlu, game.vinto));
        table.Until(() => game.libellulaCamaleonte.isAttiva && game.canTap);
    }

    /// <summary>
    /// The first two numbers are the lives before red's miss. With 2 and 1 red goes down to 1 and
    /// blue to 0, so red wins (0); with 1 and 3 red is at 0 when blue catches, so blue wins (1).
    /// </summary>
    [Theory]
    [InlineData(1, 1, false, true, null)]       // both have run out and go on
    [InlineData(2, 1, false, false, 0)]         // blue ran out
    [InlineData(1, 3, true, false, 1)]          // red had run out before
    [InlineData(2, 3, true, true, null)]        // red has lives left
    public void The_match_is_decided_in_blues_turn(int red, int blue, bool catches, bool goesOn, int? winner)
    {
        ControllerCamaleonti game = Begin();
        (game.punteggioRosso, game.punteggioBlu) = (red, blue);
        Miss(game);
        // With one life the miss has used up red's turn already; with more, red would go on, so
        // the turn is passed by hand.
        if (red > 1) game.CambiaTurno();
        table.Until(() => game.turnoCamaleonte == Giocatore.BLU && game.camaleonte.canLick);
        // Even if red has no lives left, nothing is decided before blue has had its turn.
        Assert.False(game.vinto);
        if (catches) game.camaleonte.Colpisci(game.libellulaCamaleonte.Transform.Position);
        else Miss(game);
        table.Until(() => game.vinto || game.turnoCamaleonte == Giocatore.ROSSO);
        Assert.Equal(goesOn, !game.vinto);
        // The winner is read only once the match is ending, because it isn't set as soon as vinto
        // is true.
        if (winner is not null) table.Until(() => table.Match.phase == MatchPhase.Ending);
        Assert.Equal((Giocatore?)winner, table.Match.winner);
        // Applies only to the first row: both ran out in the same round, so both get all their
        // tries back.
        if (goesOn && !catches) Assert.Equal((game.tentativiMassimi, game.tentativiMassimi), (game.punteggioRosso, game.punteggioBlu));
    }

    /// <summary>Only where nobody aims at all there is a draw in the end.</summary>
    [Fact]
    public void Two_who_aim_and_miss_again_and_again_play_on()
    {
        ControllerCamaleonti game = Begin();
        // Both are set to one life in each round, since running out together fills them up again.
        // If the match ended in a draw, red's next turn would never come.
        for (int round = 0; round < 3; round++)
        {
            (game.punteggioRosso, game.punteggioBlu) = (1, 1);
            Miss(game);
            table.Until(() => game.turnoCamaleonte == Giocatore.BLU && game.camaleonte.canLick);
            Miss(game);
            table.Until(() => game.turnoCamaleonte == Giocatore.ROSSO && game.camaleonte.canLick);
        }
    }

    /// <summary>
    /// Returns when the first chameleon, red's, can use its tongue.
    /// </summary>
    private ControllerCamaleonti Begin()
    {
        ControllerCamaleonti game = table.Open<ControllerCamaleonti>();
        table.Until(() => game.camaleonte.canLick);
        return game;
    }

    /// <summary>The chameleon's owner touches a place where nobody is.</summary>
    private void Miss(ControllerCamaleonti game)
    {
        // Remembered now, since the miss may swap the roles before the wait is over.
        Giocatore owner = game.turnoCamaleonte;
        int lives = game.GetPunteggioGiocatore(owner);
        game.libellulaCamaleonte.Transform.Position = Vector3.Zero;
        table.World.Input.Release(table.Press(nowhere));
        // Waits for any change of the lives, not for one less: if both have run out, they are
        // filled up again and end higher than before.
        table.Until(() => game.GetPunteggioGiocatore(owner) != lives && !game.camaleonte.isLinguaFuori);
    }

    /// <summary>Pushes a side's stick up, and sees the dragonfly go up.</summary>
    private void Steer(ControllerCamaleonti game, Seat seat)
    {
        SeatControl stick = game.GameObject.AllInChildren<SeatControl>().Single(c => c.Kind == ControlKind.Stick);
        Assert.Equal(seat, stick.Seat);
        float height = table.OnScreen(game.libellulaCamaleonte.Transform.Position2).Y;
        Finger finger = table.World.Input.Press(stick.ScreenPosition, FingerSource.Touch);
        // Lets the game see the press at the middle of the stick before the finger moves to its
        // rim.
        table.Wait(.05f);
        table.World.Input.Move(finger, stick.ScreenPosition + new Vector2(0, stick.ScreenRadius));
        table.Wait(.3f);
        Assert.True(table.OnScreen(game.libellulaCamaleonte.Transform.Position2).Y > height + 20);
        table.World.Input.Release(finger);
    }
}
