namespace Doravix.Engine;

internal static class DiskFault
{
    /// <summary>Whether the disk refused, in contrast to a mistake of ours.</summary>
    public static bool Is(Exception fault) => fault is IOException or UnauthorizedAccessException;
}
