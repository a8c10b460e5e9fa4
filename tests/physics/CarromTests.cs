using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Carrom;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class CarromTests
{
    private readonly MatchTable table = new(CarromGame.Gioco);
    private readonly CarromController game;

    public CarromTests()
    {
        game = table.Open<CarromController>();
        table.Until(() => game.CanShoot);
        table.Wait(.6f);
    }

    private Player Shooter => game.currentPlayer;
    private PuckType Own => Shooter == Player.RED ? PuckType.RED_PUCK : PuckType.BLUE_PUCK;

    [Fact]
    public void Keys_slide_the_striker_along_its_line_and_then_flick_it()
    {
        (Key left, Key back, Key take) = Shooter == Player.RED ? (Key.A, Key.S, Key.Space) : (Key.Left, Key.Up, Key.Enter);
        CarromStriker striker = game.currentStriker;
        table.World.Hold(.4f, left);
        float place = striker.Transform.Position.X;
        Assert.InRange(place, -6, -1.5f);
        // Pressed at once, while the striker still settles into its place.
        table.World.Hold(1.1f, take, back);
        table.Wait(.05f);
        Vector2 speed = striker.strikerRigidbody.Velocity;
        Assert.True(speed.Length() > 10 && MathF.Abs(speed.X) < .5f && speed.Y * striker.strikerInitialPosition.Y < 0, $"{speed}");
    }

    /// <param name="isEarly">The bar still comes up.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_striker_follows_the_finger_on_its_bar_and_no_other(bool isEarly)
    {
        CarromStriker before = game.currentStriker;
        if (isEarly)
        {
            game.Flick(new(1.2f, 0));
            table.Until(() => game.currentStriker != before);
            table.Wait(.1f);
        }
        float bar = 14.4f * MathF.Sign(game.currentStriker.strikerInitialPosition.Y);
        Finger finger = table.Press(new(0, bar));
        table.Wait(.5f);
        table.Press(new(5, -bar));
        table.World.Input.Move(finger, table.OnScreen(new(-4, bar)));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Wait(.3f);
        Assert.Equal(-4, game.currentStriker.Transform.Position.X, .1f);
    }

    [Fact]
    public void Keys_do_not_reach_a_striker_that_was_flicked_at_the_first_moment()
    {
        game.Flick(new(1.2f, 0));
        table.Until(() => !game.CanShoot);
        table.Until(() => game.CanShoot);
        CarromStriker striker = game.currentStriker;
        game.Flick(new(0, -8 * MathF.Sign(striker.strikerInitialPosition.Y)));
        table.Wait(.4f);
        table.World.Input.Press(Shooter == Player.RED ? Key.A : Key.Left);
        table.Wait(.1f);
        Assert.Equal(BodyKind.Dynamic, striker.strikerRigidbody.Kind);
    }

    [Fact]
    public void A_striker_can_be_flicked_while_its_bar_still_comes_up()
    {
        CarromStriker before = game.currentStriker;
        game.Flick(new(1.2f, 0));
        table.Until(() => game.currentStriker != before);
        table.Wait(.15f);
        CarromStriker striker = game.currentStriker;
        table.Drag(striker.Transform.Position2, striker.strikerInitialPosition * 1.5f);
        table.Wait(.05f);
        Assert.NotEqual(Vector2.Zero, striker.strikerRigidbody.Velocity);
    }

    [Fact]
    public void An_own_puck_gives_a_point_and_another_shot_and_a_miss_passes_the_turn()
    {
        Player player = Shooter;
        Play(Own);
        Assert.Equal((player, 1L), (Shooter, game.GetPlayerScore(player)));
        Play();
        Assert.Equal(player.Invert(), Shooter);
    }

    [Fact]
    public void The_queen_needs_an_own_puck_before_her_and_one_right_after()
    {
        Player player = Shooter;
        Play(PuckType.QUEEN_PUCK);
        Assert.False(Queen.IsPocketed);
        Assert.Equal(player.Invert(), Shooter);

        player = Shooter;
        Play(Own);
        Play(PuckType.QUEEN_PUCK);
        Assert.True(game.queenValidationStarted && Shooter == player);
        Play(Own);
        Assert.True(game.queenIsCovered && Queen.IsPocketed && Shooter == player);
    }

    [Fact]
    public void An_uncovered_queen_climbs_back_out()
    {
        Play(Own);
        Play(PuckType.QUEEN_PUCK);
        Play();
        Assert.False(Queen.IsPocketed || game.queenIsCovered);
    }

    [Fact]
    public void A_sunken_striker_brings_own_pucks_back()
    {
        Player player = Shooter;
        PuckType own = Own;
        int all = game.PucksOnBoard(own);
        Play(own, own);
        Play([own], sinksStriker: true);
        Assert.Equal((player.Invert(), 1L, all - 1), (Shooter, game.GetPlayerScore(player), game.PucksOnBoard(own)));
    }

    [Fact]
    public void The_last_puck_does_not_count_before_the_queen_but_wins_after_her()
    {
        PuckType own = Own;
        while (game.PucksOnBoard(own) > 1) Play(own);
        Play(own);
        Assert.Equal(2, game.PucksOnBoard(own));
        Assert.False(game.gameWon);

        // The other side now clears this side's pucks, and so makes it win.
        Play([own, own], ends: true);
        Assert.True(game.gameWon);
    }

    [Fact]
    public void A_last_puck_that_tips_over_the_edge_while_somebody_aims_still_wins()
    {
        PuckType own = Own;
        while (game.PucksOnBoard(own) > 1) Play(own);
        table.Until(() => game.CanShoot);
        game.carromPucks.Find(p => p.Type == own && !p.IsPocketed)!.puckRigidbody.Position = game.carromPockets[0].Transform.Position2;
        table.Wait(.2f);
        Assert.True(game.gameWon);
    }

    private CarromPuck Queen => game.carromPucks.Find(p => p.Type == PuckType.QUEEN_PUCK)!;

    private void Play(params PuckType[] sunk) => Play(sunk, false);

    /// <summary>A weak shot along the own line, during which pucks are laid into pockets.</summary>
    private void Play(PuckType[] sunk, bool sinksStriker = false, bool ends = false)
    {
        table.Until(() => game.CanShoot);
        CarromStriker striker = game.currentStriker;
        game.Flick(new(1.2f, 0));
        foreach (PuckType type in sunk)
        {
            CarromPuck puck = game.carromPucks.Find(p => p.Type == type && !p.IsPocketed)!;
            puck.puckRigidbody.Position = game.carromPockets[Array.IndexOf(sunk, type)].Transform.Position2;
            table.Wait(.05f);
        }
        if (sinksStriker) striker.strikerRigidbody.Position = game.carromPockets[3].Transform.Position2;
        table.Wait(.3f);
        table.Until(() => game.CanShoot || game.gameWon);
        Assert.Equal(ends, game.gameWon);
        // Let what comes back arrive.
        table.Wait(.8f);
    }
}
