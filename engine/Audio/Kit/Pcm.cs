using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>A finished sound: interleaved stereo, 16 bit, 44.1 kHz.</summary>
public sealed record Pcm(short[] Samples)
{
    public const int Rate = 44100;

    public float Seconds => Samples.Length / 2f / Rate;
    public ReadOnlySpan<byte> Bytes => MemoryMarshal.AsBytes(Samples.AsSpan());

    /// <summary>Null if the bytes cannot be a sound.</summary>
    public static Pcm? From(ReadOnlySpan<byte> bytes) => bytes.IsEmpty || bytes.Length % 4 != 0 ? null : new(MemoryMarshal.Cast<byte, short>(bytes).ToArray());
}
