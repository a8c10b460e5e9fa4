using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>Stops the barrel somewhere useful and lets go at about the right power, now too short, now too far.</summary>
internal sealed class ArtilleryPerson : ScriptedPerson
{
    private const float Steadiest = .12f, Shakiest = .36f, Flattest = 68, Steepest = 28;
    private ControllerTurret game = null!;
    private Finger? finger;
    private float shake, power, angle;
    private double pressedAt;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        game = GameObject.Need<ControllerTurret>();
        shake = Random.Between(Steadiest, Shakiest);
        angle = Random.Between(Steepest, Flattest);
    }

    protected override void Act()
    {
        if (!game.canTap) return;
        if (game.isPaused)
        {
            Tap(Control);
            return;
        }
        PlayerTurret turret = game.Of(Player);
        if (finger is null)
        {
            if (!turret.IsLoaded || MathF.Abs(MathF.IEEERemainder(turret.bulletShootPosition.Angle + angle * Player.ToForward(), 360)) > 4) return;
            if (PowerFor(turret) is not (> 0 and < 1)) return;
            // The sum of three draws is close to how people miss.
            power = Math.Clamp(PowerFor(turret) * (1 + shake * (Random.Between(-1, 1) + Random.Between(-1, 1) + Random.Between(-1, 1))), .1f, .97f);
            (finger, pressedAt) = (World.Input.Press(Control.ScreenPosition, FingerSource.Bot, Seat), World.Clock.Time);
        }
        else if (turret.Power >= power || (!turret.isAiming && World.Clock.Time > pressedAt + .2f))
        {
            World.Input.Release(finger);
            finger = null;
            angle = Random.Between(Steepest, Flattest);
        }
    }

    /// <summary>The part of the bar with which a shell would come down on the enemy.</summary>
    private float PowerFor(PlayerTurret turret)
    {
        Vector2 way = turret.enemy.Transform.Position2 - turret.bulletShootPosition.Position2, up = turret.bulletShootPosition.Up.AsVector2(), gravity = World.Physics2D.Gravity;
        float slope = up.Y / up.X, time = MathF.Sqrt((way.Y - slope * way.X) / (gravity.Y - slope * gravity.X) * 2);
        float speed = (way.X - gravity.X * time * time / 2) / (up.X * time);
        return speed * ShellTemplate.Mass / World.Clock.PhysicsStep / turret.turretData.maxGunPower;
    }
}
