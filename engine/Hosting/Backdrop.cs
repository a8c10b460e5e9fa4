/*
 * Fills the strips of a window that the logical screen leaves free, with a pattern or, until that
 * is ready, with its ground colour. The first Draw that finds a free strip starts Paint on a pool
 * thread, which touches only memory. A later Draw, once the bytes are there, turns them into a
 * texture on its own thread, so no frame waits for the painting.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using XnaColor = Microsoft.Xna.Framework.Color;

namespace Doravix.Engine;

/// <summary>The quiet pattern beside the upright screen in a wide window. Drawn once in the background, plain until then.</summary>
internal sealed class Backdrop(GraphicsDevice device) : IDisposable
{
    private const int Side = 1600;
    private static readonly SKColor ground = Palette.Night.Shade(.25f);
    private readonly Texture2D plain = new(device, 1, 1);
    private Task<byte[]>? drawing;
    private Texture2D? texture;
    private SpriteBatch? batch;

    /// <summary>Covers all of the window but the screen.</summary>
    public void Draw(int width, int height, ScreenArea screen)
    {
        if (screen.Width >= width && screen.Height >= height) return;
        if (batch is null)
        {
            batch = new(device);
            plain.SetData([XnaColor.White]);
        }
        // The task is kept while it runs, so that later frames do not start a second one. If it
        // fails, the plain colour stays.
        if (texture is null && (drawing ??= Task.Run(Paint)).IsCompletedSuccessfully)
        {
            texture = new(device, Side, Side);
            texture.SetData(drawing.Result);
            drawing = null;
        }
        // The batch places its strips relative to the viewport, which may still be that of the
        // screen alone.
        device.Viewport = new(0, 0, width, height);
        batch.Begin(blendState: BlendState.Opaque);
        Cover(new(0, 0, screen.X, height));
        // Reaches past the right edge; Cover cuts it to the window. Strips may overlap in the
        // corners, where both show the same part of the pattern.
        Cover(new(screen.X + screen.Width, 0, width, height));
        Cover(new(0, 0, width, screen.Y));
        Cover(new(0, screen.Y + screen.Height, width, height));
        batch.End();

        void Cover(Rectangle strip)
        {
            strip = Rectangle.Intersect(strip, new(0, 0, width, height));
            if (strip.IsEmpty) return;
            // The pattern lies behind the whole window and is as large as its longer side.
            float scale = (float)Side / Math.Max(width, height);
            // In a window of 3200 by 1800 the scale is 0.5, so a strip 1000 pixels wide shows 500
            // of the texture's 1600.
            var part = new Rectangle((int)(strip.X * scale), (int)(strip.Y * scale), (int)(strip.Width * scale), (int)(strip.Height * scale));
            if (texture is null) batch.Draw(plain, strip, new XnaColor(ground.Red, ground.Green, ground.Blue));
            else batch.Draw(texture, strip, part, XnaColor.White);
        }
    }

    public void Dispose()
    {
        plain.Dispose();
        texture?.Dispose();
        batch?.Dispose();
    }

    private static byte[] Paint()
    {
        using var bitmap = new SKBitmap(new(Side, Side, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(bitmap);
        new ArtKit(canvas).Ground(new(0, 0, Side, Side), ground, Pattern.Shapes, 150, .07f);
        canvas.Flush();
        return bitmap.Bytes;
    }
}
