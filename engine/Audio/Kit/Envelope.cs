namespace Doravix.Engine;

/// <summary>The loudness of a voice over time. A hit fades like a struck body; a swell opens and closes, and two of them overlap seamlessly.</summary>
public readonly record struct Envelope(float Attack, float Hold, float Release, bool Fades)
{
    public static Envelope Hit(float fade, float attack = .001f, float hold = 0) => new(attack, hold, fade, true);
    public static Envelope Swell(float attack, float hold, float release) => new(attack, hold, release, false);

    /// <summary>In samples.</summary>
    public int Length => (int)((Attack + Hold + Release) * Pcm.Rate) + 1;

    public float[] Shape(float[] x)
    {
        int attack = (int)(Attack * Pcm.Rate), release = attack + (int)(Hold * Pcm.Rate), last = x.Length - release;
        for (int i = 0; i < attack && i < x.Length; i++) x[i] *= MathF.Sin(MathF.PI / 2 * i / attack);

        // What is held and fades has already sunk a little when it is let go.
        float level = Fades && release > attack ? .7f : 1;
        for (int i = attack; Fades && i < release; i++) x[i] *= 1 - .3f * (i - attack) / (release - attack);

        float factor = MathF.Exp(-6.9f / last);
        for (int i = 0; i < last; i++)
        {
            // The last tenth of a fade bends down to true silence.
            x[release + i] *= Fades ? level * MathF.Min(1, (last - i) * 10f / last) : MathF.Cos(MathF.PI / 2 * i / last);
            level *= factor;
        }
        return x;
    }
}
