/*
 * Carries a shell from its launch to its explosion. Started counts it in the game's activeBullets
 * and lights a fuse; contacts either use up a bounce or call Explode, which takes it off the count
 * and destroys it. Meanwhile Frame turns it along its path and keeps an arrow at the screen's edge
 * while it is too high to be seen.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>A shell in flight. The wind blows it aside.</summary>
public sealed class BulletTurret : Component, IContacts2D
{
    private const float FuseSeconds = 8, BurstVolume = .55f, BounceVolume = .6f;
    private GameObject? outOfScreenIndicator;

    public required Body2D body { get; init; }
    public required BulletTypes bulletType { get; init; }
    public required ControllerTurret game { get; init; }
    public required PlayerTurret enemy { get; init; }
    public required Player ownerPlayer { get; init; }

    /// <summary>How many more times it springs off the ground.</summary>
    public int bounces { get; private set; }
    public bool exploded { get; private set; }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        // Other types, and a bouncy shell that meets a turret, lose their bounces and explode at
        // once. With bounceTimes at 2, a bouncy shell springs off twice and explodes on the third
        // contact.
        if (bulletType != BulletTypes.bouncy || PlayerTurret.Has(contact.Other, out _)) bounces = 0;
        if (bounces > 0 || exploded)
        {
            bounces--;
            game.bounceSound.Play(1, .1f, BounceVolume, 1);
            return;
        }
        Explode();
    }

    public void Explode()
    {
        if (exploded) return;
        // Set before anything else, because both a contact and the fuse can lead here and the
        // shell must leave the count only once.
        exploded = true;
        game.activeBullets--;
        game.AddExplosion(Transform.Position2, ownerPlayer, bulletType);
        game.BulletExplosion.Play(1, .1f, BurstVolume, 1);
        GameObject.Destroy();
    }

    protected override void Started()
    {
        game.activeBullets++;
        bounces = game.currentTurretData.bounceTimes;
        VelmaroTween.DelayedCall(GameObject, Explode, FuseSeconds);
    }

    protected override void Frame()
    {
        // A shell at rest has no direction, so it keeps its last one.
        if (body.Velocity != Vector2.Zero) Transform.Up = new(body.Velocity, 0);
        float top = game.gameCamera.VisibleArea.Max.Y;
        if (Transform.Position2.Y > top) SetBulletIndicator(top);
        else DestroyBulletIndicator();
    }

    /// <summary>An arrow at the upper edge, below the shell.</summary>
    private void SetBulletIndicator(float top)
    {
        // Created once per stay above the edge; falling back into view destroys it and clears the
        // field.
        outOfScreenIndicator ??= game.outOfScreenIndicator(GameObject.Child("Above"), ownerPlayer);
        outOfScreenIndicator.Transform.Position = new(Transform.Position2.X, top, 0);
        // The arrow is a child of the turning shell, so its angle has to be set back each frame.
        outOfScreenIndicator.Transform.Angle = 0;
    }

    private void DestroyBulletIndicator()
    {
        outOfScreenIndicator?.Destroy();
        outOfScreenIndicator = null;
    }
}
