/*
 * Moves one ball, gives it its flaps and finds out when it has gone through a hoop. Init must come
 * first, as it sets the controller that the other methods use; it hides the ball, which then grows
 * and only afterwards joins the physics. Taps and the bot both end in Jump. A point takes two
 * trigger events: the enter stores where the ball was, and the exit compares that with where it is
 * now.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>A ball with wings. Its height is counted from the middle of its lane.</summary>
public sealed class BallController : Component, IContacts2D, ITriggers2D
{
    private const float AppearDelay = .75f, AppearSeconds = .5f, LeastSpin = -90, MostSpin = -45;
    /// <summary>
    /// Where the ball was when it entered each score area, until the exit uses it up.
    /// </summary>
    private readonly Dictionary<Collider2D, Vector2> triggerCollisions = [];
    private ControllerDunkShots controller = null!;
    /// <summary>
    /// Read once in Init, so a later change of difficulty does not alter how this ball flies.
    /// </summary>
    private Vector2 speed;

    public required Player player { get; init; }
    public required Body2D body { get; init; }
    public required BallWings wings { get; init; }
    public required ParticleEmitter jumpParticle { get; init; }
    public required ParticleEmitter scoreParticle { get; init; }

    public int Id { get; private set; }
    public float Height => Transform.LocalPosition.Y;

    public void Init(ControllerDunkShots game, int playerId)
    {
        (controller, Id, speed) = (game, playerId, game.GetBallSpeed());
        body.Simulated = false;
        Transform.LocalScale = Vector3.Zero;
        VelmaroTween.DelayedCall(GameObject, PlaySpawnAnimation, AppearDelay);
    }

    public void Jump()
    {
        // The limit is checked only at the tap: a flap from just below it still carries the ball
        // higher.
        if (controller.gameWon || !controller.canTap || Height > controller.BallConfigs.MaxBallHeight) return;
        // A ball that already rolls forward keeps its spin; one that stands still or rolls back
        // gets a new one.
        if (body.AngularVelocity >= 0) body.AngularVelocity = World.Random.Between(LeastSpin, MostSpin);
        // Set and not added, so a flap is equally strong out of any fall, and quick taps don't
        // pile up speed.
        body.Velocity = speed;
        jumpParticle.Play();
        DunkShotsSounds.Flap.Play();
        wings.Animate();
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (contact.Other.GameObject.GetInParents<Hoop>() is { } hoop)
        {
            hoop.Shiver();
            Sounds.Clang.Knock(contact.Speed / 12);
        }
        else Sounds.Bounce.Knock(contact.Speed / 12);
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Get<HoopScoreArea>() is not null) triggerCollisions[other] = body.Position;
    }

    void ITriggers2D.TriggerExit(Collider2D own, Collider2D other)
    {
        if (controller.gameWon || !triggerCollisions.TryGetValue(other, out Vector2 entry)) return;
        // Has no effect while AllowScoreFromBelow keeps its default of true; then a hoop also
        // counts on the way up.
        if (!controller.BallConfigs.AllowScoreFromBelow && body.Velocity.Y > 0) return;
        // Removed before the check, so one entry can bring one point at most.
        triggerCollisions.Remove(other);
        Hoop hoop = other.GameObject.Need<HoopScoreArea>().Parent;
        // Whoever comes out on the side where they went in has only had a look, or flown past.
        if (hoop.IsAbove(entry) != hoop.IsAbove(body.Position)) Score(hoop);
    }

    private void Score(Hoop hoop)
    {
        controller.HoopsManager.DespawnHoop(hoop);
        // The emitter hangs on the ball, so it has to be put at the hoop for each point.
        scoreParticle.Transform.Position = hoop.Transform.Position;
        scoreParticle.Play();
        wings.Animate();
        controller.IncreasePlayerScore(player, 1, true, null, 0, DifficultyCalculationType.Variable);
        DunkShotsSounds.Score.Play(channel: 2);
    }

    private void PlaySpawnAnimation()
    {
        VelmaroTween.Scala(GameObject, controller.BallConfigs.Size, AppearSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        // Physics waits until the growing is over, or the ball would fall while it is still tiny.
        // With the delay in Init that makes .75 + .5 = 1.25 seconds.
        VelmaroTween.DelayedCall(GameObject, () => body.Simulated = true, AppearSeconds);
    }
}
