using System.IO.Compression;
using System.Numerics;

namespace Doravix.Engine;

/// <summary>Keeps rasterised pictures on disk between starts. Whatever goes wrong here only costs the time of drawing them again.</summary>
internal sealed class RasterCache(string folder)
{
    private const int Format = 0x44_56_50_31;
    private const long MostBytes = 200_000_000;
    private bool isTrimmed;

    public Raster? Read(string key)
    {
        string path = PathOf(key);
        try
        {
            if (!File.Exists(path)) return null;
            using var file = new BinaryReader(File.OpenRead(path));
            if (file.ReadInt32() != Format) return null;
            (int width, int height) = (file.ReadInt32(), file.ReadInt32());
            Bounds frame = new(new(file.ReadSingle(), file.ReadSingle()), new(file.ReadSingle(), file.ReadSingle()));
            if (width is <= 0 or > ushort.MaxValue || height is <= 0 or > ushort.MaxValue) return null;
            var raster = new Raster(new byte[(width + 2 * Raster.Rim) * (height + 2 * Raster.Rim) * 4], width, height, frame);
            using var pixels = new DeflateStream(file.BaseStream, CompressionMode.Decompress);
            pixels.ReadExactly(raster.Pixels);
            return raster;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException or OverflowException or OutOfMemoryException) { return null; }
    }

    public void Write(string key, Raster raster)
    {
        string path = PathOf(key), draft = $"{path}.{Environment.ProcessId}-{Environment.CurrentManagedThreadId}";
        try
        {
            Directory.CreateDirectory(folder);
            using (var file = new BinaryWriter(File.Create(draft)))
            {
                file.Write(Format);
                file.Write(raster.Width);
                file.Write(raster.Height);
                foreach (Vector2 corner in (ReadOnlySpan<Vector2>)[raster.Frame.Min, raster.Frame.Max])
                {
                    file.Write(corner.X);
                    file.Write(corner.Y);
                }
                using var pixels = new DeflateStream(file.BaseStream, CompressionLevel.Fastest);
                pixels.Write(raster.Pixels);
            }
            File.Move(draft, path, overwrite: true);
            // A start that finds all its pictures here need not look through the folder.
            if (!Interlocked.Exchange(ref isTrimmed, true)) CacheFolder.Trim(folder, MostBytes);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }

    private string PathOf(string key) => Path.Combine(folder, key);
}
