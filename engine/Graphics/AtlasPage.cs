using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>One texture that many pictures share, so that they can be drawn together.</summary>
internal sealed class AtlasPage : IDisposable
{
    public const int Side = 2048;

    /// <summary>Enough for what a program shows first, and ready sooner.</summary>
    public const int FirstSide = 1024;
    private const int WhiteSide = 4;
    private readonly ShelfPacker packer;

    /// <summary>A page for many.</summary>
    public AtlasPage(GraphicsDevice device, int side = Side) : this(device, side, side)
    {
        (int x, int y) = packer.Place(WhiteSide, WhiteSide)!.Value;
        byte[] white = new byte[WhiteSide * WhiteSide * 4];
        Array.Fill(white, byte.MaxValue);
        Texture.SetData(0, new(x, y, WhiteSide, WhiteSide), white, 0, white.Length);
        White = new Vector2(x + WhiteSide / 2f, y + WhiteSide / 2f) / side;
    }

    /// <summary>A page for one large picture.</summary>
    public AtlasPage(GraphicsDevice device, int width, int height)
    {
        Texture = new(device, width, height, false, SurfaceFormat.Color);
        // A new texture is bound behind the device's back, which would then draw the next thing with it.
        device.Textures[0] = null;
        packer = new(width, height);
    }

    public Texture2D Texture { get; }

    /// <summary>Texture coordinates of a white spot: plain shapes need not leave the page.</summary>
    public Vector2 White { get; }
    public bool HasWhite => White != Vector2.Zero;
    public long Bytes => Texture.Width * Texture.Height * 4L;
    public bool IsEmpty => packer.Used == (HasWhite ? 1 : 0);

    /// <summary>Returns where the pixels lie without their rim, or null if there is no room.</summary>
    public (int X, int Y)? Add(Raster raster)
    {
        if (packer.Place(raster.FullWidth, raster.FullHeight) is not (int x, int y)) return null;
        Texture.SetData(0, new(x, y, raster.FullWidth, raster.FullHeight), raster.Pixels, 0, raster.Pixels.Length);
        return (x + Raster.Rim, y + Raster.Rim);
    }

    public void Remove(int x, int y) => packer.Free(x - Raster.Rim, y - Raster.Rim);
    public void Dispose() => Texture.Dispose();
}
