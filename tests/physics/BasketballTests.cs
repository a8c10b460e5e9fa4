using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Basket;

namespace Doravix.Games.Physics.Tests;

public sealed class BasketballTests
{
    private readonly MatchTable table = new(BasketballGame.Gioco);
    private ControllerBasket game = null!;

    [Fact]
    public void A_throw_belongs_to_nobody_once_it_has_landed_over_the_line()
    {
        Play();
        Put(new(0, 1.5f, -5));
        Finger finger = table.World.Input.Press(OnScreen(0, -5), FingerSource.Touch);
        table.Until(() => game.pallaInMano);
        Assert.Equal(PossessoPalla.Rosso, game.possessoPalla);

        // A hand cannot carry it over the line.
        table.World.Input.Move(finger, OnScreen(0, 8));
        table.Wait(1);
        Assert.True(game.PallaInCampoSud());
        table.World.Input.Release(finger);
        table.Until(() => !game.pallaInMano);
        game.pallaRigid.Velocity = new(7, 10, 14);
        table.Until(() => game.lancioPalla == LancioPalla.PallaLanciataDalRosso);
        Assert.Equal(0, game.draggablePalla.vincoliMassimiSuOggetto);
        table.Until(() => game.possessoPalla == PossessoPalla.Nessuno);
        table.Wait(.1f);
        Assert.Equal((LancioPalla.NonLanciata, 1), (game.lancioPalla, game.draggablePalla.vincoliMassimiSuOggetto));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(.5f, false)]
    public void Who_flings_may_let_go_beyond_the_line(float rest, bool flies)
    {
        Play();
        Put(new(0, 1.5f, -5));
        Finger finger = table.World.Input.Press(OnScreen(0, -5), FingerSource.Mouse);
        table.Until(() => game.pallaInMano);
        for (float place = -5; place < 6; place += .35f)
        {
            table.World.Input.Move(finger, OnScreen(0, place));
            table.Wait(1 / 60f);
        }
        table.Wait(rest);
        table.World.Input.Release(finger);
        table.Until(() => !game.pallaInMano);
        Assert.Equal(flies, game.pallaRigid.Velocity.Z > 12);
    }

    [Fact]
    public void A_finger_that_is_taken_away_lets_the_ball_fall_and_baskets_count_again()
    {
        Play();
        Put(new(0, 1.5f, -5));
        Finger finger = table.World.Input.Press(OnScreen(0, -5), FingerSource.Touch);
        table.Until(() => game.pallaInMano);
        table.World.Input.Cancel(finger);
        table.Wait(.1f);
        Assert.False(game.pallaInMano);
        Put(game.baskets.Single(basket => basket.giocatore == Giocatore.BLU).Transform.Position + new Vector3(0, 3, 0));
        table.Until(() => game.punteggioRosso == 1);
    }

    [Fact]
    public void A_ball_that_somebody_keeps_rolls_to_the_other_half()
    {
        Play();
        Put(new(0, 1.5f, -5));
        table.World.Input.Press(OnScreen(0, -5), FingerSource.Touch);
        table.Until(() => game.pallaInMano);
        table.Until(() => game.PallaInCampoNord());
        Assert.False(game.pallaInMano);
    }

    [Fact]
    public void A_hand_that_lay_there_before_the_ball_keeps_no_other_from_taking_it()
    {
        Play();
        table.World.Input.Press(OnScreen(0, -5), FingerSource.Touch);
        table.Wait(.1f);
        Put(new(0, 1.5f, -5));
        table.World.Input.Press(OnScreen(.5f, -5), FingerSource.Touch);
        table.Until(() => game.pallaInMano);
    }

    [Fact]
    public void Keys_lead_the_ball_to_a_place_over_the_line()
    {
        Play();
        Put(new(0, 1.5f, -5));
        table.World.Input.Press(Key.Space);
        table.Until(() => game.pallaInMano);
        table.World.Input.Press(Key.W);
        SeatControl red = table.World.FindAll<SeatControl>().First(c => c.Seat == Seat.Red);
        float mouth = OnScreen(0, 12.6f).Y;
        table.Until(() => MathF.Abs(red.Aim!.Value.Y - mouth) < 30);
        table.World.Input.Release(Key.Space);
        table.World.Input.Release(Key.W);
        table.Until(() => game.punteggioRosso == 1);
    }

    [Fact]
    public void A_ball_that_rolls_over_the_line_can_be_taken_there()
    {
        Play();
        Put(new(0, 1.5f, -2));
        game.SetPossessoPalla(PossessoPalla.Rosso);
        game.pallaRigid.Velocity = new(0, 0, 6);
        table.Until(() => game.PallaInCampoNord());
        table.Wait(.2f);
        Assert.Equal(PossessoPalla.Nessuno, game.possessoPalla);
    }

    [Fact]
    public void A_basket_counts_once_and_hands_the_ball_to_whoever_it_was_scored_against()
    {
        Play();
        Canestro blue = game.baskets.Single(basket => basket.giocatore == Giocatore.BLU);
        Put(blue.Transform.Position + new Vector3(0, 3, 0));
        table.Until(() => game.punteggioRosso == 1);
        blue.PallaInRete();
        Assert.Equal((1, 0), (game.punteggioRosso, game.punteggioBlu));
        table.Until(() => game.pallaRigid.Kind == BodyKind.Dynamic);
        Assert.True(game.PallaInCampoNord());
        Assert.True(game.pallaRigid.Position.Y > 8);
    }

    [Fact]
    public void The_bot_drags_the_ball_with_a_finger_and_at_full_strength_scores()
    {
        Play(Difficolta.Hard);
        for (int i = 1; i <= 3; i++)
        {
            Put(new(i * 2 - 4, 1.5f, 4));
            game.ImpostaDifficolta(1);
            table.Until(() => game.computer.pallaPresa);
            table.Wait(.3f);
            Assert.Equal(1, game.draggablePalla.numeroVincoli);
            table.Until(() => game.punteggioBlu == i);
            table.Until(() => game.pallaRigid.Kind == BodyKind.Dynamic);
        }
    }

    [Fact]
    public void Nobody_takes_the_ball_in_the_half_of_the_bot()
    {
        Play(Difficolta.Easy);
        Put(new(0, 1.5f, 5));
        table.World.Input.Press(OnScreen(0, 5), FingerSource.Touch);
        table.Wait(.2f);
        Assert.False(game.pallaInMano);
    }

    [Fact]
    public void No_ball_stays_on_the_lips()
    {
        Play();
        Transform mouth = game.baskets[0].Transform;
        for (int i = 0; i < 8; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 8);
            int before = game.punteggioBlu;
            Put(mouth.Position + new Vector3(cos * 2.4f, 2, sin * 2.4f));
            table.Until(() => game.punteggioBlu > before || game.pallaRigid.Position.Y < 1.6f);
            if (game.punteggioBlu > before) table.Until(() => game.pallaRigid.Kind == BodyKind.Dynamic || game.vinto);
            if (game.vinto) return;
        }
    }

    private void Put(Vector3 place)
    {
        game.pallaRigid.Position = place;
        game.pallaRigid.Velocity = Vector3.Zero;
        table.Wait(.05f);
    }

    private Vector2 OnScreen(float x, float z) => Camera.Main(table.World)!.ToScreen(new Vector3(x, 0, z));

    private void Play(Difficolta? against = null)
    {
        game = table.Open<ControllerBasket>(against);
        table.Until(() => game.canTap && game.pallaRigid.Kind == BodyKind.Dynamic);
    }
}
