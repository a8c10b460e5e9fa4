/*
 * Checks the lane race at two levels. The course and traffic tests build the simulators directly
 * with fixed seeds and query them without a match. The others open a match, send touches or keys
 * through the input of its world, let time pass and read lane, jump and score from the cars. Those
 * that need no earlier touch go through Open, which has to run before the two match fields are
 * used.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.NPlayers.ZezidOror;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class LaneRaceTests
{
    private static readonly ZezidOrorSettings settings = LaneRaceTemplate.Settings;
    /// <summary>
    /// Created per test and not in a constructor, because the seating must be chosen before the
    /// match opens and one theory opens two matches in a row.
    /// </summary>
    private MatchTable table = null!;
    private ZezidOrorController game = null!;

    [Fact]
    public void Every_course_ends_straight_and_never_swings_from_side_to_side()
    {
        for (int seed = 0; seed < 200; seed++)
        {
            var curves = new ZezidOrorPropsSimulator(settings, new(seed)).Curves;
            // The product of two neighbouring amplitudes is negative just when they bend in
            // opposite directions, so 2 and -3 fail with -6. A straight piece has amplitude 0 and
            // may stand between a left and a right bend.
            Assert.All(curves.Zip(curves.Skip(1)), pair => Assert.True(pair.First.Amplitude * pair.Second.Amplitude >= 0));
            Assert.Equal((0, 0), (curves[^1].Amplitude, curves[^2].Amplitude));
        }
    }

    [Fact]
    public void Who_drives_along_meets_everything_once_and_the_finish_last()
    {
        var course = new ZezidOrorPropsSimulator(settings, new(1));
        var (near, met) = (new List<PropsInformation>(), new List<PropsInformation>());
        // Steps of 10 are far shorter than the view of 300, so the views overlap and no stretch of
        // road is skipped.
        for (float position = 0; position < settings.roadLength; position += 10)
        {
            course.GetClosestProps(position, Player.RED, 300, near);
            // The same prop shows up in many views. Except keeps just the ones not met yet, in the
            // order of the view, so the list can be compared with the course element by element.
            met.AddRange(near.Except(met));
        }
        Assert.Equal(course.Props, met);
        Assert.True(met[^1].isEndPoint);
        // Two signs per milestone, counting down to 1.
        Assert.Equal([5, 5, 4, 4, 3, 3, 2, 2, 1, 1], met.Where(prop => prop.isMilestoneSign).Select(prop => prop.milestone));
    }

    [Fact]
    public void Overtaken_traffic_stays_behind_for_that_player_alone()
    {
        var traffic = new ZezidOrorObstacleSimulator(settings, Difficulty.Medium, isVsComputer: false, new(1));
        ZezidOrorObstacleInformation first = traffic.Obstacles[0];
        first.SetCarPassed(Player.RED, 500);
        // Once passed, the car stands for red at the given 500 whatever the time is, while for
        // blue it still moves with the traffic: start plus 10 seconds times the velocity.
        Assert.Equal((500, first.initialPosition + 10 * traffic.currentVelocity), (Of(Player.RED), Of(Player.BLUE)));

        float Of(Player player) => first.GetRealPosition(10, traffic.currentVelocity, player);
    }

    [Theory]
    [InlineData(-1, 0, 0, 2, false)]
    [InlineData(1, 0, 2, 0, false)]
    [InlineData(0, 1, 1, 1, true)]
    [InlineData(0, -1, 1, 1, false)]
    public void A_flick_means_the_same_to_whoever_sits_opposite(int x, int y, int lane, int opposite, bool jumps)
    {
        // Both seatings are tried with the same row of data, and Open gives each a new match so
        // that lanes start from the middle again.
        foreach (bool isFaceToFace in new[] { false, true })
        {
            Open(isFaceToFace);
            foreach (ZezidOrorEntity car in new[] { game.redCar, game.blueCar })
            {
                // Red is touched in the lower half of the screen and blue in the upper.
                Vector2 place = table.World.Screen.Size * new Vector2(.5f, car == game.redCar ? .25f : .75f);
                bool isMirrored = isFaceToFace && car == game.blueCar;
                Finger finger = table.World.Input.Press(place, FingerSource.Touch);
                // Only y is turned for the player opposite, so that y = 1 still means away from
                // oneself. x stays in screen terms, which is why the expected lane differs: a
                // flick to the left of the screen gives lane 0 for red but lane 2 for a mirrored
                // blue.
                table.World.Input.Move(finger, place + new Vector2(x, isMirrored ? -y : y) * 150);
                table.World.Input.Release(finger);
                table.Wait(.1f);
                Assert.Equal((isMirrored ? opposite : lane, jumps), (car.currentLane, car.isJumping));
            }
        }
    }

    [Fact]
    public void A_thumb_that_lay_there_before_GO_steers_without_being_lifted()
    {
        // Open would wait for canTap, and here the thumb has to be down before that.
        table = new(LaneRaceGame.Gioco);
        game = table.Open<ZezidOrorController>();
        Vector2 place = table.World.Screen.Size * new Vector2(.5f, .25f);
        Finger thumb = table.World.Input.Press(place, FingerSource.Touch);
        table.Until(() => game.canTap);
        table.Wait(.1f);
        // The move comes from the finger pressed before the start; no new press is sent.
        table.World.Input.Move(thumb, place + new Vector2(150, 0));
        table.Wait(.1f);
        Assert.Equal(2, game.redCar.currentLane);
    }

    [Fact]
    public void Keys_steer_both_cars()
    {
        Open();
        foreach (Key key in new[] { Key.A, Key.Up }) table.World.Input.Press(key);
        table.Wait(.1f);
        // A takes red from the middle lane 1 to lane 0, and Up makes blue jump.
        Assert.Equal((0, true), (game.redCar.currentLane, game.blueCar.isJumping));
        table.World.Input.Release(Key.A);
        table.Wait(.3f);
        table.World.Input.Press(Key.D);
        table.Wait(.1f);
        // From lane 0 one step to the right is the middle lane, 1.
        Assert.Equal(1, game.redCar.currentLane);
        // A touch of the other key steers back, and nothing more when it goes up.
        table.Wait(.3f);
        table.World.Strike(Key.A, then: .3f);
        Assert.Equal(0, game.redCar.currentLane);
        // D is still held from before, so it must go up before it can be pressed again. The new
        // press takes red from lane 0 back to 1, the lane that the last check expects to be kept.
        table.World.Input.Release(Key.D);
        table.World.Input.Press(Key.D);
        table.Wait(.1f);
        // Who jumps with that key still down does not swerve back when it goes up.
        table.Wait(.1f);
        table.World.Input.Press(Key.W);
        table.Wait(.5f);
        table.World.Input.Release(Key.D);
        table.Wait(.1f);
        Assert.Equal((1, true), (game.redCar.currentLane, game.redCar.isJumping));
    }

    [Fact]
    public void Whoever_jumps_in_time_clears_every_row_and_whoever_sleeps_runs_into_them()
    {
        Open();
        bool crashed = false;
        table.Until(() =>
        {
            // The list pattern also covers an empty road, where it fails and no jump follows. The
            // first obstacle in the list decides, and red jumps when it is less than 45 ahead.
            if (game.redCar.manager.GetInfrontObstacles() is [var (car, _), ..] && AheadOf(car) < 45) game.redCar.Jump();
            // Collected over the whole drive, because a stun may be over again by the time the run
            // ends.
            crashed |= game.redCar.isStunned;
            return game.currentTime > 25;
        });
        Assert.False(crashed);
        // Blue is never steered, so the distance shows what running into the rows costs.
        Assert.True(game.redCar.position > game.blueCar.position + 500);

        // Asks for red's view of the obstacle, since passed traffic has a different position for
        // each player.
        float AheadOf(ZezidOrorObstacleInformation car) => car.GetRealPosition(game.currentTime, game.traffic.currentVelocity, Player.RED) - game.redCar.position;
    }

    [Theory]
    [InlineData(null, GameFinishedState.TIE, 6, 6)]
    [InlineData(Player.BLUE, GameFinishedState.PLAYER_WIN, 0, 6)]
    public void Even_a_race_that_nobody_drives_ends_and_who_arrives_together_shares_it(Player? first, GameFinishedState outcome, int red, int blue)
    {
        Open();
        // With null nobody is declared first and the race has to end by itself, which gives a tie
        // with 6 for both. With BLUE the win is reported at once and red gets 0.
        if (first is { } player) game.HandleWin(player);
        // An undriven race is long, so it runs with an explicit limit of 400, and reaching an
        // outcome within it is itself checked.
        Assert.True(HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 400));
        Assert.Equal((outcome, red, blue), (table.Match.outcome, game.scores.Get(Player.RED), game.scores.Get(Player.BLUE)));
    }

    private void Open(bool facing = false)
    {
        table = new(LaneRaceGame.Gioco);
        // Set before the controller opens, so that the match starts with the wanted seating.
        table.World.Service<Facing>().Forced = facing;
        game = table.Open<ZezidOrorController>();
        table.Until(() => game.canTap);
    }
}
