namespace Doravix.Engine;

/// <summary>
/// A picture as pixels: premultiplied RGBA, rows from the top, with a rim of one pixel around that repeats the edge so that filtering finds
/// the right neighbours.
/// </summary>
/// <param name="Width">Pixels without the rim.</param>
/// <param name="Frame">What the pixels without the rim cover, in art units, y down.</param>
internal sealed record Raster(byte[] Pixels, int Width, int Height, Bounds Frame)
{
    public const int Rim = 1;
    public int FullWidth => Width + 2 * Rim;
    public int FullHeight => Height + 2 * Rim;
}
