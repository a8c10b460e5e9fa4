/*
 * Gathers captioned pictures in memory and draws them only on saving, row by row into a grid that
 * is written as a PNG. Each picture must have the width and height given to the sheet, as four
 * RGBA bytes a pixel. Saving needs at least one, since Math.Clamp throws when its upper bound, the
 * count, is below 1.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Lab.Pictures;

/// <summary>Pictures of one size side by side in one file, each under its caption. A single one stays bare.</summary>
internal sealed class Sheet(int width, int height)
{
    private const int Widest = 1620, Gap = 6, CaptionHeight = 20;
    private readonly List<(string Caption, byte[] Pixels)> pictures = [];

    public void Add(string caption, ReadOnlySpan<byte> pixels) => pictures.Add((caption, pixels.ToArray()));

    public void Save(string path)
    {
        bool isBare = pictures.Count == 1;
        // Width 300 gives 1620 / 306 = 5 columns, and 7 pictures then need (7 + 4) / 5 = 2 rows.
        int columns = Math.Clamp(Widest / (width + Gap), 1, pictures.Count), rows = (pictures.Count + columns - 1) / columns;
        int stepX = width + Gap, stepY = height + Gap + CaptionHeight;
        // The last column and row have no gap behind them, hence the Gap taken off.
        using var surface = SKSurface.Create(isBare ? new SKImageInfo(width, height) : new SKImageInfo(columns * stepX - Gap, rows * stepY - Gap));
        surface.Canvas.Clear(Palette.Ink);
        var kit = new ArtKit(surface.Canvas);
        for (int i = 0; i < pictures.Count; i++)
        {
            (string caption, byte[] pixels) = pictures[i];
            float x = i % columns * stepX, y = i / columns * stepY;
            if (!isBare) kit.Text(caption, x + width / 2f, y + CaptionHeight / 2f, CaptionHeight * .7f, Palette.White, maxWidth: width);
            using SKImage image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
            surface.Canvas.DrawImage(image, x, isBare ? 0 : y + CaptionHeight, SKSamplingOptions.Default);
        }
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        using SKImage all = surface.Snapshot();
        using SKData data = all.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream file = File.Create(path);
        data.SaveTo(file);
        Console.WriteLine(path);
    }
}
