using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>A cannon in a swim ring. It can fire only while it points ahead.</summary>
public sealed class CannonSettings : Component
{
    private const float ShakeIntensity = .5f, ShakeSeconds = .15f, Recoil = .32f, RecoilSeconds = .25f, RockAngle = 16;
    private const int RedChannel = 3, OtherChannel = 4, Rocks = 4;

    public required Player player { get; init; }
    public BallHitController controller => field ??= GameObject.NeedInParents<BallHitController>();
    public required Sound[] shootSound { get; init; }

    /// <summary>The barrel, which turns.</summary>
    public required Transform cannonObj { get; init; }
    public required GameObject barrel { get; init; }
    public required GameObject ring { get; init; }

    /// <summary>The barrel may fire up to the first angle and from the second one on.</summary>
    public Vector2 shootThreshold { get; init; } = new(45, 315);

    /// <summary>The impulse of a shot.</summary>
    public float shootForce { get; init; } = 20;
    public required float cooldownBetweenShots { get; init; }

    /// <summary>Seconds that the barrel stands still after a shot.</summary>
    public required float timeToReArmCannon { get; init; }
    public required ParticleEmitter shootParticle { get; init; }
    public required Shaker shakerEffect { get; init; }
    public required Func<Player, GameObject> bulletPrefab { get; init; }

    /// <summary>Shown while the cannon may fire.</summary>
    public required GameObject baseIndicator { get; init; }
    public required Transform bulletSpawnPos { get; init; }

    public bool canShoot { get; private set; } = true;
    public bool canRotate { get; private set; } = true;

    public bool IsCorrectAngle() => ((cannonObj.LocalAngle % 360) + 360) % 360 is var angle && (angle <= shootThreshold.X || angle >= shootThreshold.Y);

    /// <summary>A person fires.</summary>
    public void Shoot()
    {
        if (canShoot && !controller.gameWon && IsCorrectAngle()) Fire();
    }

    public void BotShootingCall()
    {
        if (controller.canTap) Shoot();
    }

    /// <summary>A wave passes under it.</summary>
    public void Rock() => VelmaroTween.Shake(ring, Rocks, .12f, RockAngle / 60);

    protected override void Frame() => baseIndicator.SetActive(canShoot && controller.canTap && !controller.gameWon && IsCorrectAngle());

    private void Fire()
    {
        GameObject sponge = bulletPrefab(player);
        (sponge.Transform.Position, sponge.Transform.Rotation) = (bulletSpawnPos.Position, bulletSpawnPos.Rotation);
        sponge.SetActive(true);
        sponge.Need<Body2D>().Impulse(bulletSpawnPos.Up.AsVector2() * shootForce);
        shootParticle.Play();
        shakerEffect.OneShot(ShakeIntensity * .2f, ShakeSeconds);
        shootSound.Play(1, .08f, .75f, player == Player.RED ? RedChannel : OtherChannel);
        VelmaroTween.MuoviY(barrel, 0, RecoilSeconds).SetFrom(new Vector3(0, -Recoil, 0)).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        canRotate = canShoot = false;
        VelmaroTween.DelayedCall(GameObject, () => canRotate = true, timeToReArmCannon);
        VelmaroTween.DelayedCall(GameObject, () => canShoot = true, cooldownBetweenShots);
    }
}
