/*
 * Attaches the parts of a shot to an object: Build for the flying shell, BuildExplosion for its
 * blast. ControllerTurret hands in an inactive object, gets back the component that runs it, and
 * activates it afterwards. Neither method starts anything itself; pushing the shell and calling
 * Init on the blast are left to the caller.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>Puts shells and explosions together.</summary>
internal static class ShellTemplate
{
    /// <summary>Turns a gun's force into speed: the bot counts on it.</summary>
    public const float Mass = 1.3f;
    private const float Size = 1.25f, Radius = .32f, Bounce = .75f;
    /// <summary>
    /// Trail, shell, clods and blast are drawn at 29, 30, 39 and 40, so a blast covers shells.
    /// </summary>
    private const int Order = 30, BlastOrder = 40;

    private static readonly Particles clods = new()
    {
        Pictures = [ArtilleryArt.Clod],
        Burst = 14,
        Duration = 0,
        Life = (.5f, 1),
        Size = (.25f, .6f),
        EndSize = .7f,
        Speed = (5, 13),
        Spread = 130,
        Gravity = new(0, -22),
        Angle = (0, 360),
        Spin = (-400, 400),
    };

    public static BulletTurret Build(GameObject thing, ControllerTurret game, PlayerTurret turret, BulletTypes type)
    {
        thing.Transform.Position2 = turret.bulletShootPosition.Position2;
        Body2D body = thing.Add(new Body2D { Mass = Mass, IsBullet = true });
        thing.Add(new CircleCollider { Radius = Radius, Bounciness = type == BulletTypes.bouncy ? Bounce : 0 });
        thing.Add(new SpriteRenderer { Picture = ArtilleryArt.Shell(type), Size = Size, Order = Order });
        Color color = turret.player.ToColor();
        thing.Add(new TrailRenderer { Time = .45f, StartWidth = Size * .5f, StartColor = color.WithAlpha(.8f), EndColor = color.WithAlpha(0), Order = Order - 1 });
        // The enemy is looked up here, so both turrets must exist before the first shot.
        return thing.Add(new BulletTurret { body = body, bulletType = type, game = game, enemy = turret.enemy, ownerPlayer = turret.player });
    }

    public static ExplosionTurret BuildExplosion(GameObject thing, ControllerTurret game, Player owner, float size)
    {
        // The size is the blast's width: the collider's radius of .5 scaled by 4 reaches 2 to each
        // side, and the picture of size 1 grows with it.
        thing.Transform.LocalScale = new(size);
        thing.Add(new ParticleEmitter { Particles = clods, PlaysAtOnce = true, Order = BlastOrder - 1 });
        return thing.Add(new ExplosionTurret
        {
            ownerPlayer = owner,
            game = game,
            reach = thing.Add(new CircleCollider { Radius = .5f, IsTrigger = true }),
            circle = thing.Child("Blast").Add(new SpriteRenderer { Size = 1, Order = BlastOrder }),
        });
    }
}
