/*
 * Steers a paddle by setting goal in Act: it drifts near its home while the ball is away, stands
 * behind a ball in its own half, then swings through it. The time kept in swings holds that goal
 * and the higher Speed until the swing is over.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.NPlayers.PingPong.PingPongTable;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>Runs after the ball and swings at it, not always in time.</summary>
internal sealed class PingPongPerson : HandPerson
{
    private const float HandSpeed = 24, SwingSpeed = 34, LeastError = .5f, MostError = 2.6f, SwingFrom = 4.5f, Follow = .12f;
    private Pallina ball = null!;
    private ControllerPingPong game = null!;
    private float error, miss, aim;
    private double swings;

    protected override (float Low, float High) Pace => (.1f, .2f);
    protected override float Home => PaddlePlace;
    protected override float Speed => World.Clock.Time < swings ? SwingSpeed : HandSpeed;

    protected override void Created()
    {
        game = GameObject.Need<ControllerPingPong>();
        ball = game.racchettaBlu.pallina;
        error = Random.Between(LeastError, MostError);
    }

    protected override void Act()
    {
        if (World.Clock.Time < swings) return;
        Vector3 at = ball.Transform.Position;
        bool isMine = at.Z * Side > 0, mayHit = isMine && ball.ultimoCollisoreToccato == TipoCollisore.Tavolo;
        // Drawn anew on each call while the ball is away, so the last draw holds for the ball's
        // whole stay in this half.
        if (!isMine)
        {
            (miss, aim) = (Random.Between(-error, error), Random.Between(-1, 1));
            goal = new(at.X * .3f, Side * PaddlePlace);
            return;
        }
        if (ball.isServing) miss = 0;
        var there = new Vector2(at.X + miss, at.Z);
        // Stands 4 behind the ball, kept within 10 to 17: a ball at 8 gives 12, near enough to
        // swing; one at 3 gives 10, which is 7 away and too far.
        goal = there with { Y = Side * Math.Clamp(at.Z * Side + 4, 10, 17) };
        if (!mayHit || Vector2.Distance(place, there) > SwingFrom) return;
        goal = there + new Vector2(aim * 3, -Side * 3.5f);
        swings = World.Clock.Time + Follow;
    }

    protected override Vector2 OnScreen(Camera eye) => eye.ToScreen(new Vector3(place.X, PaddleHeight, place.Y));
}
