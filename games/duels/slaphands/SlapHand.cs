using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Hands;

namespace Harrowmint.Doravix.RedHands;

/// <summary>One hand on the table. It slaps the other's place, and it pulls back to its own edge.</summary>
public sealed class SlapHand : Component
{
    private const float SwellSeconds = .85f, Throb = .07f, ThrobsASecond = 5, SnapSeconds = .1f;
    private Vector3 rest;
    private double hitAt = double.NegativeInfinity;
    private bool isSwollen;

    public required Giocatore side { get; init; }
    public required Arm arm { get; init; }

    /// <summary>The mark on a hand that was hit often, hidden at first. It grows by one step with every hit.</summary>
    public required GameObject redSpot { get; init; }
    public required int redSpotShowAfterHowManyHits { get; init; }
    public required float redSpotStep { get; init; }

    /// <summary>How far it pulls back.</summary>
    public required float dodgeDistance { get; init; }

    /// <summary>The way of a slap, which begins backwards, and of the return. Height of the hand over the time of the whole.</summary>
    public required Curve attackForwardCurve { get; init; }
    public required Curve attackReturnCurve { get; init; }
    public required Curve attackHeightCurve { get; init; }
    public required Curve dodgeCurve { get; init; }

    public int timesGotHit { get; private set; }
    public bool isSlapping { get; private set; }
    public bool isDodging { get; private set; }

    /// <summary>How high it hovers while it may attack.</summary>
    public float Hover { get; set; }

    /// <summary>World units between the hand and its place.</summary>
    public float Away => Vector2.Distance(Transform.Position2, rest.AsVector2());

    /// <param name="arrives">Called when the hand comes down, half the seconds later.</param>
    public void Slap(SlapHand other, float seconds, Action arrives)
    {
        isSlapping = true;
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.Valore(GameObject, 0, 1, seconds).SetOnUpdate(t => arm.Height = attackHeightCurve.At(t));
        VelmaroTween.Muovi(GameObject, other.rest, seconds / 2).SetCurvaAnimazione(attackForwardCurve).SetOnComplete(() =>
        {
            arm.Squash();
            arrives();
            VelmaroTween.Muovi(GameObject, rest, seconds / 2).SetCurvaAnimazione(attackReturnCurve).SetOnComplete(() => isSlapping = false);
        });
    }

    public void Dodge(float seconds)
    {
        isDodging = true;
        arm.Squash(-.8f);
        VelmaroTween.Cancella(GameObject);
        VelmaroTween.Muovi(GameObject, rest - new Vector3(0, side.ToForward() * dodgeDistance, 0), seconds / 2).SetCurvaAnimazione(dodgeCurve)
            .SetOnComplete(() => VelmaroTween.Muovi(GameObject, rest, seconds / 2).SetOnComplete(() => isDodging = false));
    }

    /// <summary>Swells up and throbs. A dodge that came too late is over.</summary>
    public void TakeHit()
    {
        if (isDodging)
        {
            isDodging = false;
            VelmaroTween.Cancella(GameObject);
            VelmaroTween.Muovi(GameObject, rest, SnapSeconds);
        }
        hitAt = World.Clock.Time;
        isSwollen = true;
        arm.Show(SlapHandsArt.Balloon(side));
        arm.Squash(1.3f);
        if (++timesGotHit < redSpotShowAfterHowManyHits) return;
        redSpot.SetActive(true);
        redSpot.Transform.LocalScale += new Vector3(redSpotStep, redSpotStep, 0);
    }

    /// <summary>Trembles at its own fear.</summary>
    public void Shiver() => VelmaroTween.Shake(arm.GameObject, .4f, .13f);

    protected override void Created() => rest = Transform.Position;

    protected override void Frame()
    {
        float seconds = (float)(World.Clock.Time - hitAt);
        if (isSwollen && seconds > SwellSeconds)
        {
            isSwollen = false;
            arm.Take(HandPose.Flat);
        }
        float throb = isSwollen ? Throb * MathF.Abs(MathF.Sin(seconds * ThrobsASecond * MathF.PI)) * (1 - seconds / SwellSeconds) : 0;
        arm.Shape = new(1 + throb);
        if (!isSlapping) arm.Height += (Hover - arm.Height) * MathF.Min(World.Clock.DeltaTime * 10, 1);
    }
}
