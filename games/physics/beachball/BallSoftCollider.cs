using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>
/// A cushion around the ball for beginners: their sponges need not hit it squarely to drive it on. It is there in easy matches against the bot.
/// </summary>
public sealed class BallSoftCollider : Component, ITriggers2D
{
    private BallHitController controller => field ??= GameObject.NeedInParents<BallHitController>();
    public required Body2D ballRigidbody { get; init; }
    public float shootForce { get; init; } = 10;

    public void TriggerEnter(Collider2D own, Collider2D other)
    {
        if (own.GameObject != GameObject || other.GameObject.Get<BulletSettings>() is not { } bullet || bullet.bulletColor == Player.BLUE) return;
        controller.beachBallHandler.lastPlayerTouch = bullet.bulletColor;
        ballRigidbody.Impulse(new(-bullet.Transform.Up.X * shootForce, shootForce / 2));
        bullet.Burst();
    }

    protected override void Started()
    {
        if (controller.difficultySetting != Difficulty.Easy) GameObject.SetActive(false);
    }
}
