using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

/// <summary>The spikes of both walls, which are the same on either side. At every turn others slide out.</summary>
public sealed class SpikeController : Component
{
    private const float NearGap = 2, Cover = .2f;
    private bool[] coming = [];
    private float age = float.PositiveInfinity;

    /// <summary>A pair for each height, from below.</summary>
    public required IReadOnlyList<(Transform Left, Transform Right)> spikes { get; init; }

    /// <summary>How far a spike reaches out of its wall, and half its height there.</summary>
    public required float length { get; init; }
    public required float halfHeight { get; init; }

    /// <summary>Seconds from a turn until the spikes move, and those that they take.</summary>
    public required float delayBeforeNextSpike { get; init; }
    public required float slideSeconds { get; init; }

    /// <summary>From the middle to both walls.</summary>
    public float wall { get; set; }

    /// <summary>Which spikes were out before the last change.</summary>
    public bool[] appearing { get; private set; } = [];

    public void ResetSpikes()
    {
        (appearing, coming, age) = (new bool[spikes.Count], new bool[spikes.Count], float.PositiveInfinity);
        Place();
    }

    /// <summary>Draws other spikes, so many of them.</summary>
    public void TurnOn(int numberOfSpikes)
    {
        int[] indexes = [.. Enumerable.Range(0, spikes.Count)];
        World.Random.Shuffle(indexes);
        (appearing, coming, age) = (coming, new bool[spikes.Count], 0);
        foreach (int index in indexes.AsSpan(0, Math.Min(numberOfSpikes, indexes.Length))) coming[index] = true;
    }

    /// <summary>The middle of a gap that a bird at this height can reach: a wide one near it, or else the widest.</summary>
    public float GetTargetPosition(float height)
    {
        (float Middle, float Reach) best = (0, -1);
        bool isNear = false;
        for (int first = 0; first < coming.Length; first++)
        {
            if (coming[first]) continue;
            int last = first;
            while (last + 1 < coming.Length && !coming[last + 1]) last++;
            float low = Height(first), high = Height(last), reach = high - low;
            bool near = height > low - NearGap && height < high + NearGap;
            if ((near && !isNear) || (near == isNear && reach > best.Reach)) (best, isNear) = (((low + high) / 2, reach), near);
            first = last;
        }
        return best.Middle;
    }

    /// <summary>How deep a bird is in a spike; 0 or less is no touch.</summary>
    /// <param name="way">From the middle to the bird's foremost point, on either side.</param>
    public float DepthOf(float way, float height, float radius)
    {
        float deepest = 0;
        for (int i = 0; i < spikes.Count; i++)
        {
            float inside = way - (wall - length * Out(i));
            if (inside > 0) deepest = MathF.Max(deepest, halfHeight * MathF.Min(inside / length, 1) + radius - MathF.Abs(height - Height(i)));
        }
        return deepest;
    }

    /// <summary>Puts all of them where they belong now.</summary>
    public void Place()
    {
        for (int i = 0; i < spikes.Count; i++)
        {
            float x = wall + (length + Cover) * (1 - Out(i));
            (spikes[i].Left.LocalPosition, spikes[i].Right.LocalPosition) = (new(-x, Height(i), 0), new(x, Height(i), 0));
        }
    }

    protected override void Frame()
    {
        if (age > delayBeforeNextSpike + slideSeconds) return;
        age += World.Clock.DeltaTime;
        Place();
    }

    private float Height(int index) => spikes[index].Left.LocalPosition.Y;

    /// <summary>From 0, hidden in the wall, to 1.</summary>
    private float Out(int index)
    {
        float share = Math.Clamp((age - delayBeforeNextSpike) / slideSeconds, 0, 1);
        return float.Lerp(appearing[index] ? 1 : 0, coming[index] ? 1 : 0, share);
    }
}
