/*
 * Encodes raw pixels as PNG and writes them to a path, replacing a file that is there.
 */
using SkiaSharp;

namespace Doravix.Engine;

internal static class PngFile
{
    /// <summary>Writes rows of opaque RGBA pixels, top row first.</summary>
    public static void Write(string path, ReadOnlySpan<byte> pixels, int width, int height)
    {
        using SKData data = Encode(pixels, width, height);
        // A bare file name has an empty folder part, and there is nothing to create.
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        using FileStream file = File.Create(path);
        data.SaveTo(file);
    }

    private static unsafe SKData Encode(ReadOnlySpan<byte> pixels, int width, int height)
    {
        fixed (byte* first = pixels)
        {
            // The pixmap only points at the pixels, so encoding must end before they are unpinned.
            using var map = new SKPixmap(new(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)first);
            return map.Encode(SKEncodedImageFormat.Png, 100) ?? throw new IOException("The picture could not be encoded.");
        }
    }
}
