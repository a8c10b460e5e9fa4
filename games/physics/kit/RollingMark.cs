using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>
/// Something painted on a ball that is seen from above: it rolls over the edge and comes up on the other side, as the ball's way demands. It
/// sits on the mark, a child of the ball.
/// </summary>
public sealed class RollingMark : Component
{
    /// <summary>A mark has a size: its middle stays this part of the radius away from the ball's, so that it never sticks out.</summary>
    private const float Inside = .55f;

    /// <summary>Nearer to the rim it would be no more than a line.</summary>
    private const float Edge = .25f;
    private BallTurn roll = null!;
    private SpriteRenderer sprite = null!;

    public required Transform Ball { get; init; }
    public required float Radius { get; init; }

    /// <summary>Where it is painted while the ball has not rolled yet; up, towards the eye, is z.</summary>
    public Vector3 Pole { get; init; } = Vector3.UnitZ;

    /// <summary>Shows the mark in the middle again.</summary>
    public void Straighten() => roll.Straighten();

    protected override void Created()
    {
        sprite = GameObject.Need<SpriteRenderer>();
        roll = new(Ball);
    }

    protected override void LateFrame()
    {
        if (!roll.Follow(Radius)) return;
        Quaternion turn = roll.Turn;
        Vector3 place = Vector3.Transform(Pole, turn), up = Vector3.Transform(Vector3.UnitY, turn), right = Vector3.Transform(Vector3.UnitX, turn);
        sprite.Enabled = place.Z > Edge;
        Transform.LocalPosition = new(place.X * Radius * Inside, place.Y * Radius * Inside, 0);
        Transform.LocalAngle = Rotations.AngleOf(up.AsVector2());
        Transform.LocalScale = new(new Vector2(right.X, right.Y).Length(), new Vector2(up.X, up.Y).Length(), 1);
    }
}
