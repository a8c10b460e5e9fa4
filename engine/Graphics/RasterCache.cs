/*
 * Stores each raster as one block of bytes under its key: width, height and the two corners of the
 * frame as plain numbers, then the pixels deflated. Read must take the values in the order in
 * which Write puts them down, since nothing in the block describes its layout. CacheFolder keeps
 * the bytes.
 */
using System.IO.Compression;
using System.Numerics;

namespace Doravix.Engine;

/// <summary>Keeps rasterised pictures on disk between starts. Whatever goes wrong here only costs the time of drawing them again.</summary>
internal sealed class RasterCache
{
    private const long MostBytes = 200_000_000;
    private readonly CacheFolder folder = CacheFolder.ForUser("pictures", MostBytes);

    public Raster? Read(string key)
    {
        if (folder.Read(key) is not { } content) return null;
        using var file = new BinaryReader(new MemoryStream(content));
        (int width, int height) = (file.ReadInt32(), file.ReadInt32());
        Bounds frame = new(new(file.ReadSingle(), file.ReadSingle()), new(file.ReadSingle(), file.ReadSingle()));
        // The length of the pixels is not stored but follows from the size: 10 by 6 with its rim
        // needs 12 * 8 * 4 = 384 bytes.
        var raster = new Raster(new byte[(width + 2 * Raster.Rim) * (height + 2 * Raster.Rim) * 4], width, height, frame);
        using var pixels = new DeflateStream(file.BaseStream, CompressionMode.Decompress);
        pixels.ReadExactly(raster.Pixels);
        return raster;
    }

    public void Write(string key, Raster raster)
    {
        using var content = new MemoryStream();
        using (var file = new BinaryWriter(content, System.Text.Encoding.UTF8, leaveOpen: true))
        {
            file.Write(raster.Width);
            file.Write(raster.Height);
            foreach (Vector2 corner in (ReadOnlySpan<Vector2>)[raster.Frame.Min, raster.Frame.Max])
            {
                file.Write(corner.X);
                file.Write(corner.Y);
            }
        }
        // Disposing the deflater writes its last bytes, so that has to happen before the length is
        // taken.
        using (var pixels = new DeflateStream(content, CompressionLevel.Fastest, leaveOpen: true)) pixels.Write(raster.Pixels);
        folder.Write(key, content.GetBuffer().AsSpan(0, (int)content.Length));
    }
}
