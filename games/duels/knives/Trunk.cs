using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>A turning slice of a tree with knives in it, and a face that dreads every throw.</summary>
public sealed class Trunk : Component
{
    private readonly List<float> knives = [];

    /// <summary>Carries the knives and turns with them.</summary>
    public required Transform knifeParent { get; init; }
    public required Figure face { get; init; }

    /// <summary>From the middle to the tips of the knives in it, in units.</summary>
    public required float depth { get; init; }

    /// <summary>How close two knives can be.</summary>
    public required float knifeWidth { get; init; }

    /// <summary>Attaches a knife that points at the middle.</summary>
    /// <param name="angle">Where it is seen from the middle, in degrees counter-clockwise from the right.</param>
    public void Parent(Transform knife, float angle)
    {
        knife.SetParent(knifeParent);
        knives.Add(angle - knifeParent.LocalAngle);
    }

    /// <summary>Whether a knife that flies towards the middle meets another one.</summary>
    /// <param name="tip">From the middle to its tip.</param>
    /// <param name="length">Of all knives.</param>
    public bool Touches(float angle, float tip, float length)
    {
        float reach = MathF.Max(tip, depth);
        return reach < depth + length && !IsFree(angle, MathF.Asin(MathF.Min(knifeWidth / reach, 1)) * 180 / MathF.PI);
    }

    /// <summary>Whether there is no knife within so many degrees of a place.</summary>
    public bool IsFree(float angle, float reach)
    {
        foreach (float knife in knives)
            if (MathF.Abs(MathF.IEEERemainder(knife + knifeParent.LocalAngle - angle, 360)) < reach) return false;
        return true;
    }
}
