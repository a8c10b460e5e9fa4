using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>What both want in the other's goal.</summary>
public sealed class Puck : Component, IContacts2D, ITriggers2D
{
    public const string Goal = "Porta";

    /// <summary>Seconds after a serve until it leaves a trail again: it was carried there, not shot.</summary>
    private const float SecondsToTrail = .1f;
    private const float FallSeconds = .16f, ArriveSeconds = .26f;
    private const float SmallestBurst = .3f, LargestBurst = .75f, HardestShake = .5f, ShakeSeconds = .15f;
    private const int BurstOrder = 500;

    /// <summary>A puck that rattles between a paddle and a wall should not vanish in its own splinters.</summary>
    private const double BurstPause = .1;
    private double nextBurst;

    /// <summary>Seconds in one half after which the table tilts, and how strongly, in units a second squared.</summary>
    private const float LongestStay = 4, Tilt = 14;
    private readonly Patience patience = new(LongestStay);

    /// <summary>Speed of an impact, in units a second, that is heard at full volume.</summary>
    public required float velocitaSuono { get; init; }

    /// <summary>And that from which it sparks and, from a paddle, counts as a hard hit.</summary>
    public required float velocitaVFX { get; init; }

    /// <summary>The speed of an impact that makes the largest burst.</summary>
    public required float burstSpeed { get; init; }

    /// <summary>The part of its speed with which it leaves a wall at least.</summary>
    public required float wallPushOff { get; init; }
    public ControllerHockey controllerLivello => field ??= GameObject.NeedInParents<ControllerHockey>();
    public Sound suono { get; init; } = Sounds.PuckHit;
    public required TrailRenderer trailRenderer { get; init; }
    public required Body2D myRigidbody { get; init; }

    /// <summary>What is seen of it: it falls into goals, the body does not.</summary>
    public required GameObject look { get; init; }

    /// <summary>Shakes with hard hits.</summary>
    public required Shaker telecamera { get; init; }

    /// <summary>Lies down for the next serve.</summary>
    public void Serve(Vector2 place)
    {
        patience.Restart();
        (myRigidbody.Position, myRigidbody.Velocity, myRigidbody.AngularVelocity) = (place, Vector2.Zero, 0);
        VelmaroTween.Scala(look, 1, ArriveSeconds).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        VelmaroTween.DelayedCall(GameObject, () => trailRenderer.IsEmitting = true, SecondsToTrail);
    }

    public void ContactStay(in Contact2D contact) => PushOff(contact);

    public void ContactEnter(in Contact2D contact)
    {
        PushOff(contact);
        suono.Knock(contact.Speed / velocitaSuono);
        if (contact.Speed <= velocitaVFX || contact.Other.GameObject.Tag != HockeyPaddle.Tag) return;
        controllerLivello.PuckCollisione();
        if (World.Clock.Time >= nextBurst) Spark(contact.Speed);
    }

    public void TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag != Goal || !controllerLivello.canTap) return;
        myRigidbody.Velocity = Vector2.Zero;
        trailRenderer.Clear();
        trailRenderer.IsEmitting = false;
        VelmaroTween.Scala(look, 0, FallSeconds);
        controllerLivello.Punto(Transform.Position.Y > 0 ? Giocatore.ROSSO : Giocatore.BLU);
    }

    /// <summary>It comes back by itself from somebody who leaves it lying there, and rolls into the goal of whoever is asleep.</summary>
    protected override void PhysicsStep()
    {
        if (!controllerLivello.canTap) return;
        Vector2 here = myRigidbody.Position;
        float place = here.Y;
        patience.Watch(place, World.Clock.PhysicsStep);
        if (!patience.IsOver) return;
        if ((place < 0 ? controllerLivello.paddleRosso : controllerLivello.paddleBlu).isAsleep)
        {
            myRigidbody.Push(Vector2.Normalize(new Vector2(0, MathF.Sign(place) * AirHockeyTable.HalfHeight * 1.1f) - here) * (Tilt * myRigidbody.Mass));
            return;
        }
        // It trembles, so that it does not run up and down between two paddles for ever.
        myRigidbody.Push(new Vector2(World.Random.Between(-1, 1), -MathF.Sign(place)) * (Tilt * myRigidbody.Mass));
    }

    private void Spark(float speed)
    {
        nextBurst = World.Clock.Time + BurstPause;
        float force = Math.Clamp((speed - velocitaVFX) / (burstSpeed - velocitaVFX), 0, 1);
        VFXManager.Instance.Esplosione(
            TipoImpatto.RadialePiccolo, Transform.Position, -Vector3.UnitZ, Vector3.UnitY, new(0, 0, 0), float.Lerp(SmallestBurst, LargestBurst, force), BurstOrder);
        telecamera.OneShot(force * HardestShake, ShakeSeconds);
    }

    /// <summary>A puck that went along a wall for good would be out of everybody's reach: the cushions push it off.</summary>
    private void PushOff(in Contact2D contact)
    {
        if (contact.Other.GameObject.Tag == HockeyPaddle.Tag) return;
        Vector2 velocity = myRigidbody.Velocity;
        float missing = velocity.Length() * wallPushOff - Vector2.Dot(velocity, contact.Normal);
        if (missing > 0) myRigidbody.Velocity += contact.Normal * missing;
    }
}
