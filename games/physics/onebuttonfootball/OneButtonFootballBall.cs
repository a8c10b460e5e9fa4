using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>
/// What everybody kicks at. It never comes to rest, bounces the less the faster it falls, and from a person's boot it flies roughly to where
/// that person wants it.
/// </summary>
public sealed class OneButtonFootballBall : Component, IContacts2D, ITriggers2D
{
    private const float ballMassAfterBasket = 2;

    /// <summary>A blow at this speed, in units a second, is heard at full volume.</summary>
    private const float LoudSpeed = 22;
    private bool hasTouchedTheFloor;
    private int feetAround;

    public OneButtonFootballController oneButtonFootballController => field ??= GameObject.NeedInParents<OneButtonFootballController>();
    public required Body2D myRigidbody2D { get; init; }
    public required Collider2D myCollider2D { get; init; }
    public required BallLook look { get; init; }
    public required Sound ballHitFloorSound { get; init; }
    public Sound ballHitPlayerSound { get; init; } = Sounds.Kick;
    public Sound ballHitPostSound { get; init; } = Sounds.Clang;

    /// <summary>Added whenever it is slower than this; upwards only near the ground.</summary>
    public required float ballMinimumXSpeed { get; init; }
    public required float ballMinimumYSpeed { get; init; }
    public required float groundLimit { get; init; }
    public required float ballXMaxVelocity { get; init; }
    public required float ballYMaxVelocity { get; init; }

    /// <summary>The push that a player's body gives it, and a bot's boot.</summary>
    public required float playerBounceCoef { get; init; }
    public required float playerFootBounceCoef { get; init; }

    /// <summary>From the slowest to the fastest fall, the bounce goes from the second value to the first.</summary>
    public required Vector2 fallVelocityRange { get; init; }
    public required Vector2 bouncinessRange { get; init; }

    public bool nextToFoot => feetAround > 0;
    public bool hasEnteredNet { get; private set; }

    /// <summary>Falls off its string.</summary>
    public void Drop(float sideways)
    {
        myRigidbody2D.Kind = BodyKind.Dynamic;
        myRigidbody2D.Velocity += new Vector2(sideways, 0);
        look.Drop();
    }

    /// <summary>Drops heavily into a basket.</summary>
    public void EnterNet()
    {
        hasEnteredNet = true;
        (myRigidbody2D.Velocity, myRigidbody2D.Mass) = (-Vector2.UnitY, ballMassAfterBasket);
    }

    /// <summary>Bends its way towards the enemy's goal. Balls above that are left alone.</summary>
    public void AimAssistedKick(bool isLeftPlayerKicking)
    {
        GameMode arena = oneButtonFootballController.gameMode;
        Vector2 target = (isLeftPlayerKicking ? arena.rightGoalPivot : arena.leftGoalPivot).Position2;
        Vector2 reach = (target - Transform.Position2) * (2 * -World.Physics2D.Gravity.Y * myRigidbody2D.GravityScale);
        if (reach.Y < 0) return;
        var aimed = new Vector2(MathF.Sign(reach.X) * MathF.Sqrt(MathF.Abs(reach.X)), MathF.Sqrt(reach.Y));
        myRigidbody2D.Velocity = Vector2.Lerp(myRigidbody2D.Velocity, aimed, Math.Clamp(oneButtonFootballController.GetAimAssistRatio(), 0, 1));
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.Get<OneButtonFootballFoot>() is not null) feetAround++;
    }

    void ITriggers2D.TriggerExit(Collider2D own, Collider2D other)
    {
        if (other.Get<OneButtonFootballFoot>() is not null) feetAround--;
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        float force = contact.Speed / LoudSpeed;
        look.Hit(contact);
        if (contact.Other.GameObject.GetInParents<OneButtonFootballEntity>() is { } player) Touch(player, contact, force);
        else if (contact.Other.GameObject.Layer == World.Layers[OneButtonFootballController.Ground])
        {
            oneButtonFootballController.PlayAudio(ballHitFloorSound, force);
            if (!hasTouchedTheFloor) myRigidbody2D.Velocity = myRigidbody2D.Velocity with { X = ballMinimumXSpeed * (World.Random.Next(2) * 2 - 1) };
        }
        else oneButtonFootballController.PlayAudio(ballHitPostSound, force);
        hasTouchedTheFloor = true;
    }

    protected override void PhysicsStep()
    {
        if (myRigidbody2D.Kind != BodyKind.Dynamic) return;
        Vector2 v = myRigidbody2D.Velocity;
        if (hasTouchedTheFloor && !hasEnteredNet && oneButtonFootballController.canTap)
        {
            if (MathF.Abs(v.X) < ballMinimumXSpeed) v.X += v.X < 0 ? -ballMinimumXSpeed : ballMinimumXSpeed;
            if (MathF.Abs(v.Y) < ballMinimumYSpeed && Transform.Position.Y < groundLimit) v.Y += ballMinimumYSpeed;
        }
        myRigidbody2D.Velocity = Vector2.Clamp(v, new(-ballXMaxVelocity, -ballYMaxVelocity), new(ballXMaxVelocity, ballYMaxVelocity));
        Soften(MathF.Abs(v.Y));
    }

    private void Touch(OneButtonFootballEntity player, in Contact2D contact, float force)
    {
        if (nextToFoot && !player.isBot) AimAssistedKick(player.isLeft);
        else myRigidbody2D.Push(contact.Normal * (nextToFoot ? playerFootBounceCoef : playerBounceCoef));
        oneButtonFootballController.PlayAudio(ballHitPlayerSound, force);
        oneButtonFootballController.ChangeGoalColor(player.isLeft, player.myPlayer);
    }

    private void Soften(float fall)
    {
        float t = 1 - Math.Clamp((fall - fallVelocityRange.X) / (fallVelocityRange.Y - fallVelocityRange.X), 0, 1);
        float bounciness = float.Lerp(bouncinessRange.X, bouncinessRange.Y, t);
        if (myCollider2D.Bounciness != bounciness) myCollider2D.Bounciness = bounciness;
    }
}
