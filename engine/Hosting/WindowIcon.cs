using SkiaSharp;

namespace Doravix.Engine;

/// <summary>The sign by which the desktop shows the program in its task bar.</summary>
internal static class WindowIcon
{
    public const int Side = 128;

    /// <summary>Rows of RGBA pixels, of a drawing in a box of 100 units.</summary>
    public static byte[] Draw(Action<ArtKit> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Translate(Side / 2f, Side / 2f);
            canvas.Scale(Side / 100f);
            draw(new ArtKit(canvas, Side / 100f));
        }
        // Desktops expect colours that are not yet multiplied by their alpha.
        var pixels = new byte[Side * Side * 4];
        unsafe
        {
            fixed (byte* first = pixels) bitmap.PeekPixels().ReadPixels(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)first, Side * 4);
        }
        return pixels;
    }
}
