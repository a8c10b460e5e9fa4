/*
 * Draws a picture with Skia onto a transparent bitmap whose origin lies at the picture's middle,
 * then picks the part to keep and copies it out with a rim. A picture without overhang keeps its
 * whole bitmap; another gets a margin first and is then trimmed to what was really drawn. The
 * bitmap and canvas belong to one call, and the methods here share no state.
 */
using System.Numerics;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>Draws pictures into pixels. Any thread may do it.</summary>
internal static class Rasterizer
{
    /// <param name="scale">Pixels in one art unit.</param>
    /// <param name="pixelScale">Pixels in one unit of the logical screen.</param>
    public static Raster Draw(Picture picture, float scale, float pixelScale)
    {
        // A picture without overhang fills its pixels exactly, so that tiles meet; the others keep their shape.
        int width = Math.Max(1, (int)MathF.Round(picture.Width * scale)), height = Math.Max(1, (int)MathF.Round(picture.Height * scale));
        bool fills = picture.Overhang <= 0;
        // An overhang of 3 at scale 2 gives 6 + 2 = 8 pixels on each side.
        int margin = fills ? 0 : (int)MathF.Ceiling(picture.Overhang * scale) + 2;
        Vector2 pixelsPerUnit = fills ? new(width / picture.Width, height / picture.Height) : new(scale);
        Vector2 middle = new(margin + width / 2f, margin + height / 2f);
        // Shifts the picture by at most half a pixel so that the line falls on a pixel edge: 12.6
        // becomes 13, a shift of .4. The frame below is measured from the shifted middle and so
        // accounts for it.
        if (picture.CrispLine is { } line) middle.Y += MathF.Round(middle.Y + line * scale) - (middle.Y + line * scale);

        using var bitmap = new SKBitmap(new SKImageInfo(width + 2 * margin, height + 2 * margin, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Translate(middle.X, middle.Y);
            canvas.Scale(pixelsPerUnit.X, pixelsPerUnit.Y);
            picture.Draw(new ArtKit(canvas, scale / pixelScale));
        }
        SKRectI part = fills ? new(0, 0, width, height) : Used(bitmap);
        Bounds frame = new((new Vector2(part.Left, part.Top) - middle) / pixelsPerUnit, (new Vector2(part.Right, part.Bottom) - middle) / pixelsPerUnit);
        return new(CopyWithRim(bitmap, part), part.Width, part.Height, frame);
    }

    /// <summary>
    /// The pixels that are not empty, and one empty pixel around them: it keeps the edges of turned sprites smooth.
    /// </summary>
    private static SKRectI Used(SKBitmap bitmap)
    {
        ReadOnlySpan<uint> pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        (int width, int height) = (bitmap.Width, bitmap.Height);
        int top = pixels.IndexOfAnyExcept(0u) / width, bottom = pixels.LastIndexOfAnyExcept(0u) / width, left = width, right = 0;
        // Nothing drawn still gives one transparent pixel, because CopyWithRim needs at least one
        // row and column to repeat.
        if (pixels.IndexOfAnyExcept(0u) < 0) return new(0, 0, 1, 1);
        for (int y = top; y <= bottom; y++)
        {
            ReadOnlySpan<uint> row = pixels.Slice(y * width, width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
        }
        // Right and bottom are exclusive, hence + 2: used columns 5 to 9 give 4 to 11, unless the
        // bitmap ends sooner.
        return new(Math.Max(left - 1, 0), Math.Max(top - 1, 0), Math.Min(right + 2, width), Math.Min(bottom + 2, height));
    }

    private static byte[] CopyWithRim(SKBitmap bitmap, SKRectI part)
    {
        const int Rim = Raster.Rim, Pixel = 4;
        int width = part.Width + 2 * Rim, height = part.Height + 2 * Rim;
        ReadOnlySpan<byte> from = bitmap.GetPixelSpan();
        var to = new byte[width * height * Pixel];
        for (int y = 0; y < height; y++)
        {
            // The first and last rows of the target fall outside the part and are clamped to its
            // nearest row. As the side pixels are repeated in those rows too, the corners get
            // filled.
            int row = Math.Clamp(part.Top + y - Rim, part.Top, part.Bottom - 1);
            ReadOnlySpan<byte> source = from.Slice(row * bitmap.RowBytes + part.Left * Pixel, part.Width * Pixel);
            Span<byte> target = to.AsSpan(y * width * Pixel, width * Pixel);
            source.CopyTo(target[(Rim * Pixel)..]);
            source[..Pixel].CopyTo(target);
            source[^Pixel..].CopyTo(target[^Pixel..]);
        }
        return to;
    }
}
