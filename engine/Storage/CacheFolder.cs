using System.Security.Cryptography;
using System.Text;

namespace Doravix.Engine;

/// <summary>
/// Things that took long to make and can be made again, kept between starts: drawn pictures, rendered sounds. A cache never fails: what
/// cannot be read is missing, what cannot be written is made again next time. Safe to use from any thread.
/// </summary>
public sealed class CacheFolder
{
    // Old versions go, but two programs of different age on one machine should not take each other's away.
    private const int VersionsKept = 3;
    private readonly AppFolder? folder;

    /// <summary>The version names whatever the content depends on besides its key: the code that makes it, for instance.</summary>
    public CacheFolder(string kind, string version, string program = "Doravix")
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        if (home.Length == 0) return;
        string all = Path.Combine(home, program, "cache", kind), own = Path.Combine(all, FileNameOf(version));
        try
        {
            Directory.CreateDirectory(own);
            Directory.SetLastWriteTimeUtc(own, DateTime.UtcNow);
            folder = new(own);
            foreach (DirectoryInfo old in new DirectoryInfo(all).GetDirectories().OrderByDescending(d => d.LastWriteTimeUtc).Skip(VersionsKept)) old.Delete(recursive: true);
        }
        catch (Exception fault) when (DiskFault.Is(fault)) { }
    }

    public byte[]? Read(string key)
    {
        try { return folder?.Read(FileNameOf(key)); }
        catch (Exception fault) when (DiskFault.Is(fault)) { return null; }
    }

    public void Write(string key, ReadOnlySpan<byte> content)
    {
        try { folder?.Write(FileNameOf(key), content); }
        catch (Exception fault) when (DiskFault.Is(fault)) { }
    }

    private static string FileNameOf(string key) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key)).AsSpan(0, 16));
}
