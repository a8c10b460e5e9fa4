namespace Harrowmint.Shared.Models;

/// <summary>How much memory the machine has left.</summary>
public static class MemoryInfo
{
    private const long Megabyte = 1 << 20;

    /// <summary>As of the last garbage collection; -1 before the first one.</summary>
    public static int freeMemoryMB
    {
        get
        {
            GCMemoryInfo memory = GC.GetGCMemoryInfo();
            return memory.Index == 0 ? -1 : (int)Math.Max(0, (memory.TotalAvailableMemoryBytes - memory.MemoryLoadBytes) / Megabyte);
        }
    }
}
