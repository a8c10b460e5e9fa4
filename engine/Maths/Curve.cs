namespace Doravix.Engine;

/// <summary>What a curve gives before its first and after its last key.</summary>
public enum CurveWrap { Clamp, Loop, PingPong }

/// <summary>One key of a curve. Tangents are slopes; weights count only where <see cref="Weighted"/> is set.</summary>
public readonly record struct CurveKey(float Time, float Value, float InTangent = 0, float OutTangent = 0, float InWeight = 0, float OutWeight = 0, bool Weighted = false);

/// <summary>A smooth function of time through keys: Hermite between plain keys, Bezier where one is weighted.</summary>
public sealed class Curve
{
    private readonly CurveKey[] keys;

    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        if (keys.IsEmpty) throw new ArgumentException("A curve needs a key.");
        this.keys = keys.ToArray();
        Array.Sort(this.keys, static (a, b) => a.Time.CompareTo(b.Time));
    }

    public ReadOnlySpan<CurveKey> Keys => keys;
    public CurveWrap Wrap { get; init; }
    public float Start => keys[0].Time;
    public float End => keys[^1].Time;

    /// <summary>A curve through points whose slopes are chosen so that nothing overshoots: for tuning tables.</summary>
    public static Curve Through(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            float before = i > 0 ? Slope(points[i - 1], points[i]) : 0, after = i < points.Length - 1 ? Slope(points[i], points[i + 1]) : 0;
            // The harmonic mean keeps a monotone row of points monotone.
            float tangent = i == 0 ? after : i == points.Length - 1 ? before : before * after <= 0 ? 0 : 2 * before * after / (before + after);
            keys[i] = new(points[i].Time, points[i].Value, tangent, tangent);
        }
        return new(keys);

        static float Slope((float Time, float Value) a, (float Time, float Value) b) => b.Time == a.Time ? 0 : (b.Value - a.Value) / (b.Time - a.Time);
    }

    public float At(float time)
    {
        time = Wrapped(time);
        if (!(time > keys[0].Time)) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;
        int right = 1;
        while (keys[right].Time <= time) right++;
        ref readonly CurveKey a = ref keys[right - 1], b = ref keys[right];
        float length = b.Time - a.Time, s = (time - a.Time) / length;
        return a.Weighted || b.Weighted ? Bezier(a, b, length, s) : Hermite(a, b, length, s);
    }

    private float Wrapped(float time)
    {
        float length = End - Start;
        if (Wrap == CurveWrap.Clamp || length <= 0 || (time >= Start && time <= End)) return time;
        float turns = (time - Start) / length, part = turns - MathF.Floor(turns);
        bool back = Wrap == CurveWrap.PingPong && ((long)MathF.Floor(turns) & 1) != 0;
        return Start + (back ? 1 - part : part) * length;
    }

    private static float Hermite(in CurveKey a, in CurveKey b, float length, float s)
    {
        float s2 = s * s, s3 = s2 * s;
        return (2 * s3 - 3 * s2 + 1) * a.Value + (s3 - 2 * s2 + s) * a.OutTangent * length + (s3 - s2) * b.InTangent * length + (3 * s2 - 2 * s3) * b.Value;
    }

    private static float Bezier(in CurveKey a, in CurveKey b, float length, float s)
    {
        float w1 = a.Weighted ? a.OutWeight : 1 / 3f, w2 = b.Weighted ? b.InWeight : 1 / 3f;
        // Time rises along the curve, so halving finds the place that belongs to it.
        float low = 0, high = 1, u = s;
        for (int i = 0; i < 22; i++)
        {
            if (Point(0, w1, 1 - w2, 1, u) < s) low = u;
            else high = u;
            u = (low + high) / 2;
        }
        return Point(a.Value, a.Value + w1 * length * a.OutTangent, b.Value - w2 * length * b.InTangent, b.Value, u);

        static float Point(float p0, float p1, float p2, float p3, float u)
        {
            float v = 1 - u;
            return v * v * v * p0 + 3 * v * v * u * p1 + 3 * v * u * u * p2 + u * u * u * p3;
        }
    }
}
