/*
 * Shows a whole fruit until a blade cuts it, then lets two halves fly apart. The blade calls one
 * of the two cut methods, which choose a range and an angle for Cut. Cut picks a random
 * cutPosition, swaps the whole for the halves and sets isCut. From then on Frame waits out the
 * delay and moves both halves along the curve through Move, which also drags their shadows.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>A fruit that suspects nothing. After a clean cut it holds together for a moment, and then its halves fly apart.</summary>
public sealed class FruitController : Component, ICuttableItem
{
    /// <summary>
    /// The sign puts this half on the other side of the cut, and the size lets it fly .55 as far as
    /// the upper one.
    /// </summary>
    private const float LowerHalf = -.55f;
    private float cutTimer, animationTimer;
    private bool isCut;
    private Vector2 cutPosition;

    public required FruitType _fruitType { get; init; }

    /// <summary>The fruit before the cut, and its two halves.</summary>
    public required GameObject whole { get; init; }
    public required GameObject _fruitTop { get; init; }
    public required GameObject _fruitBottom { get; init; }
    public required GameObject shadow { get; init; }
    public required GameObject _fruitTopShadow { get; init; }
    public required GameObject _fruitBottomShadow { get; init; }
    public required Eyes eyes { get; init; }
    public required Collider2D _fruitCollider { get; init; }

    /// <summary>Distance of a half's middle from the cut.</summary>
    public required float halfPlace { get; init; }

    /// <summary>Degrees by which the cut is turned from a level one, for a blade from the left.</summary>
    public required float cutAngle { get; init; }

    /// <summary>Flights a second.</summary>
    public required float _cutAnimationSpeed { get; init; }
    public required Curve _cutAnimationCurve { get; init; }
    public required Vector2 _cutLeftPositionMinRange { get; init; }
    public required Vector2 _cutLeftPositionMaxRange { get; init; }
    public required Vector2 _cutRightPositionMinRange { get; init; }
    public required Vector2 _cutRightPositionMaxRange { get; init; }

    /// <summary>Degrees a second at first.</summary>
    public required float _cutRotationForce { get; init; }
    public required float _cutDelayAfterBladeImpact { get; init; }

    public void CutByBladeFromLeftDirection() => Cut(_cutLeftPositionMinRange, _cutLeftPositionMaxRange, cutAngle);
    public void CutByBladeFromRightDirection() => Cut(_cutRightPositionMinRange, _cutRightPositionMaxRange, cutAngle + 180);

    /// <summary>A blade is on its way.</summary>
    public void Fear() => eyes.Feel(Mood.Shocked, 1);

    protected override void Created() => whole.Transform.LocalAngle = World.Random.Next(360);

    protected override void Frame()
    {
        // The timer is only reached once isCut is true, so the delay counts from the cut.
        if (!isCut || (cutTimer += World.Clock.DeltaTime) < _cutDelayAfterBladeImpact) return;
        eyes.GameObject.SetActive(false);
        animationTimer += World.Clock.DeltaTime * _cutAnimationSpeed;
        // The spin fades as share nears 1. With a force of 200, a share of .25 and a frame of .02
        // seconds, turn is .75 * 200 * .02 = 3 degrees.
        float share = _cutAnimationCurve.At(MathF.Min(animationTimer, 1)), turn = (1 - share) * _cutRotationForce * World.Clock.DeltaTime;
        Move(_fruitTop, _fruitTopShadow, 1, share, turn);
        Move(_fruitBottom, _fruitBottomShadow, LowerHalf, share, -turn);
    }

    private void Cut(Vector2 low, Vector2 high, float angle)
    {
        // A second blade changes nothing: the halves keep the direction of the first cut.
        if (isCut) return;
        cutPosition = new(World.Random.Between(low.X, high.X), World.Random.Between(low.Y, high.Y));
        _fruitCollider.Enabled = false;
        isCut = true;
        whole.SetActive(false);
        shadow.SetActive(false);
        _fruitTop.SetActive(true);
        _fruitBottom.SetActive(true);
        _fruitTopShadow.SetActive(true);
        _fruitBottomShadow.SetActive(true);
        _fruitTop.Transform.LocalAngle = angle;
        _fruitBottom.Transform.LocalAngle = angle + 180;
        // A share of 0 puts the halves side by side at once, so they do not show at their old
        // places during the delay.
        Move(_fruitTop, _fruitTopShadow, 1, 0, 0);
        Move(_fruitBottom, _fruitBottomShadow, LowerHalf, 0, 0);
    }

    private void Move(GameObject half, GameObject below, float way, float share, float turn)
    {
        // The ranges must not yield a zero vector, which has no direction to normalize. For a
        // cutPosition of (3, 4) and a halfPlace of .5, the halves start at (.3, .4) and (-.3,
        // -.4), and at share 1 they are at (3.3, 4.4) and (-1.95, -2.6).
        Vector2 start = Vector2.Normalize(cutPosition) * halfPlace * MathF.Sign(way);
        half.Transform.LocalPosition = new(start + cutPosition * way * share, 0);
        half.Transform.LocalAngle += turn;
        // The whole fruit's shadow is hidden by now, but its position still gives the offset for
        // both halves.
        below.Transform.LocalPosition = half.Transform.LocalPosition + shadow.Transform.LocalPosition;
        below.Transform.LocalAngle = half.Transform.LocalAngle;
    }
}
