namespace Doravix.Engine;

/// <summary>Everything that can sound once. Each voice is mono with its peak at 1; a <see cref="Mix"/> sets level, time and place.</summary>
public static class Voice
{
    private const float HighestMode = 17000;

    /// <summary>A random number for the voice at hand, the same in every run.</summary>
    public static float Chance(float low, float high) => Luck.Between(low, high);

    /// <summary>A hard thing hits a body. Hardness 0 is felt, 0.5 a finger nail, 1 steel.</summary>
    public static float[] Strike(SoundMaterial body, float hz, float hardness = .5f, float ring = 1)
    {
        float Fade(float f) => body.Ring * ring * MathF.Pow(440 / f, body.Loss);
        float contact = 600 * MathF.Pow(2, hardness * 5);
        var x = new float[(int)(Math.Clamp(Fade(hz), .02f, 6) * Pcm.Rate)];
        for (int mode = 0; mode < body.Ratios.Length; mode++)
        {
            float f = hz * body.Ratios[mode];
            if (f <= HighestMode) AddMode(x, f, Fade(f), body.Levels[mode] * MathF.Exp(-f / contact) * Chance(.88f, 1.12f));
        }
        Unit(x);

        float[] knock = Noise(Envelope.Hit(.006f + 8 / contact, .0002f), MathF.Min(contact * 3, 14000), contact, .6f, Band.Low);
        for (int i = 0; i < knock.Length && i < x.Length; i++) x[i] += knock[i] * body.Knock;
        int soft = Math.Min(x.Length, 2 + (int)(Pcm.Rate * .35f / contact));
        for (int i = 0; i < soft; i++) x[i] *= (float)i / soft;
        return Unit(FadeOut(x));
    }

    /// <summary>A plucked string. Brightness 0 is a thumb on nylon, 1 a pick on steel.</summary>
    public static float[] Pluck(float hz, float ring = 1, float brightness = .4f)
    {
        float period = Pcm.Rate / hz, damping = .5f - .42f * brightness, loss = MathF.Pow(.001f, 1 / (hz * ring * MathF.Pow(220 / hz, .4f)));
        int delay = (int)(period - damping - .1f);
        float rest = period - damping - delay, tune = (1 - rest) / (1 + rest), sharpness = .08f + .6f * brightness;

        // The finger leaves a step in the string at a fifth of its length; going round thrice melts its edges.
        float soft = 0, melted = 0;
        var line = new float[delay];
        for (int i = 0; i < delay * 3; i++)
        {
            soft += ((i % delay < delay / 5 ? 4 : -1) - soft) * sharpness;
            line[i % delay] = melted += (soft - melted) * sharpness;
        }

        float last = 0, input = 0, output = 0;
        var x = new float[(int)(ring * 1.1f * Pcm.Rate)];
        for (int i = 0, at = 0; i < x.Length; i++, at = at + 1 == delay ? 0 : at + 1)
        {
            float now = line[at], mixed = loss * ((1 - damping) * now + damping * last);
            output = tune * mixed + input - tune * output;
            (last, input, line[at], x[i]) = (now, mixed, output, now);
        }
        return Unit(FadeOut(x));
    }

    /// <summary>One sine bends another: electric piano at ratio 1, bells at odd ratios. The bend fades faster than the sound.</summary>
    public static float[] Bend(float hz, Envelope envelope, float ratio = 1, float depth = 1, float fade = .3f)
    {
        var x = new float[envelope.Length];
        float step = hz / Pcm.Rate, carrier = 0, bender = 0, bend = depth / MathF.Tau, factor = MathF.Exp(-6.9f / (fade * Pcm.Rate));
        for (int i = 0; i < x.Length; i++)
        {
            x[i] = Sine(carrier + bend * Sine(bender));
            carrier += step;
            bender += step * ratio;
            bend *= factor;
            if (carrier > 1) carrier--;
            if (bender > 1) bender -= (int)bender;
        }
        return Unit(envelope.Shape(x));
    }

    /// <summary>
    /// A tone gliding from one pitch to another. Richness 0 is a flute, 0.5 a horn, 1 a bowed string; as with all of these, louder is
    /// brighter. Wobble is vibrato, as a share of the pitch.
    /// </summary>
    public static float[] Tone(float from, float to, float glide, Envelope envelope, float richness = 0, float wobble = 0, float wobbleHz = 5.5f)
    {
        var x = new float[envelope.Length];
        Array.Fill(x, 1);
        envelope.Shape(x);
        float phase = 0, sway = 0, y = 0, older = 0, back = richness * .11f, left = MathF.Log(from / to), factor = MathF.Exp(-4 / (glide * Pcm.Rate)), step = 0;
        for (int i = 0; i < x.Length; i++)
        {
            if ((i & 15) == 0)
            {
                step = to * MathF.Exp(left) / Pcm.Rate * (1 + wobble * Sine(sway) * MathF.Min(1, i / (.25f * Pcm.Rate)));
                sway += 16 * wobbleHz / Pcm.Rate;
                sway -= (int)sway;
            }
            left *= factor;
            phase += step;
            if (phase > 1) phase--;
            float now = Sine(phase + back * x[i] * (y + older));
            (older, y) = (y, now);
            x[i] *= now;
        }
        return Unit(x);
    }

    /// <summary>Air, water, sand, crowds: noise through a filter that moves from one frequency to another. A higher focus is closer to a pitch.</summary>
    public static float[] Noise(Envelope envelope, float from, float to, float focus = .7f, Band band = Band.Middle)
    {
        var x = new float[envelope.Length];
        uint seed = Luck.Next((uint)Chance(1, 1 << 24));
        for (int i = 0; i < x.Length; i++)
        {
            seed = Luck.Next(seed);
            x[i] = (int)seed * (1f / int.MaxValue);
        }
        return Unit(envelope.Shape(Filter(x, from, to, focus, band)));
    }

    /// <summary>Filters in place, along a line from one frequency to another.</summary>
    public static float[] Filter(float[] x, float from, float to, float focus = .7f, Band band = Band.Middle)
    {
        float damping = 1 / focus, first = 0, second = 0, g = 0, scale = 0, rise = MathF.Log(to / from) / x.Length;
        for (int i = 0; i < x.Length; i++)
        {
            if ((i & 31) == 0)
            {
                g = MathF.Tan(MathF.PI * MathF.Min(from * MathF.Exp(rise * i), 19000) / Pcm.Rate);
                scale = 1 / (1 + g * (g + damping));
            }
            float high = (x[i] - (g + damping) * first - second) * scale, middle = g * high + first, low = g * middle + second;
            first = g * high + middle;
            second = g * middle + low;
            x[i] = band == Band.Low ? low : band == Band.High ? high : middle * damping;
        }
        return x;
    }

    /// <summary>Several voices as one, each starting at its own second.</summary>
    public static float[] Together(params ReadOnlySpan<(float[] Voice, float Level, float At)> parts)
    {
        int length = 0;
        foreach ((float[] voice, _, float at) in parts) length = Math.Max(length, voice.Length + (int)(at * Pcm.Rate));
        var x = new float[length];
        foreach ((float[] voice, float level, float at) in parts)
            for (int i = 0, start = (int)(at * Pcm.Rate); i < voice.Length; i++)
                x[start + i] += voice[i] * level;
        return Unit(x);
    }

    /// <summary>One of the pitches in which a struck body rings, fading by 60 dB in the given seconds.</summary>
    private static void AddMode(float[] x, float hz, float fade, float level)
    {
        int length = Math.Min(x.Length, (int)(fade * Pcm.Rate));
        float radius = MathF.Exp(-6.9f / (fade * Pcm.Rate)), turn = MathF.Tau * hz / Pcm.Rate;
        float a = 2 * radius * MathF.Cos(turn), b = radius * radius, before = 0, now = level * MathF.Sin(turn);
        for (int i = 1; i < length; i++)
        {
            x[i] += now;
            (before, now) = (now, a * now - b * before);
        }
    }

    private static float[] Unit(float[] x)
    {
        float peak = 1e-9f;
        foreach (float v in x) peak = MathF.Max(peak, MathF.Abs(v));
        for (int i = 0; i < x.Length; i++) x[i] /= peak;
        return x;
    }

    private static float[] FadeOut(float[] x)
    {
        int fade = x.Length / 8;
        for (int i = 1; i <= fade; i++) x[^i] *= (i - 1f) / fade;
        return x;
    }

    /// <summary>A sine over turns instead of radians, exact to 95 dB and several times faster than the library's.</summary>
    private static float Sine(float turns)
    {
        float x = turns - MathF.Round(turns), s = x * x;
        return x * (.25f - s) * (25.13256f + s * (-64.79555f + s * (66.16722f - 32.20316f * s)));
    }
}
