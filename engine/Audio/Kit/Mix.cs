namespace Doravix.Engine;

/// <summary>A stereo canvas that voices are laid on. It grows with them, or, as a loop, takes what passes its end back in at its start.</summary>
public sealed class Mix
{
    private readonly int loop;
    private int length;
    private float[] left, right;

    public Mix(float loopSeconds = 0)
    {
        loop = length = (int)MathF.Round(loopSeconds * Pcm.Rate);
        left = new float[loop > 0 ? loop : Pcm.Rate];
        right = new float[left.Length];
    }

    private bool Loops => loop > 0;

    /// <summary>Pan runs from -1, left, to 1, right.</summary>
    public Mix Add(float[] voice, float level = 1, float at = 0, float pan = 0)
    {
        int start = (int)MathF.Round(at * Pcm.Rate);
        float toLeft = level * MathF.Sqrt((1 - pan) / 2), toRight = level * MathF.Sqrt((1 + pan) / 2);
        if (!Loops) Grow(start + voice.Length);
        for (int i = 0, spot = Loops ? (start % loop + loop) % loop : start; i < voice.Length; i++, spot++)
        {
            if (spot == loop && Loops) spot = 0;
            left[spot] += voice[i] * toLeft;
            right[spot] += voice[i] * toRight;
        }
        return this;
    }

    /// <summary>Plays a row of notes, such as "G4 B4 D5", one every few hundredths of a second, gently spread from left to right.</summary>
    public Mix Notes(string notes, float gap, Func<float, float[]> voice, float level = 1, float at = 0)
    {
        string[] names = notes.Split(' ');
        for (int i = 0; i < names.Length; i++)
            Add(voice(Pitch.Hz(names[i])), level, at + i * gap, names.Length == 1 ? 0 : .5f * i / (names.Length - 1) - .25f);
        return this;
    }

    /// <summary>Scatters many small voices over a span of time, none too close to the next, and from left to right.</summary>
    public Mix Scatter(int count, float from, float to, Func<float[]> voice, float quietest = .3f, float loudest = 1)
    {
        for (int i = 0; i < count; i++)
            Add(voice(), Voice.Chance(quietest, loudest), from + (to - from) * (i + Voice.Chance(0, 1)) / count, Voice.Chance(-.7f, .7f));
        return this;
    }

    /// <summary>Presses the mix against a soft ceiling: fuller, warmer, a little louder in its quiet parts.</summary>
    public Mix Warm(float drive)
    {
        float peak = Peak() / drive;
        for (int i = 0; i < length; i++) (left[i], right[i]) = (MathF.Tanh(left[i] / peak), MathF.Tanh(right[i] / peak));
        return this;
    }

    /// <summary>Lifts all that lies above 2 kHz.</summary>
    public Mix Shine(float gain)
    {
        Shine(left);
        Shine(right);
        return this;

        void Shine(float[] side)
        {
            float dull = Loops ? side[loop - 1] : 0;
            for (int i = 0; i < length; i++)
            {
                dull += (side[i] - dull) * .25f;
                side[i] += (side[i] - dull) * (gain - 1);
            }
        }
    }

    /// <summary>Puts the mix into a wooden room.</summary>
    public Mix Room(float wet = .12f, float seconds = .45f)
    {
        var room = new Room(seconds);
        int tail = (int)(seconds * Pcm.Rate);
        if (!Loops) Grow(length + tail);
        // A loop goes through the room once for its tail only, so that its first bar already hears its last.
        for (int i = Loops ? -Math.Min(tail, loop) : 0; i < length; i++)
        {
            int spot = i < 0 ? i + length : i;
            (float toLeft, float toRight) = room.Answer((left[spot] + right[spot]) * .5f);
            if (i < 0) continue;
            left[i] += wet * toLeft;
            right[i] += wet * toRight;
        }
        return this;
    }

    /// <summary>Brings the mix to its loudness in dB, rounds off what would pass the ceiling, and cuts the silence behind it.</summary>
    public Pcm Finish(float loudness)
    {
        RemoveRumble(left);
        RemoveRumble(right);
        float gain = MathF.Pow(10, (loudness - Loudness.Of(left, right, length, Loops ? length : Pcm.Rate / 8)) / 20);
        int end = length;
        while (!Loops && end > 1 && MathF.Max(MathF.Abs(left[end - 1]), MathF.Abs(right[end - 1])) * gain < .0003f) end--;
        var samples = new short[end * 2];
        for (int i = 0; i < end; i++)
        {
            float level = Loops ? gain : gain * MathF.Min(1, (end - 1 - i) / 500f);
            samples[2 * i] = Sample(left[i] * level);
            samples[2 * i + 1] = Sample(right[i] * level);
        }
        return new(samples);
    }

    private float Peak()
    {
        float peak = 1e-9f;
        for (int i = 0; i < length; i++) peak = MathF.Max(peak, MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i])));
        return peak;
    }

    private void RemoveRumble(float[] side)
    {
        float slow = 0;
        for (int i = Loops ? -Math.Min(loop, Pcm.Rate) : 0; i < length; i++)
        {
            float input = side[i < 0 ? i + length : i];
            slow += (input - slow) * .004f;
            if (i >= 0) side[i] = input - slow;
        }
    }

    private void Grow(int size)
    {
        length = Math.Max(length, size);
        if (length <= left.Length) return;
        Array.Resize(ref left, length * 3 / 2);
        Array.Resize(ref right, length * 3 / 2);
    }

    private static short Sample(float x)
    {
        const float knee = .6f, ceiling = .89f;
        float size = MathF.Abs(x);
        if (size > knee) size = knee + (ceiling - knee) * MathF.Tanh((size - knee) / (ceiling - knee));
        return (short)MathF.Round(MathF.CopySign(size, x) * short.MaxValue);
    }
}
