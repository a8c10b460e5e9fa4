/*
 * Handles one disc's contacts and its trips into the goals. ContactEnter turns the impact speed
 * into a force from 0 to 1 that scales sound, splinters, flash and shake. PhysicsStep watches how
 * far the disc has gone along Y: past a goal line it reports to the match and sets returnsAt, and
 * a later step puts the disc back near the middle. An infinite returnsAt means that no return is
 * pending.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Toys;

/// <summary>Slides, sounds and sparks; after a goal it comes back to the middle.</summary>
internal sealed class TableDisc : Component, IContacts2D
{
    private const float HardHit = 22, Return = 1.3f, LongestRest = 4;

    // A disc caught in a corner rattles; it should not vanish in its own splinters.
    private const double SparkPause = .15;
    private Body2D body = null!;
    private double returnsAt = double.PositiveInfinity;
    private double nextSparks;
    private float rest;

    public required TableMatch Match { get; init; }
    public required ParticleEmitter Splinters { get; init; }
    public required TableFlash Flash { get; init; }

    public void ContactEnter(in Contact2D contact)
    {
        // An impact at 11 gives .5 to the power of 1.5, about .35. Contacts slower than about 3
        // stay silent, and those slower than about 8.7 make no splinters.
        float force = MathF.Pow(MathF.Min(contact.Speed / HardHit, 1), 1.5f);
        if (force < .05f) return;
        bool isMallet = contact.Other.Get<TableMallet>() is not null;
        Sound sound = isMallet ? Sounds.PuckHit : contact.Other.Get<TableDisc>() is not null ? Sounds.BallClick : Sounds.WallHit;
        float pitch = 1 + sound.Jitter * (World.Random.NextSingle() * 2 - 1);
        World.Audio.Play(sound, force, pitch);
        if (force < .25f || World.Clock.Time < nextSparks) return;
        nextSparks = World.Clock.Time + SparkPause;
        Splinters.Transform.Position2 = contact.Point;
        // Forces from .25 to 1 give 6 to 16 splinters.
        Splinters.Burst((int)(3 + 13 * force));
        if (!isMallet) return;
        Flash.Show(contact.Point, force);
        Match.Shake.Hit(force * .1f);
    }

    protected override void Created() => body = GameObject.Need<Body2D>();

    protected override void PhysicsStep()
    {
        // While a return is pending the goal test is skipped, so a disc that lies behind the line
        // for 1.3 seconds concedes only once.
        if (World.Clock.Time >= returnsAt) ComeBack();
        else if (double.IsPositiveInfinity(returnsAt) && MathF.Abs(body.Position.Y) > TableShape.HalfHeight + TableShape.DiscRadius * .6f)
        {
            returnsAt = World.Clock.Time + Return;
            Match.Concede(body.Position.Y < 0 ? Seat.Red : Seat.Blue);
        }
        Unstick();
    }

    private void ComeBack()
    {
        returnsAt = double.PositiveInfinity;
        body.Velocity = Vector2.Zero;
        body.Position = new(World.Random.NextSingle() * 4 - 2, 0);
        GameObject.Get<TrailRenderer>()?.Clear();
    }

    /// <summary>Whatever lies where nobody gets at it is blown back into play.</summary>
    private void Unstick()
    {
        // Only consecutive slow steps add up; a single step at .4 or faster starts the count
        // again.
        rest = body.Velocity.Length() < .4f ? rest + World.Clock.PhysicsStep : 0;
        if (rest < LongestRest) return;
        rest = 0;
        // The push towards the middle grows with the distance: 5 units out gives a speed of 4. The
        // random part, up to 1.5 on each axis, also moves a disc that rests exactly in the middle.
        body.Velocity = -body.Position * .8f + new Vector2(World.Random.NextSingle() - .5f, World.Random.NextSingle() - .5f) * 3;
    }
}
