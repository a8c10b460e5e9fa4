namespace Doravix.Engine;

/// <summary>Relative names such as "saveData/Options.dat": the same on every system, and never a way out of their folder.</summary>
internal static class FileName
{
    private static readonly System.Buffers.SearchValues<char> forbidden = System.Buffers.SearchValues.Create("\\:*?\"<>|");

    public static bool IsSafe(string name)
    {
        foreach (Range range in name.AsSpan().Split('/'))
        {
            ReadOnlySpan<char> part = name.AsSpan(range);
            // This covers "." and ".." as well: a trailing dot or space is dropped by some systems.
            if (part.IsEmpty || part[^1] is '.' or ' ' || part.ContainsAny(forbidden) || part.ContainsAnyInRange('\0', '\x1f')) return false;
        }
        return true;
    }

    public static string Checked(string name) => IsSafe(name) ? name : throw new ArgumentException($"'{name}' is not a relative file name.", nameof(name));
}
