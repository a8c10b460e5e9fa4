/*
 * Each Act turns the angle between barrel and ball into seconds, and PressCo waits that long
 * before it taps. Started has to run first, as it picks the cannon of the seat and one jitter that
 * bounds the error of all later presses.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>Watches the own barrel and presses when it is about to point at the ball, a little early or late.</summary>
internal sealed class BeachBallPerson : ScriptedPerson
{
    private const float Steadiest = .03f, Shakiest = .2f, Ahead = .3f, Degrees = 180 / MathF.PI;
    private BallHitController level = null!;
    private CannonSettings cannon = null!;
    private float jitter;
    private bool isBusy;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Started()
    {
        level = GameObject.Need<BallHitController>();
        cannon = Seat == Seat.Red ? level.redCannon : level.blueCannon;
        jitter = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (isBusy || !level.canTap || !cannon.canShoot || !level.beachBallHandler.beachBallCollider.Enabled) return;
        Vector2 way = cannon.cannonObj.Up.AsVector2(), to = level.beachBallHandler.Position - cannon.cannonObj.Position2;
        // The angle is signed, from -180 to 180. At a Pace of 180 degrees a second, 45 degrees
        // ahead gives .25 seconds and a press; a barrel already past the ball gives a negative
        // time and none.
        float off = MathF.Atan2(way.X * to.Y - way.Y * to.X, Vector2.Dot(way, to)) * Degrees, seconds = off / level.cannonMovementHandler.Pace;
        if (seconds is > 0 and < Ahead) Run(PressCo(seconds + Random.Between(-jitter, jitter)));
    }

    private IEnumerator PressCo(float seconds)
    {
        isBusy = true;
        // Jitter can exceed the time left, as in .05 - .2, so the wait stops at 0.
        yield return Wait.Seconds(MathF.Max(seconds, 0));
        Tap(Control);
        isBusy = false;
    }
}
