/*
 * Animates one beetle from what its owner tells it. Show takes heading, speed and mood and adds up
 * steps, pressure and dust with the frame's seconds, so it expects one call a frame; LateFrame
 * turns those values into angles and scales. Cheer, Bury and Reset lay the celebration and the
 * heap over this.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>A beetle from above: its legs scurry, its head turns towards the ball, and what it pushes squeezes it.</summary>
public sealed class BeetleLook : Component
{
    private const float StepsOfUnit = .55f, LegSwing = 24, MostHeadTurn = 12, HeadQuickness = 9, Squeeze = .09f, CheerSpin = 720, CheerSeconds = .8f, DustOfPush = .25f;
    private float angle, steps, pressure, dust;
    /// <summary>
    /// So long ago that the cheer counts as over from the first frame.
    /// </summary>
    private double cheeredAt = double.NegativeInfinity;

    /// <summary>What turns.</summary>
    public required Transform mesh { get; init; }
    public required Transform head { get; init; }
    public required IReadOnlyList<Transform> legs { get; init; }
    public required Eyes eyes { get; init; }
    public required Transform ball { get; init; }

    /// <summary>The heap it sits in after a lost ball.</summary>
    public required GameObject heap { get; init; }
    public required ParticleEmitter sand { get; init; }

    public void Show(float angle, float speed, bool pushes, bool isMad)
    {
        (this.angle, eyes.Mood) = (angle, isMad ? Mood.Dizzy : pushes ? Mood.Angry : Mood.Happy);
        float seconds = World.Clock.DeltaTime;
        steps += speed * seconds * StepsOfUnit;
        // Closes the same share of the gap in the same time at different frame rates: about 15
        // percent in a sixtieth of a second.
        pressure += ((pushes ? 1 : 0) - pressure) * (1 - MathF.Exp(-seconds * 10));
        dust += pushes ? seconds : 0;
        if (dust < DustOfPush) return;
        dust = 0;
        sand.Burst(2);
    }

    public void Cheer() => cheeredAt = World.Clock.Time;

    /// <summary>Up to the eyes.</summary>
    public void Bury()
    {
        heap.SetActive(true);
        VelmaroTween.Punch(heap, 1.4f, 1, .35f);
    }

    public void Reset()
    {
        heap.SetActive(false);
        cheeredAt = double.NegativeInfinity;
    }

    protected override void LateFrame()
    {
        // 1 means no cheer. On the way from 0 to 1, which takes .8 seconds, the beetle hops three
        // times.
        float cheer = Math.Clamp((float)(World.Clock.Time - cheeredAt) / CheerSeconds, 0, 1);
        // 720 degrees are two whole turns, so dropping the spin at the end shows no jump.
        mesh.LocalAngle = angle + (cheer < 1 ? CheerSpin * cheer : 0);
        float hop = cheer < 1 ? .2f * MathF.Abs(MathF.Sin(cheer * MathF.PI * 3)) : 0, heave = pressure * Squeeze * (1 + .4f * MathF.Sin(steps * MathF.Tau * 2));
        mesh.LocalScale = new(1 + hop + heave, 1 + hop - heave, 1);
        for (int i = 0; i < legs.Count; i++)
        {
            // Three feet are always down.
            float side = i < 3 ? -1 : 1, phase = (i % 2 == 0 ? 0 : .5f) + (i < 3 ? 0 : .5f);
            legs[i].LocalAngle = side * LegSwing * MathF.Sin((steps * 2 + phase) * MathF.Tau);
        }
        Vector2 way = ball.Position2 - head.Position2;
        // The remainder takes the short way round: 350 - 10 = 340 becomes -20, which the clamp
        // below limits to -12.
        float wanted = MathF.IEEERemainder(Rotations.AngleOf(way) - angle, 360);
        head.LocalAngle += (Math.Clamp(wanted, -MostHeadTurn, MostHeadTurn) - head.LocalAngle) * Math.Clamp(World.Clock.DeltaTime * HeadQuickness, 0, 1);
    }
}
