using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>
/// Fires for the bot. It watches its barrel swing, works out where a shell would fly from there, and stops the barrel when that is where it
/// wants to hit: the enemy, or a place beside it for a shot that is meant to miss.
/// </summary>
public sealed class TurretBot : Component
{
    private const float SureForce = 990, PredictedSeconds = 5, Patience = 5;
    private const int LeastForce = 400, MostForce = 1400, Points = 15, NotDrawn = -1;
    private PlayerTurret turret = null!;
    private float force = NotDrawn;
    private double nextShootTimeBot, decidedAt;
    private bool? shouldHit;

    public required ControllerTurret game { get; init; }

    /// <summary>What a shell flies against: the enemy and the ground, or the zone beside the enemy.</summary>
    public required int turretLayer { get; init; }
    public required int hollowLayer { get; init; }

    /// <summary>Speed to each side with which a shell leaves that is fired with the sure force.</summary>
    public required float simulatingShootingPower { get; init; }

    /// <summary>The last flight that was worked out.</summary>
    public Vector2[] trajectory { get; } = new Vector2[Points];

    private Vector2 Muzzle => turret.bulletShootPosition.Position2;

    /// <summary>The stronger, the more often.</summary>
    public bool ShouldHit()
    {
        Vector2 interval = game.GetDifficultyInterval();
        return World.Random.NextSingle() <= float.Lerp(interval.X, interval.Y, Math.Clamp(game.difficultyCalculated, 0, 1));
    }

    /// <summary>The first thing that a shell would meet.</summary>
    /// <param name="direction">Degrees, counter-clockwise from the right.</param>
    public Collider2D? GetTargetHit(float speed, float direction, float seconds, int layers)
    {
        PlotTrajectory(speed, direction, seconds);
        for (int i = 1; i < Points; i++)
        {
            Vector2 way = trajectory[i] - trajectory[i - 1];
            if (World.Physics2D.Raycast(trajectory[i - 1], way, way.Length(), layers) is { } hit) return hit.Collider;
        }
        return null;
    }

    protected override void Created() => turret = GameObject.Need<PlayerTurret>();

    protected override void PhysicsStep()
    {
        if (game.isPaused || !game.inited || game.gameWon || game.checkForWinner || World.Clock.Time <= nextShootTimeBot) return;
        if (shouldHit is { } hit) PlayBot(hit);
        else (shouldHit, decidedAt) = (ShouldHit(), World.Clock.Time);
    }

    private void PlayBot(bool hit)
    {
        // In a deep hole no angle may lead to the enemy: then it digs its way out.
        if (hit && !turret.isAiming && World.Clock.Time > decidedAt + Patience) shouldHit = hit = false;
        if (hit) force = SureForce;
        else if (force < 0) force = World.Random.Next(LeastForce, MostForce);
        if (!turret.isAiming)
        {
            float speed = simulatingShootingPower * MathF.Sqrt(2), direction = turret.bulletShootPosition.Angle + 90;
            Collider2D? met = GetTargetHit(speed, direction, PredictedSeconds, hit ? turretLayer : hollowLayer);
            if (met is not null && (!hit || met.GameObject == turret.enemy.GameObject)) turret.StartShooting();
            return;
        }
        if (force > turret.turretData.maxGunPower * turret.Power) return;
        turret.Shoot();
        Vector2 pause = turret.turretData.delayBetweenShotsBot;
        nextShootTimeBot = World.Clock.Time + World.Random.Between(pause.X, pause.Y);
        (force, shouldHit) = (NotDrawn, null);
    }

    private void PlotTrajectory(float speed, float direction, float seconds)
    {
        (float sin, float cos) = MathF.SinCos(direction * MathF.PI / 180);
        Vector2 from = Muzzle, velocity = speed * new Vector2(cos, sin), gravity = World.Physics2D.Gravity;
        for (int i = 0; i < Points; i++)
        {
            float t = i * seconds / Points;
            trajectory[i] = from + velocity * t + .5f * t * t * gravity;
        }
    }
}
