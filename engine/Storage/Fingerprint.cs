using System.Globalization;
using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>Tells texts and files apart. Hashes that withstand forgers need a library that takes longer to load than a picture.</summary>
internal static class Fingerprint
{
    // Of the hashes by Fowler, Noll and Vo.
    private static readonly UInt128 basis = new(0x6c62272e07bb0142, 0x62b821756295c58d), prime = new(0x0000000001000000, 0x000000000000013b);
    private const ulong ShortBasis = 0xcbf29ce484222325, ShortPrime = 0x100000001b3;

    /// <summary>A name for a file that belongs to this text and to no other.</summary>
    public static string NameOf(string text)
    {
        UInt128 hash = basis;
        foreach (char letter in text) hash = (hash ^ letter) * prime;
        return hash.ToString("x32", CultureInfo.InvariantCulture);
    }

    /// <summary>Changes when any byte does.</summary>
    public static ulong SumOf(ReadOnlySpan<byte> content)
    {
        ulong hash = ShortBasis ^ (ulong)content.Length;
        ReadOnlySpan<ulong> words = MemoryMarshal.Cast<byte, ulong>(content);
        foreach (ulong word in words) hash = ulong.RotateLeft((hash ^ word) * ShortPrime, 29);
        foreach (byte rest in content[(words.Length * sizeof(ulong))..]) hash = (hash ^ rest) * ShortPrime;
        return hash;
    }
}
