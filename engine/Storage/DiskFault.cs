namespace Doravix.Engine;

/// <summary>Tells whose fault it was that something could not be read or written.</summary>
public static class DiskFault
{
    /// <summary>Whether the disk refused, in contrast to a mistake of ours.</summary>
    public static bool Is(Exception fault) => fault is IOException or UnauthorizedAccessException;
}
