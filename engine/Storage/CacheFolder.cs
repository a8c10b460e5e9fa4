using System.Security.Cryptography;
using System.Text;

namespace Doravix.Engine;

/// <summary>
/// Things that took long to make and can be made again, kept between starts. A cache never fails: what cannot be read is missing, what
/// cannot be written is made again next time. Safe to use from any thread.
/// </summary>
internal sealed class CacheFolder
{
    private const long MostBytes = 300_000_000;
    private readonly AppFolder? folder;
    private bool isTrimmed;

    public CacheFolder(string kind, string program = "Doravix")
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        if (home.Length > 0) folder = new(Path.Combine(home, program, "cache", kind));
    }

    /// <param name="key">Names all that the content depends on: the code that makes it, for instance.</param>
    public byte[]? Read(string key)
    {
        try { return folder?.Read(FileNameOf(key)); }
        catch (Exception fault) when (DiskFault.Is(fault)) { return null; }
    }

    public void Write(string key, ReadOnlySpan<byte> content)
    {
        try
        {
            folder?.Write(FileNameOf(key), content);
            // A start that finds everything here need not look through the folder.
            if (folder is not null && !Interlocked.Exchange(ref isTrimmed, true)) Trim(folder.Location!, MostBytes);
        }
        catch (Exception fault) when (DiskFault.Is(fault)) { }
    }

    /// <summary>Deletes the oldest files once there are too many: earlier builds leave theirs behind.</summary>
    public static void Trim(string path, long mostBytes)
    {
        long sum = 0;
        foreach (FileInfo file in new DirectoryInfo(path).GetFiles().OrderByDescending(f => f.LastWriteTimeUtc))
            if ((sum += file.Length) > mostBytes) file.Delete();
    }

    private static string FileNameOf(string key) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key)).AsSpan(0, 16));
}
