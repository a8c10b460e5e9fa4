using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>A scene cut into tiles. It is drawn once, however many tiles want a piece of it.</summary>
internal sealed class SlicedImage(SlidingScene scene, float side, int size)
{
    private const float Corner = 15;
    private readonly Lock drawing = new();
    private SKImage? image;
    private float drawnScale;

    private float Pitch => side / size;

    /// <summary>Tiles count from the upper left, row by row.</summary>
    /// <param name="width">Of the tile; the joints take the rest.</param>
    public Picture Tile(int tile, float width) => new(FormattableString.Invariant($"slidingpuzzle/{scene.Name} {tile} of {size} {side}/{width}"), width, width, k =>
    {
        SKPath slab = Shape.Box(0, 0, width, width, Corner);
        k.Fill(Shape.Box(0, 5, width + 4, width + 4, Corner + 2), Palette.Ink);
        k.Inside(slab, () => Cut(k, tile));
        k.Inside(slab, () =>
        {
            k.Stroke(slab.Move(0, 3), Palette.White.Alpha(.5f), 6);
            k.Stroke(slab.Move(0, -4), Palette.Ink.Alpha(.3f), 9);
        });
    }, 10, scene.Draw);

    private void Cut(ArtKit k, int tile)
    {
        float scale = k.Canvas.TotalMatrix.ScaleX;
        SKRect place = SKRect.Create((tile % size - size / 2f) * Pitch, (tile / size - size / 2f) * Pitch, Pitch, Pitch);
        SKImage whole = Draw(scale);
        float pixels = whole.Width / side;
        SKRect part = SKRect.Create((place.Left + side / 2) * pixels, (place.Top + side / 2) * pixels, Pitch * pixels, Pitch * pixels);
        k.Canvas.DrawImage(whole, part, SKRect.Create(-Pitch / 2, -Pitch / 2, Pitch, Pitch), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>All tiles are shown at one scale, so that the first one draws for the others.</summary>
    private SKImage Draw(float scale)
    {
        lock (drawing)
        {
            if (image is not null && drawnScale == scale) return image;
            int pixels = (int)MathF.Ceiling(side * scale);
            using var bitmap = new SKBitmap(pixels, pixels);
            using (var canvas = new SKCanvas(bitmap))
            {
                canvas.Translate(pixels / 2f, pixels / 2f);
                canvas.Scale(pixels / side);
                scene.DrawIn(new ArtKit(canvas), side);
            }
            drawnScale = scale;
            return image = SKImage.FromBitmap(bitmap);
        }
    }
}
