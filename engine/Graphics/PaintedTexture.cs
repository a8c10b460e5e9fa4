using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>
/// Pixels that games paint and cut while playing: destructible ground, painted floors. They exist without a window too, so rules may read
/// them. The kit paints in pixels from the upper left.
/// </summary>
public sealed class PaintedTexture : Visual
{
    private const int PixelBytes = 4;
    private readonly SKBitmap pixels;
    private readonly SKCanvas canvas;
    private SKRectI unsent;
    private Texture2D? texture;
    private byte[] sending = [];

    public PaintedTexture(int width, int height)
    {
        (Width, Height) = (width, height);
        pixels = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        pixels.Erase(SKColors.Transparent);
        canvas = new(pixels);
        unsent = Whole;
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Width and height in units of the object's space; the object stands in the middle.</summary>
    public Vector2 Area { get; set; } = Vector2.One;

    public override Bounds Bounds => Bounds.Around(Vector2.Zero, Area).Under(Transform.Matrix);

    /// <summary>The pixels are out of the collector's sight: touching them after their end would end the program.</summary>
    private bool IsGone => pixels.Handle == 0;

    private SKRectI Whole => new(0, 0, Width, Height);

    /// <summary>Paints with the kit. Nothing outside the given part changes; null stands for the whole picture.</summary>
    public void Paint(Action<ArtKit> draw, SKRectI? part = null)
    {
        if (IsGone) return;
        SKRectI area = SKRectI.Intersect(part ?? Whole, Whole);
        canvas.Save();
        canvas.ClipRect(area);
        draw(new(canvas));
        canvas.Restore();
        Changed(area);
    }

    /// <summary>Cuts a hole, or a piece off.</summary>
    public void Cut(SKPath path)
    {
        if (IsGone) return;
        using var eraser = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        canvas.DrawPath(path, eraser);
        Changed(SKRectI.Intersect(SKRectI.Inflate(SKRectI.Ceiling(path.Bounds, true), 1, 1), Whole));
    }

    /// <summary>Alpha from 0 to 255; nothing outside.</summary>
    public byte AlphaAt(int x, int y) => !IsGone && (uint)x < Width && (uint)y < Height ? pixels.GetPixelSpan()[y * pixels.RowBytes + x * PixelBytes + 3] : (byte)0;

    /// <summary>The pixel at a place in the world.</summary>
    public (int X, int Y) ToPixel(Vector2 world)
    {
        Vector3 local = Transform.ToLocal(new(world, Transform.Position.Z));
        return ((int)MathF.Floor((local.X / Area.X + .5f) * Width), (int)MathF.Floor((.5f - local.Y / Area.Y) * Height));
    }

    protected internal override void Destroyed()
    {
        texture?.Dispose();
        canvas.Dispose();
        pixels.Dispose();
    }

    internal override void Draw(Painter painter)
    {
        texture ??= painter.NewTexture(Width, Height);
        if (!unsent.IsEmpty)
        {
            painter.Flush();
            Send(texture, unsent);
            unsent = default;
        }
        (Vector3 x, Vector3 y) = Transform.Units;
        var place = new ArtPlace(Transform.Position, x, -y, Area / 2, 0);
        SpriteShapes.Plate(painter.Quad(texture), place, Color.Pack(painter.Alpha), new(Vector2.Zero, Vector2.One));
    }

    private void Changed(SKRectI part)
    {
        if (!part.IsEmpty) unsent = unsent.IsEmpty ? part : SKRectI.Union(unsent, part);
    }

    private void Send(Texture2D to, SKRectI part)
    {
        int row = part.Width * PixelBytes, size = row * part.Height;
        if (sending.Length < size) sending = new byte[size];
        ReadOnlySpan<byte> from = pixels.GetPixelSpan();
        for (int y = 0; y < part.Height; y++) from.Slice((part.Top + y) * pixels.RowBytes + part.Left * PixelBytes, row).CopyTo(sending.AsSpan(y * row));
        to.SetData(0, new(part.Left, part.Top, part.Width, part.Height), sending, 0, size);
    }
}
