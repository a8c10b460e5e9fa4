using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Bowling;

namespace Doravix.Games.Physics.Tests;

public sealed class BowlingTests
{
    private readonly MatchTable table = new(BowlingGame.Gioco);
    private ControllerBowling game = null!;

    public BowlingTests() => Begin();

    [Theory]
    [InlineData(14, 10, 0)]
    [InlineData(12, 0, 10)]
    [InlineData(12, 7, 3)]
    [InlineData(9, 7, 2)]
    [InlineData(0, 0, 0)]
    public void A_frame_counts_what_fell_and_more_if_all_did(int points, int first, int second)
    {
        Giocatore bowler = game.turno;
        Throw(first);
        if (first < 10) Throw(second);
        table.Until(() => game.turno != bowler);
        Assert.Equal((points, 1), (game.GetPunteggioGiocatore(bowler), game.match));
        table.Until(() => !game.pallaLanciata);
        Assert.Equal(10, game.NumeroBirilliInPiedi());
    }

    [Fact]
    public void Pins_wait_without_a_stir_and_a_ball_in_the_middle_makes_them_fall()
    {
        table.Wait(5);
        Assert.All(game.birilli, pin => Assert.True(Vector3.Distance(pin.myRigidbody.Position, pin.posizioneIniziale) < .02f));
        game.Lancia(new(0, 0, 2));
        table.Until(() => !game.pallaLanciata);
        Assert.InRange(game.NumeroBirilliInPiedi(), 0, 5);
    }

    [Fact]
    public void A_pin_pushed_far_off_its_spot_is_down_but_stays_for_the_second_ball()
    {
        BowlingPin pin = game.birilli[6];
        pin.myRigidbody.Position += new Vector3(0, 0, -2);
        table.Wait(.5f);
        Assert.Equal(9, game.NumeroBirilliInPiedi());
        Throw(0);
        Assert.True(pin.GameObject.IsActive);
    }

    [Fact]
    public void A_leaning_pin_is_set_upright_even_if_none_fell()
    {
        BowlingPin pin = game.birilli[6];
        pin.Ferma();
        pin.myRigidbody.Rotation = Rotations.FromEuler(new(0, 0, 10));
        Throw(0);
        Assert.Equal(10, game.NumeroBirilliInPiedi());
        Assert.InRange(Vector3.Transform(Vector3.UnitY, pin.myRigidbody.Rotation).Y, .999f, 1.001f);
    }

    [Fact]
    public void A_pin_that_rocks_back_up_takes_no_strike_away()
    {
        Giocatore bowler = game.turno;
        game.Lancia(new(0, 0, 2));
        foreach (BowlingPin pin in game.birilli) pin.myRigidbody.Rotation = Rotations.FromEuler(new(0, 0, 90));
        table.Until(() => game.pallaRigid.Position.Z >= game.lineaFineLancio.Position.Z);
        table.Wait(.1f);
        BowlingPin late = game.birilli[0];
        late.Ferma();
        (late.myRigidbody.Position, late.myRigidbody.Rotation) = (late.posizioneIniziale, Quaternion.Identity);
        table.Until(() => game.turno != bowler);
        Assert.Equal(game.punteggioStrike, game.GetPunteggioGiocatore(bowler));
    }

    [Theory]
    [InlineData(Giocatore.ROSSO)]
    [InlineData(Giocatore.BLU)]
    public void After_ten_frames_a_lead_decides_once_both_have_bowled_equally_often(Giocatore first)
    {
        while (game.turno != first) Rematch();
        while (game.match < 10) Frame(0);
        Assert.False(game.vinto);
        Frame(3);
        Assert.False(game.vinto);
        Throw(0);
        Throw(0);
        table.Until(() => table.Match.outcome is not null);
        Assert.Equal(first, table.Match.winner);
    }

    [Fact]
    public void A_ball_that_gets_stuck_does_not_hold_up_the_match()
    {
        GameObject wall = game.GameObject.Child("Wall");
        wall.Transform.Position = new(0, 0, 5);
        wall.Add(new BoxCollider3D { Size = new(20, 8, 1) });
        game.Lancia(new(0, 0, 2));
        table.Until(() => game.tiro == 1 && !game.pallaLanciata);
    }

    [Fact]
    public void A_flick_over_the_line_throws_and_a_finger_from_beyond_it_does_not()
    {
        Flick(from: game.lineaLancio.Position + new Vector3(0, 0, 1));
        Assert.False(game.pallaLanciata);
        Flick(from: game.posizionePallaIniziale.Position);
        Assert.True(game.pallaLanciata);
        Assert.InRange(game.pallaRigid.Velocity.Z, game.intervalloPotenzaLancio.X * .9f, game.intervalloPotenzaLancio.Y);
    }

    [Fact]
    public void A_finger_that_came_down_before_the_view_turned_throws_the_ball_and_one_left_up_the_lane_does_not()
    {
        table.World.Service<Facing>().Forced = true;
        do Rematch();
        while (game.turno != Giocatore.ROSSO);
        Throw(0);
        table.Until(() => !game.pallaLanciata);
        Vector2 red = table.World.Screen.Size * new Vector2(.5f, .2f), blue = table.World.Screen.Size * new Vector2(.5f, .8f), middle = table.World.Screen.Center;
        Finger left = table.World.Input.Press(red, FingerSource.Touch);
        table.Wait(.1f);
        table.World.Input.Move(left, middle);
        table.Until(() => game.turno == Giocatore.BLU);
        Finger early = table.World.Input.Press(blue, FingerSource.Touch);
        table.Until(() => !game.pallaLanciata);
        table.Wait(.2f);
        Assert.False(game.pallaLanciata);
        table.World.Input.Move(early, middle);
        table.Wait(.1f);
        Assert.True(game.pallaLanciata);
    }

    [Fact]
    public void Whoever_comes_before_the_ball_is_back_from_the_bot_need_not_press_again()
    {
        AwaitReturn();
        Finger finger = table.World.Input.Press(table.World.Screen.Size * new Vector2(.5f, .2f), FingerSource.Touch);
        table.Until(() => !game.pallaLanciata);
        table.Wait(.1f);
        // Nor does a thumb that comes to rest meanwhile take the ball away.
        table.World.Input.Press(table.World.Screen.Size * new Vector2(.7f, .2f), FingerSource.Touch);
        table.Wait(.1f);
        table.World.Input.Move(finger, table.World.Screen.Center);
        table.Wait(.1f);
        Assert.True(game.pallaLanciata);
    }

    /// <summary>The view still turns then.</summary>
    [Fact]
    public void A_key_that_is_touched_before_the_ball_is_back_does_not_draw_it_aside()
    {
        AwaitReturn();
        table.Wait(.3f);
        table.World.Hold(.1f, Key.W);
        table.Until(() => !game.pallaLanciata);
        table.Wait(.3f);
        Assert.Equal(0, game.pallaRigid.Position.X, .01f);
    }

    [Theory]
    [InlineData(Giocatore.ROSSO)]
    [InlineData(Giocatore.BLU)]
    public void Only_the_one_who_bowls_steers_the_ball(Giocatore bowler)
    {
        table.World.Service<Facing>().Forced = true;
        do Rematch();
        while (game.turno != bowler);
        float steered = Steer(bowler), pushed = Steer(bowler.Inverso());
        Assert.True(MathF.Abs(steered) > .5f && MathF.Abs(pushed) < .1f, $"{steered} {pushed}");

        // How far the ball has gone aside after somebody has moved two fingers at their end of the screen.
        float Steer(Giocatore side)
        {
            table.Until(() => game.canTap && !game.pallaLanciata);
            Vector2 size = table.World.Screen.Size, from = size * new Vector2(.3f, side == Giocatore.ROSSO ? .35f : .65f);
            Flick(game.posizionePallaIniziale.Position);
            Finger[] fingers = [table.World.Input.Press(from, FingerSource.Touch), table.World.Input.Press(from, FingerSource.Touch)];
            for (int i = 1; i <= 30; i++)
            {
                table.World.Step();
                foreach (Finger finger in fingers) table.World.Input.Move(finger, from + new Vector2(size.X * .4f * i / 30, 0));
            }
            float x = game.pallaRigid.Position.X;
            foreach (Finger finger in fingers) table.World.Input.Release(finger);
            return x;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Keys_aim_and_throw_for_the_one_whose_turn_it_is(bool isFaceToFace)
    {
        table.World.Service<Facing>().Forced = isFaceToFace;
        do Rematch();
        while (game.turno != Giocatore.BLU);
        // Face to face, blue sees the lane from the other end of the screen.
        (Key aside, Key ahead) = isFaceToFace ? (Key.Left, Key.Down) : (Key.Right, Key.Up);
        Hold(Key.W, .5f);
        Assert.False(game.pallaLanciata);
        Hold(aside, .25f);
        float x = game.pallaRigid.Position.X;
        Assert.InRange(x, .3f, 2);
        Hold(ahead, .04f);
        Assert.True(game.pallaLanciata);
        Assert.Equal(x, game.pallaRigid.Position.X, .5f);
    }

    private void Begin()
    {
        game = table.Open<ControllerBowling>();
        table.Until(() => game.canTap);
    }

    private void Rematch()
    {
        table.Leave();
        Begin();
    }

    private void Hold(Key key, float seconds)
    {
        table.World.Hold(seconds, key);
        table.World.Step();
    }

    /// <summary>Sends the ball down the gutter, and fells as many pins by hand.</summary>
    private void Throw(int falling)
    {
        table.Until(() => !game.pallaLanciata);
        (int throwNumber, Giocatore bowler) = (game.tiro, game.turno);
        game.pallaRigid.Position += Vector3.UnitX * (game.fugaDestra.Position.X + .3f);
        game.Lancia(new(0, 0, 2));
        foreach (BowlingPin pin in game.PrendiBirilliInPiedi().Take(falling))
            (pin.myRigidbody.Position, pin.myRigidbody.Rotation) = (pin.posizioneIniziale + Vector3.UnitX * 20, Rotations.FromEuler(new(0, 0, 90)));
        table.Until(() => game.tiro != throwNumber || game.turno != bowler || game.vinto || !game.pallaLanciata);
    }

    private void Frame(int falling)
    {
        int frame = game.match;
        Throw(falling);
        Throw(0);
        table.Until(() => game.match > frame && !game.pallaLanciata);
    }

    /// <summary>The bot has bowled, and the ball rolls back to Red.</summary>
    private void AwaitReturn()
    {
        table.Leave();
        game = table.Open<ControllerBowling>(Difficolta.Easy);
        table.Until(() => game.canTap);
        Throw(0);
        Throw(0);
        table.Until(() => game.turno == Giocatore.BLU);
        table.Until(() => game.turno == Giocatore.ROSSO);
    }

    private void Flick(Vector3 from)
    {
        Camera eye = Camera.Main(table.World)!;
        Finger finger = table.World.Input.Press(eye.ToScreen(from), FingerSource.Touch);
        for (int i = 0; i < 12; i++)
        {
            table.World.Step();
            table.World.Input.Move(finger, eye.ToScreen(from + new Vector3(0, 0, i * .3f)));
        }
        table.World.Input.Release(finger);
        table.World.Step();
    }
}
