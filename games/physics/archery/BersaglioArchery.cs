/*
 * Carries a target from standing to hit and back. An arrow's trigger calls Colpito, which only
 * reports to the controller; the controller counts the hits of a frame together and then calls
 * Fall. Fall switches the collider off, which is what ends isStanding, and Resetta switches it on
 * again for the next round. The tumbling moves the child look, while the target's own object stays
 * in place until it vanishes.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>A target of straw that watches the arrows. One that is hit tumbles away in front of the arrow.</summary>
public sealed class BersaglioArchery : Component
{
    private const float FlingSeconds = .42f, FlingLength = 2.4f, FearSeconds = .7f, LaughSeconds = .9f;
    private static readonly Curve fling = Curve.Through((0, 0), (.35f, .7f), (1, 1));
    private Tween? departure;

    public required SchemaArchery schema { get; set; }
    public required CircleCollider myCollider { get; init; }
    public required Eyes eyes { get; init; }
    public required GameObject look { get; init; }

    /// <summary>Nobody has hit it yet.</summary>
    public bool isStanding => myCollider.Enabled && GameObject.IsActive;

    public void Colpito(FrecciaArchery freccia)
    {
        // The collider stays on here, so a second arrow that arrives in the same frame is reported
        // too.
        if (isStanding) schema.controllerLivello.BersaglioColpito(this, freccia);
    }

    public void Fall(FrecciaArchery freccia)
    {
        myCollider.Enabled = false;
        // The dizzy face outlasts the flight by a tenth of a second, so it does not change back in
        // the air.
        eyes.Feel(Mood.Dizzy, FlingSeconds + .1f);
        VelmaroTween.Punch(look, 1.25f, tempo: FlingSeconds);
        Vector3 way = freccia.Transform.Up * FlingLength;
        VelmaroTween.Muovi(look, way, FlingSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(fling);
        // One and a half turns, with the sign chosen by the side to which the arrow pushes.
        VelmaroTween.Valore(look, 0f, way.X < 0 ? 540 : -540, FlingSeconds).SetCurvaAnimazione(fling).SetOnUpdate((float turn) => look.Transform.LocalAngle = turn);
        departure = VelmaroTween.DelayedCall(GameObject, () => GameObject.Scompari(), FlingSeconds);
    }

    public void Resetta()
    {
        eyes.Mood = Mood.Happy;
        eyes.Target = null;
        // A vanishing that is still due from Fall would otherwise take the target away again in
        // the new round.
        departure?.Cancella();
        // Must come before the pose is set back, or a running tween would overwrite it in its next
        // step.
        VelmaroTween.Cancella(look);
        (look.Transform.LocalPosition, look.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        look.Transform.LocalAngle = 0;
        GameObject.Appari();
        myCollider.Enabled = true;
    }

    /// <summary>Watches an arrow, and is afraid if that comes its way.</summary>
    public void Watch(FrecciaArchery freccia)
    {
        eyes.Target = freccia.Transform;
        if (DistanceTo(freccia) < myCollider.Radius) eyes.Feel(Mood.Shocked, FearSeconds);
    }

    /// <summary>Laughs if an arrow only just missed it.</summary>
    public bool Mock(FrecciaArchery freccia, float nearMiss)
    {
        if (!isStanding || DistanceTo(freccia) > myCollider.Radius + nearMiss) return false;
        eyes.Feel(Mood.Joy, LaughSeconds);
        VelmaroTween.Salta(look, new Vector3(0, .35f, 0)).SetLocalCoordinate(true);
        return true;
    }

    /// <summary>From its middle to the line of an arrow.</summary>
    private float DistanceTo(FrecciaArchery freccia)
    {
        Vector2 way = freccia.Transform.Up.AsVector2(), to = Transform.Position2 - freccia.Transform.Position2;
        // The cross product with a direction of length 1 is the distance at right angles: way (0,
        // 1) and to (3, 5) give 3. The line has no end on either side, so Mock can still measure
        // when the arrow has already flown past.
        return MathF.Abs(way.X * to.Y - way.Y * to.X);
    }
}
