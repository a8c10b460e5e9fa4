/*
 * Steers the snakes by stick, key or direct call and checks the passage over the edge, crashes,
 * scoring and the bot. Begin waits for canTap, which goes false at a crash and comes back when a
 * new round starts. Many tests first wait for a number of joints, because the snakes grow with
 * time and a crash needs a body to hit. Crashes are made by setting a head onto a joint or onto
 * the other head.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Snake;

namespace Doravix.Games.Duels.Tests;

public sealed class SnakesTests
{
    private readonly MatchTable table = new(SnakesGame.Gioco);

    [Fact]
    public void The_body_follows_over_the_edge_and_is_never_between_two_edges()
    {
        ControllerSnake game = Begin();
        Snake red = game.serpenteRosso;
        // Without blue, red can cross the whole field with nothing to run into but itself.
        game.serpenteBlu.GameObject.SetActive(false);
        // The snake is moved across only once it has gone this far past the right limit.
        float edge = game.limiteDestro.Position.X + game.larghezzaTeletrasporto;
        red.OnJoystickMoved(Vector2.UnitX);
        table.Until(() => red.Transform.Position.X > edge - .5f);
        // A negative X right after the right edge shows that the head has come in again on the
        // left.
        table.Until(() => red.Transform.Position.X < 0);
        // Two seconds in steps of a sixtieth, long enough to watch the joints follow the head
        // across.
        for (int i = 0; i < 120; i++)
        {
            Vector3[] before = Places(red);
            table.Wait(1 / 60f);
            Assert.All(before.Zip(Places(red)), pair =>
            {
                float way = MathF.Abs(pair.First.X - pair.Second.X);
                // A joint either creeps on or jumps nearly the whole width. With an edge of 5, a
                // step of .1 or 9.8 passes, but one of 3 would show it in the middle of the field.
                Assert.True(way < .5f || way > 2 * edge - .5f);
            });
        }
        Assert.False(red.colluso);
        Assert.All(red.listaPezziAggiunti, joint => Assert.Equal(red.Transform.Position.Y, joint.Transform.Position.Y, .2f));
    }

    [Fact]
    public void The_field_ends_at_the_edge_of_the_window_also_when_that_has_changed()
    {
        table.World.Screen.Resize(Screen.MinHeight, 1);
        ControllerSnake game = Begin();
        // The size changes after the game has opened, so an edge worked out only at the start
        // would be wrong here.
        table.World.Screen.Resize(1920, 1);
        game.serpenteBlu.GameObject.SetActive(false);
        game.serpenteRosso.OnJoystickMoved(Vector2.UnitX);
        float furthest = float.MinValue;
        table.Until(() =>
        {
            furthest = MathF.Max(furthest, game.serpenteRosso.Transform.Position.X);
            // Falling more than 1 behind the furthest point means the snake has jumped to the
            // other side, so furthest holds the place where it turned over.
            return game.serpenteRosso.Transform.Position.X < furthest - 1;
        });
        Assert.Equal(Camera.Main(table.World)!.HalfSize.X + game.larghezzaTeletrasporto, furthest, .2f);
    }

    /// <summary>
    /// Running into the body gives blue the point; head on head gives nobody one.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 1)]
    [InlineData(true, 0, 0)]
    public void Red_runs_into_blue(bool intoTheHead, int redPoints, int bluePoints)
    {
        ControllerSnake game = Begin();
        // With three joints, index 1 is the middle of the body and not its end.
        table.Until(() => game.serpenteBlu.listaPezziAggiunti.Count == 3);
        GameObject target = intoTheHead ? game.serpenteBlu.GameObject : game.serpenteBlu.listaPezziAggiunti[1];
        game.serpenteRosso.Transform.Position = target.Transform.Position;
        table.Until(() => !game.canTap);
        Assert.Equal((redPoints, bluePoints), (game.punteggioRosso, game.punteggioBlu));
        table.Until(() => game.canTap);
        Assert.Equal((1, 1), (game.serpenteRosso.listaPezziAggiunti.Count, game.serpenteBlu.listaPezziAggiunti.Count));
        table.Wait(.5f);
        // The new round must still be running half a second later, not ended by anything left over
        // from the crash.
        Assert.True(game.canTap);
    }

    /// <summary>The loser's joints slide on and may touch the winner's head.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void Only_a_crash_in_the_same_moment_counts_too(bool isAtOnce, int redPoints)
    {
        ControllerSnake game = Begin();
        (Snake red, Snake blue) = (game.serpenteRosso, game.serpenteBlu);
        table.Until(() => blue.listaPezziAggiunti.Count == 4);
        // Read before the red head is moved, because the joints follow it.
        Vector3 place = red.listaPezziAggiunti[2].Transform.Position;
        red.Transform.Position = blue.listaPezziAggiunti[2].Transform.Position;
        if (isAtOnce) blue.Transform.Position = place;
        table.Until(() => !game.canTap);
        // By now the round is over, so blue's head on red's last joint must not give red a point.
        if (!isAtOnce) blue.Transform.Position = red.listaPezziAggiunti[^1].Transform.Position;
        table.Wait(.2f);
        Assert.Equal((redPoints, 1), (game.punteggioRosso, game.punteggioBlu));
    }

    /// <summary>Whoever was looked at first must not have lost: with equal points it is played again, else the one ahead has won.</summary>
    [Theory]
    [InlineData(3, 3, 3, 3)]
    [InlineData(3, 2, 4, 3)]
    [InlineData(2, 3, 3, 4)]
    public void Both_crash_at_once_near_the_end(int red, int blue, int redThen, int blueThen)
    {
        ControllerSnake game = Begin();
        game.AumentaPunteggioGiocatore(Giocatore.ROSSO, red);
        game.AumentaPunteggioGiocatore(Giocatore.BLU, blue);
        table.Until(() => game.serpenteBlu.listaPezziAggiunti.Count == 4);
        (Vector3 one, Vector3 other) = (game.serpenteBlu.listaPezziAggiunti[2].Transform.Position, game.serpenteRosso.listaPezziAggiunti[2].Transform.Position);
        (game.serpenteRosso.Transform.Position, game.serpenteBlu.Transform.Position) = (one, other);
        table.Until(() => !game.canTap);
        table.Wait(.2f);
        // Unequal points are also the expected answer for vinto, so one comparison covers both.
        Assert.Equal((redThen, blueThen, redThen != blueThen), (game.punteggioRosso, game.punteggioBlu, game.vinto));
        if (!game.vinto) table.Until(() => game.canTap);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_sharpest_turns_do_not_kill(bool isFaceToFace)
    {
        // Set before the game opens, so that it is laid out for this seating from the start.
        table.World.Service<Facing>().Forced = isFaceToFace;
        ControllerSnake game = Begin();
        // Six joints make the body long enough for a tight turn to bring the head near it.
        table.Until(() => game.serpenteRosso.listaPezziAggiunti.Count == 6);
        // Each way is at a right angle to the one before, and right, down, left makes a full turn
        // back beside the body.
        foreach (Vector2 way in new[] { Vector2.UnitX, -Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY })
        {
            // The stick is asked for its own place on the screen, so the same touches work in both
            // seatings.
            SeatControl stick = game.GameObject.AllInChildren<SeatControl>().Single(c => c.Seat == Seat.Red);
            Finger finger = table.World.Input.Press(stick.ScreenPosition, FingerSource.Touch);
            table.Wait(.03f);
            table.World.Input.Move(finger, stick.ScreenPosition + way * stick.ScreenRadius);
            table.Wait(.55f);
            table.World.Input.Release(finger);
            // For unit vectors, .8 means the head points within about 37 degrees of the wanted
            // way.
            Assert.True(Vector2.Dot(game.serpenteRosso.Forward, way) > .8f);
        }
        Assert.True(game.canTap);
    }

    [Fact]
    public void The_shortest_touch_of_a_key_turns_a_snake()
    {
        ControllerSnake game = Begin();
        table.World.Input.Press(Key.A);
        // No time passes between press and release, so the game must remember the tap to turn at
        // its next step.
        table.World.Input.Release(Key.A);
        table.Wait(.55f);
        Assert.True(game.serpenteRosso.Forward.X < -.8f);
    }

    /// <summary>By then it is longer than the lawn is high, and has to find its way round itself again and again.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_bot_alone_does_not_run_into_itself(int seed)
    {
        // Uses a table of its own because the shared one is made without a seed; each seed gives
        // another run to survive.
        var own = new MatchTable(SnakesGame.Gioco, seed);
        ControllerSnake game = own.Open<ControllerSnake>(level => level.canTap, Difficolta.Hard);
        game.serpenteRosso.GameObject.SetActive(false);
        own.Wait(16);
        Assert.False(game.serpenteBlu.colluso);
        Assert.Equal(0, game.punteggioRosso);
    }

    /// <summary>
    /// Copies the places into a new array, so they stay as they were while the joints move on.
    /// </summary>
    private static Vector3[] Places(Snake snake) => [.. snake.listaPezziAggiunti.Select(joint => joint.Transform.Position)];

    private ControllerSnake Begin()
    {
        ControllerSnake game = table.Open<ControllerSnake>();
        table.Until(() => game.canTap);
        return game;
    }
}
