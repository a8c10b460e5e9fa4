/*
 * Shows the ball apart from its body. PallinaLetame calls Grow with each update, which fits shell,
 * shadow and finds to the radius. BurstOver starts a flight that Frame carries on until the ball
 * lands, vanishes and buries the loser. Renew has to come before the next round, since it brings
 * back what the flight hid and moved.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>The ball as it is seen. What lies on the ground sticks to it as it grows; at last it lands on whoever lost it.</summary>
public sealed class DungLook : Component
{
    private const float FlightSeconds = .42f, FlightHeight = .55f;
    private Vector2 from;
    private BeetleLook? victim;
    private float flight;

    /// <summary>A ball of radius 1 and all that sticks to it.</summary>
    public required Transform shell { get; init; }
    public required Rolling rolling { get; init; }
    public required Transform shadow { get; init; }
    public required IReadOnlyList<GameObject> finds { get; init; }
    public required ParticleEmitter crumbs { get; init; }

    public void Grow(float radius, float growth)
    {
        shell.LocalScale = shadow.LocalScale = new(radius);
        shadow.LocalPosition = new(0, -radius * .28f, 0);
        rolling.Radius = radius;
        for (int i = 0; i < finds.Count; i++)
        {
            // With four finds they stick at a growth of .125, .375, .625 and .875. Back at 0 all
            // come off, without a sound.
            bool sticks = growth > (i + .5f) / finds.Count;
            if (finds[i].ActiveSelf == sticks) continue;
            finds[i].SetActive(sticks);
            if (sticks) Sounds.Pop.Play(1.2f, volume: .5f);
        }
    }

    /// <summary>A last hop, onto the loser.</summary>
    public void BurstOver(BeetleLook loser, Giocatore winner)
    {
        Moment.Round(Transform.Position2, winner, Sounds.Point);
        (victim, from, flight) = (loser, Transform.Position2, 0);
        shadow.GameObject.SetActive(false);
    }

    public void Renew()
    {
        victim = null;
        Transform.LocalPosition = Vector3.Zero;
        // An inactive shell also tells Frame that the ball has landed, so the burst happens once.
        shell.GameObject.SetActive(true);
        shadow.GameObject.SetActive(true);
        rolling.Forget();
        VelmaroTween.Punch(GameObject, 1.2f, 1, .3f);
    }

    protected override void Frame()
    {
        if (victim is null || !shell.GameObject.ActiveSelf) return;
        flight += World.Clock.DeltaTime / FlightSeconds;
        // The target is read anew each frame, so the ball still lands on a loser that moves.
        Transform.Position2 = Vector2.Lerp(from, victim.Transform.Position2, MathF.Min(flight, 1));
        // The scale stands for height: 1 at the start, 1.55 halfway, 1 on landing.
        Transform.LocalScale = new(1 + FlightHeight * MathF.Sin(MathF.Min(flight, 1) * MathF.PI));
        if (flight < 1) return;
        Transform.LocalScale = Vector3.One;
        shell.GameObject.SetActive(false);
        crumbs.Transform.Position2 = Transform.Position2;
        crumbs.Play();
        Sounds.Plop.Play(.7f);
        victim.Bury();
    }
}
