using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>A hole in a table. A body falls when its middle is over the hole.</summary>
public sealed class Pocket : Component, ITriggers2D
{
    private const float FallSeconds = .35f, ShrinkSeconds = 1, ReturnSeconds = .3f;

    /// <summary>Gets every body that comes over the hole, and lets it <see cref="Sink"/> if the rules say so.</summary>
    public required Action<Body2D, Pocket> Reached { get; init; }

    /// <param name="radius">Of the hole.</param>
    /// <param name="bodyRadius">Of what falls into it.</param>
    /// <param name="layer">One on which nobody looks for obstacles.</param>
    public static Pocket Add(GameObject table, Vector2 place, float radius, float bodyRadius, int layer, Action<Body2D, Pocket> reached)
    {
        GameObject hole = table.Child("Pocket");
        hole.Layer = layer;
        hole.Transform.Position2 = place;
        hole.Add(new CircleCollider { Radius = radius - bodyRadius, IsTrigger = true });
        return hole.Add(new Pocket { Reached = reached });
    }

    public void TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other is { IsTrigger: false, Body: { Kind: BodyKind.Dynamic } body }) Reached(body, this);
    }

    /// <summary>Takes a body off the table and lets it drop out of sight.</summary>
    public void Sink(Body2D body)
    {
        (body.Velocity, body.Kind) = (Vector2.Zero, BodyKind.Kinematic);
        body.GameObject.Need<CircleCollider>().Enabled = false;
        VelmaroTween.Cancella(body.GameObject);
        VelmaroTween.Scala(body.GameObject, 0, ShrinkSeconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
        VelmaroTween.Muovi(body.GameObject, Transform.Position, FallSeconds);
    }

    /// <summary>Puts a sunken body back on the table.</summary>
    public static void GiveBack(Body2D body, Vector2 place)
    {
        VelmaroTween.Cancella(body.GameObject);
        (body.Position, body.Kind, body.Velocity) = (place, BodyKind.Dynamic, Vector2.Zero);
        body.Transform.LocalScale = Vector3.One;
        body.GameObject.Need<CircleCollider>().Enabled = true;
        VelmaroTween.Punch(body.GameObject, 1.15f, 1, ReturnSeconds);
    }
}
