using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Doravix.Engine;

/// <summary>Brings the logical screen into its part of the window, drawn with fewer pixels and enlarged if the world asks for that.</summary>
internal sealed class ScreenView(GraphicsDevice device) : IDisposable
{
    private RenderTarget2D? coarse;
    private SpriteBatch? batch;

    public void Draw(World world, Renderer renderer, ScreenArea area)
    {
        if (world.Screen.RenderScale >= 1)
        {
            device.Viewport = new(area.X, area.Y, area.Width, area.Height);
            renderer.Draw(world);
            return;
        }
        int width = Share(area.Width, world.Screen), height = Share(area.Height, world.Screen);
        if (coarse is null || coarse.Width != width || coarse.Height != height)
        {
            coarse?.Dispose();
            coarse = new(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0, RenderTargetUsage.PreserveContents);
        }
        device.SetRenderTarget(coarse);
        renderer.Draw(world);
        device.SetRenderTarget(null);
        batch ??= new(device);
        batch.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.LinearClamp);
        batch.Draw(coarse, new Rectangle(area.X, area.Y, area.Width, area.Height), Microsoft.Xna.Framework.Color.White);
        batch.End();
    }

    public void Dispose()
    {
        coarse?.Dispose();
        batch?.Dispose();
    }

    private static int Share(int pixels, Screen screen) => Math.Max(1, (int)MathF.Round(pixels * screen.RenderScale));
}
