using System.Buffers.Binary;

namespace Doravix.Engine;

/// <summary>
/// Things that took long to make and can be made again, kept between starts. A cache never fails: what cannot be read, or was damaged, is
/// missing, and what cannot be written is made again next time. Safe to use from any thread.
/// </summary>
/// <param name="path">Null keeps nothing.</param>
/// <param name="mostBytes">What was written first goes first.</param>
public sealed class CacheFolder(string? path, long mostBytes)
{
    private const int SumLength = sizeof(ulong);

    /// <summary>The last bytes of a disk belong to what cannot be made again.</summary>
    private const long LeftToOthers = 1_000_000_000;

    // Looking through the folder takes time, so it may grow a little in between.
    private const int LooksPerFill = 10;
    private readonly Lock trimming = new();
    private long sinceLook = long.MaxValue / 2;

    /// <summary>The place that the system has for such things, which backups leave out and people may empty.</summary>
    public static CacheFolder ForUser(string kind, long mostBytes, string program = HostOptions.ProgramName) =>
        new(Home() is { Length: > 0 } home ? Path.Combine(home, program, kind) : null, mostBytes);

    /// <param name="key">Names all that the content depends on: the code that makes it, for instance.</param>
    public byte[]? Read(string key)
    {
        if (path is null) return null;
        try
        {
            string file = PathOf(key);
            if (!File.Exists(file)) return null;
            using FileStream stream = new(file, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, bufferSize: 0);
            Span<byte> sum = stackalloc byte[SumLength];
            stream.ReadExactly(sum);
            byte[] content = new byte[stream.Length - SumLength];
            stream.ReadExactly(content);
            return Fingerprint.SumOf(content) == BinaryPrimitives.ReadUInt64LittleEndian(sum) ? content : null;
        }
        catch (Exception fault) when (DiskFault.Is(fault)) { return null; }
    }

    public void Write(string key, ReadOnlySpan<byte> content)
    {
        if (path is null) return;
        string file = PathOf(key), draft = $"{file}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}";
        try
        {
            Directory.CreateDirectory(path);
            if (new DriveInfo(path).AvailableFreeSpace - content.Length < LeftToOthers) return;
            Span<byte> sum = stackalloc byte[SumLength];
            BinaryPrimitives.WriteUInt64LittleEndian(sum, Fingerprint.SumOf(content));
            try
            {
                using (FileStream stream = new(draft, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
                {
                    stream.Write(sum);
                    stream.Write(content);
                }
                File.Move(draft, file, overwrite: true);
            }
            catch
            {
                File.Delete(draft);
                throw;
            }
            if (Interlocked.Add(ref sinceLook, content.Length) > mostBytes / LooksPerFill) Trim();
        }
        // The system may not know the drive of a folder on a network.
        catch (Exception fault) when (DiskFault.Is(fault) || fault is ArgumentException) { }
    }

    /// <summary>Deletes the oldest files once there are too many: earlier builds leave theirs behind.</summary>
    private void Trim()
    {
        // One is enough, and whoever comes meanwhile has better things to do.
        if (!trimming.TryEnter()) return;
        try
        {
            Interlocked.Exchange(ref sinceLook, 0);
            long sum = 0;
            foreach (FileInfo file in new DirectoryInfo(path!).GetFiles().OrderByDescending(f => f.LastWriteTimeUtc))
                if ((sum += file.Length) > mostBytes) file.Delete();
        }
        finally { trimming.Exit(); }
    }

    private string PathOf(string key) => Path.Combine(path!, Fingerprint.NameOf(key));

    private static string Home()
    {
        string user = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);
        if (OperatingSystem.IsWindows()) return Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        if (user.Length > 0 && OperatingSystem.IsMacOS()) return Path.Combine(user, "Library", "Caches");
        if (Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { } chosen && Path.IsPathRooted(chosen)) return chosen;
        return user.Length > 0 ? Path.Combine(user, ".cache") : "";
    }
}
