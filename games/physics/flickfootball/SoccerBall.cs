using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>The ball.</summary>
public sealed class SoccerBall : Component, IContacts2D
{
    private const float GoalBrake = .85f, NetCatch = .35f, EffectSpeed = 9, LoudCap = 26, LoudWall = 28;

    /// <summary>The rug's rim is turned up, so that no ball lies dead beside it.</summary>
    private const float RimSlope = 16, RimWidth = 1.3f;
    private bool canSpawnHitParticle = true;

    public SoccerController soccerController => field ??= GameObject.NeedInParents<SoccerController>();
    public required float radius { get; init; }
    public required Body2D myRigidbody2D { get; init; }
    public required Collider2D myCollider2D { get; init; }
    public required TrailRenderer trailRenderer { get; init; }

    /// <summary>Shows where a cap hits the ball.</summary>
    public required ParticleEmitter hitParticle { get; init; }

    public Vector2 position => myRigidbody2D.Position;

    /// <summary>It went into a goal, whose net holds it.</summary>
    public bool isInsideGoal { get; private set; }

    /// <summary>It came off a side of the pitch since a cap last touched it.</summary>
    public bool isBanked { get; private set; }

    public void GoIn()
    {
        isInsideGoal = true;
        myRigidbody2D.Velocity *= NetCatch;
    }

    public void Stop()
    {
        (myRigidbody2D.Velocity, myRigidbody2D.AngularVelocity) = (Vector2.Zero, 0);
        canSpawnHitParticle = true;
    }

    /// <summary>Glides back to the middle.</summary>
    public void Reset()
    {
        Stop();
        myCollider2D.Enabled = trailRenderer.IsEmitting = false;
        VelmaroTween.Muovi(GameObject, Vector3.Zero, soccerController.movePlayerDuration).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(() =>
        {
            myCollider2D.Enabled = trailRenderer.IsEmitting = true;
            isInsideGoal = isBanked = false;
            trailRenderer.Clear();
        });
    }

    public void ContactEnter(in Contact2D contact)
    {
        if (soccerController.isResetting) return;
        float speed = MathF.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        if (contact.Other.Body is null)
        {
            if (FlickFootballPitch.IsPost(contact.Point)) soccerController.HandlePost(speed);
            else Sounds.WallHit.Knock(speed / LoudWall);
            isBanked |= MathF.Abs(contact.Normal.X) > .9f && !isInsideGoal;
            return;
        }
        isBanked = false;
        FlickFootballSounds.Ball.Knock(speed / LoudCap);
        if (!canSpawnHitParticle || speed < EffectSpeed) return;
        canSpawnHitParticle = false;
        hitParticle.Transform.Position2 = contact.Point;
        hitParticle.Play();
    }

    protected override void PhysicsStep()
    {
        Vector2 velocity = myRigidbody2D.Velocity;
        myRigidbody2D.Velocity = isInsideGoal ? velocity * GoalBrake : velocity - Climb(position) * (RimSlope * World.Clock.PhysicsStep);
    }

    /// <summary>How far up the rim the ball is. Before the goals there is none.</summary>
    private Vector2 Climb(Vector2 place)
    {
        var flat = new Vector2(FlickFootballPitch.HalfWidth - radius - RimWidth, FlickFootballPitch.HalfHeight - radius - RimWidth);
        Vector2 up = place - Vector2.Clamp(place, -flat, flat);
        return MathF.Abs(place.X) < FlickFootballPitch.GoalHalfWidth ? up with { Y = 0 } : up;
    }
}
