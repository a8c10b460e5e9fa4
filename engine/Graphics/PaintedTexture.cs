using System.Numerics;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>
/// Pixels that games paint and cut while playing: destructible ground, painted floors. They exist without a window too, so rules may read
/// them. Art coordinates are pixels from the upper left.
/// </summary>
public sealed class PaintedTexture : Visual
{
    private readonly SKBitmap pixels;

    public PaintedTexture(int width, int height)
    {
        pixels = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        pixels.Erase(SKColors.Transparent);
    }

    public int Width => pixels.Width;
    public int Height => pixels.Height;

    /// <summary>Width and height in units of the object's space; the object stands in the middle.</summary>
    public Vector2 Area { get; set; } = Vector2.One;

    public override Bounds Bounds => Bounds.Around(Transform.Position2, Area * new Vector2(Transform.WorldScale.X, Transform.WorldScale.Y));

    /// <summary>Paints with the kit. Only the given part of the picture is uploaded anew; null stands for all of it.</summary>
    public void Paint(Action<ArtKit> draw, SKRectI? part = null) => throw new NotImplementedException();

    /// <summary>Cuts a hole, or a piece off.</summary>
    public void Cut(SKPath path) => throw new NotImplementedException();

    /// <summary>Alpha from 0 to 255; nothing outside.</summary>
    public byte AlphaAt(int x, int y) => (uint)x < Width && (uint)y < Height ? pixels.GetPixelSpan()[(y * Width + x) * 4 + 3] : (byte)0;

    /// <summary>The pixel at a place in the world.</summary>
    public (int X, int Y) ToPixel(Vector2 world)
    {
        Vector3 local = Transform.ToLocal(new(world, Transform.Position.Z));
        return ((int)MathF.Floor((local.X / Area.X + .5f) * Width), (int)MathF.Floor((.5f - local.Y / Area.Y) * Height));
    }

    internal override void Draw(Painter painter) { }
}
