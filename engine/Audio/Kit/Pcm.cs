using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>A finished sound: interleaved stereo, 16 bit, 44.1 kHz.</summary>
public sealed record Pcm(short[] Samples)
{
    public const int Rate = 44100;

    public float Seconds => Samples.Length / 2f / Rate;
    public ReadOnlySpan<byte> Bytes => MemoryMarshal.AsBytes(Samples.AsSpan());

    /// <summary>In dB as the ear weighs it: of the loudest moment, or of all for what goes on and on.</summary>
    public float Loudness(bool asWhole = false)
    {
        int length = Samples.Length / 2;
        var sides = new float[2][];
        for (int side = 0; side < 2; side++)
        {
            sides[side] = new float[length];
            for (int i = 0; i < length; i++) sides[side][i] = Samples[2 * i + side] / 32768f;
        }
        return Engine.Loudness.Of(sides[0], sides[1], length, asWhole ? length : Rate / 8);
    }

    /// <summary>The highest sample, from 0 to 1, of each row of so many.</summary>
    public float[] Peaks(int length)
    {
        var peaks = new float[(Samples.Length / 2 + length - 1) / length];
        for (int i = 0; i < Samples.Length; i++) peaks[i / 2 / length] = MathF.Max(peaks[i / 2 / length], MathF.Abs(Samples[i] / 32768f));
        return peaks;
    }

    /// <summary>A loop that begins at another of its seconds.</summary>
    public Pcm From(float seconds)
    {
        int start = (int)MathF.Round(seconds * Rate) * 2;
        return start == 0 ? this : new([.. Samples[start..], .. Samples[..start]]);
    }

    /// <summary>Null if the bytes cannot be a sound.</summary>
    public static Pcm? From(ReadOnlySpan<byte> bytes) => bytes.IsEmpty || bytes.Length % 4 != 0 ? null : new(MemoryMarshal.Cast<byte, short>(bytes).ToArray());
}
