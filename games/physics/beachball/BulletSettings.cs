/*
 * Carries one shot from its contacts to its removal. Each contact splashes and reports to the
 * controller, but only the ball takes a hit and ends the shot; after anything else it flies on. A
 * shot that never meets the ball ends through Burst, the timer set in Started or the height check
 * in Frame.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>A wet sponge. It bounces off ropes and bursts on the ball.</summary>
public sealed class BulletSettings : Component, IContacts2D
{
    private const float FarAway = 11;

    private BallHitController controller => field ??= GameObject.NeedInParents<BallHitController>();

    /// <summary>Seconds until it has sunk.</summary>
    public required float bulletLifeTime { get; init; }
    public required Player bulletColor { get; init; }
    public required ParticleEmitter splashFX { get; init; }

    public void ContactEnter(in Contact2D contact)
    {
        Splash(contact.Point);
        bool isBall = contact.Other.GameObject.Get<BeachBallHandler>() is not null;
        controller.PlayBulletEffects(isWall: !isBall);
        if (!isBall) return;
        controller.beachBallHandler.Hit(bulletColor, contact.Normal);
        GameObject.Destroy();
    }

    /// <summary>Bursts without a blow.</summary>
    public void Burst()
    {
        Splash(Transform.Position2);
        controller.PlayBulletEffects(isWall: false);
        GameObject.Destroy();
    }

    protected override void Started() => GameObject.Destroy(bulletLifeTime);

    protected override void Frame()
    {
        // Tests height alone, in both directions: y of 11.5 or -11.5 removes it, while 11 exactly
        // does not.
        if (MathF.Abs(Transform.Position.Y) > FarAway) GameObject.Destroy();
    }

    private void Splash(Vector2 place)
    {
        splashFX.Transform.Position2 = place;
        splashFX.Play();
    }
}
