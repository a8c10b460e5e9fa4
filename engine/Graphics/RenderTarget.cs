using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>A picture that a camera draws into instead of the screen. Size in real pixels.</summary>
public sealed class RenderTarget(int width, int height) : IDisposable
{
    public int Width => width;
    public int Height => height;

    /// <summary>Null until a camera has drawn.</summary>
    internal RenderTarget2D? Texture { get; private set; }

    public void Dispose()
    {
        Texture?.Dispose();
        Texture = null;
    }

    internal RenderTarget2D For(GraphicsDevice device) =>
        Texture ??= new(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24, 0, RenderTargetUsage.PreserveContents);
}
