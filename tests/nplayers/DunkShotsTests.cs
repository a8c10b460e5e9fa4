/*
 * Puts the ball of Player1 at chosen spots around the first hoop, gives it a speed and checks
 * after about a second what was scored or missed. Open waits until the game accepts taps, so the
 * hoops can be read afterwards.
 */
using System.Numerics;
using Harrowmint.Doravix.DunkShots;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class DunkShotsTests
{
    private readonly MatchTable table = new(DunkShotsGame.Gioco);
    private ControllerDunkShots game = null!;

    [Theory]
    [InlineData(1.5f, 0, 1)]
    [InlineData(-1.5f, 9, 1)] // from below counts too
    [InlineData(-1.2f, 3.2f, 0)] // only had a look
    public void Only_who_goes_all_the_way_through_a_hoop_scores(float from, float speed, int points)
    {
        Open();
        Hoop hoop = game.HoopsManager.HoopsOf(game.Player1)[0];
        // Levels the hoop, so that an offset in y alone lies straight above or below the ring. In
        // the third row the ball rises from 1.2 below, turns back before it is through and earns
        // nothing.
        hoop.Transform.LocalAngle = 0;
        game.Player1.body.Position = hoop.Transform.Position2 + new Vector2(0, from);
        game.Player1.body.Velocity = new(0, speed);
        table.Wait(1.2f);
        Assert.Equal((points, 0), (game.scores.Get(Player.RED), game.scores.Get(Player.BLUE)));
    }

    [Fact]
    public void Whoever_flies_past_beneath_a_hoop_does_not_score()
    {
        Open();
        Hoop hoop = game.HoopsManager.HoopsOf(game.Player1)[0];
        hoop.Transform.LocalAngle = 0;
        game.Player1.body.Position = hoop.Transform.Position2 + new Vector2(-1, -.7f);
        // Flies sideways from one unit left of the hoop and .7 below it, crossing underneath
        // without going through.
        game.Player1.body.Velocity = new(12, 0);
        table.Wait(1.2f);
        Assert.Equal(0, game.scores.Get(Player.RED));
    }

    [Fact]
    public void Both_fly_past_the_same_hoops_and_a_missed_one_goes_once()
    {
        Open();
        Assert.Equal(Places(game.Player1), Places(game.Player2));

        int gone = 0, missed = 0;
        game.HoopsManager.OnHoopDespawned += _ => gone++;
        game.HoopsManager.OnHoopMissed += _ => missed++;
        Hoop first = game.HoopsManager.HoopsOf(game.Player1)[0];
        // Sets the ball 5.6 beyond the first hoop without passing through it. The hoop must then
        // be reported as missed once and as gone once, not again in later frames.
        game.Player1.body.Position = first.Transform.Position2 + new Vector2(5.6f, 2);
        table.Wait(1);
        Assert.Equal((1, 1, false), (gone, missed, first.GameObject.ActiveSelf));
    }

    /// <summary>
    /// Uses local positions, so that the two players' hoops can be compared although they need not
    /// stand at the same place in the world.
    /// </summary>
    private Vector3[] Places(BallController ball) => [.. game.HoopsManager.HoopsOf(ball).Select(hoop => hoop.Transform.LocalPosition)];

    private void Open()
    {
        game = table.Open<ControllerDunkShots>();
        table.Until(() => game.canTap);
    }
}
